import type { OpenPage } from '@/app'
import type { LineName } from '@/components/goods/selling-lines/lines'
import type { ProductRecord } from '@/records/product'
import ShareSheet from './share-sheet.vue'

/**
 * Lets the member share a product from its page, as a link or as a poster that the selling line draws; with `teamid`
 * the page of a team, to invite others into it.
 */
export function openShareSheet(
  page: OpenPage,
  product: ProductRecord,
  line: LineName = 'shop',
  teamid?: number | string,
) {
  return page.openDialog(ShareSheet, { product, line, teamid })
}
