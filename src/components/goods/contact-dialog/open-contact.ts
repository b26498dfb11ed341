import type { OpenPage } from '@/app'

export interface Contact {
  lx_name?: string
  lx_bid?: number | string
  lx_bname?: string
  lx_tel?: string
}

/** Shows how to reach the seller of something without a price. */
export async function openContact(page: OpenPage, { lx_name, lx_bid, lx_bname, lx_tel }: Contact) {
  // Pop-ups are no part of the pages that show product cards first.
  const { default: dialog } = await import('./contact-dialog.vue')
  return page.openDialog(dialog, { lx_name, lx_bid, lx_bname, lx_tel })
}
