import type { OpenPage } from '@/app'
import { endpointOf, type LineName } from '@/components/goods/selling-lines/lines'
import type { ProductRecord } from '@/records/product'
import ShareSheet from './share-sheet.vue'

/** What a friend sees of the shared thing, and where the link leads. */
export interface Shared {
  title: string
  summary?: string
  picture?: string
  /** The page that shows it, and by what that page finds it: "id_7". */
  path: string
  scene: string
  /** Draws its poster. */
  poster: { endpoint: string; keys: object }
}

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
    ...wordsOf(product),
    path: `/${page.path}`,
    scene: teamid ? `teamid_${teamid}` : `id_${product.id}`,
    poster: { endpoint: endpointOf(line, 'getposter'), keys: { proid: product.id, teamid } },
  })
}

type SharedProduct = Pick<ProductRecord, 'name' | 'pic' | 'sharetitle' | 'sharedesc' | 'sellpoint'>

/** What the seller shares a product with. */
export function wordsOf({ name, pic, sellpoint, sharetitle, sharedesc }: SharedProduct) {
  return { title: sharetitle || name, summary: sharedesc || sellpoint, picture: pic }
}
