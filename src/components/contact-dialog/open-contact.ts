import type { OpenPage } from '@/app'
import ContactDialog from './contact-dialog.vue'

export interface Contact {
  lx_name?: string
  lx_bid?: number | string
  lx_bname?: string
  lx_tel?: string
}

/** Shows how to reach the seller of something without a price. */
export function openContact(page: OpenPage, { lx_name, lx_bid, lx_bname, lx_tel }: Contact) {
  return page.openDialog(ContactDialog, { lx_name, lx_bid, lx_bname, lx_tel })
}
