import { isSet, type OpenPage } from '@/app'
import { endpointOf, type LineName } from '@/components/goods/selling-lines/lines'
import type { ProductRecord } from '@/records/product'
import { ofProduct, type Shared } from './shared-product'
import ShareSheet from './share-sheet.vue'

/** Lets the member share what a page shows, as a link or as a poster. */
export function openSharing(page: OpenPage, shared: Shared) {
  return page.openDialog(ShareSheet, { shared })
}

/**
 * Lets the member share a product from its page; the selling line draws the poster. With `teamid` the page of a team,
 * to invite others into it.
 */
export function openShareSheet(
  page: OpenPage,
  product: ProductRecord,
  line: LineName = 'shop',
  teamid?: number | string,
) {
  return openSharing(page, {
    ...ofProduct(product),
    path: `/${page.path}`,
    ...(isSet(teamid) && { scene: `teamid_${teamid}` }),
    poster: { endpoint: endpointOf(line, 'getposter'), keys: { proid: product.id, teamid } },
  })
}
