/*
 * Turns merchants into list rows that carry up to four of their goods.
 */
import type { Fields } from '../ask'
import { goods, merchants, type Merchant } from './goods'
import { productRow } from './product'

/** A merchant as lists show it, with its best sellers. */
export function merchantRow(merchant: Merchant, root: string): Fields {
  // Sold-out goods are dropped before the cut to four, so they take no place. Sorting is done on
  // the new array from `filter` and leaves the shared `goods` in order.
  const prolist = goods
    .filter(({ bid, stock }) => bid === merchant.id && stock > 0)
    .sort((a, b) => b.sales - a.sales)
    .slice(0, 4)
  // `logo` must follow the spread to replace the bare file name.
  return {
    ...merchant,
    logo: `${root}/upload/${merchant.logo}`,
    comment_score: merchant.score.toFixed(1),
    prolist: prolist.map((good) => productRow(good, root)),
  }
}

export const merchantRows = (root: string) => merchants.map((merchant) => merchantRow(merchant, root))
