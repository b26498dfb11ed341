import type { Fields } from '../ask'
import { goods, merchants, type Merchant } from '../goods/goods'
import { productRow } from '../goods/product'

/** A merchant as lists show it, with its best sellers. */
export function merchantRow(merchant: Merchant): Fields {
  const prolist = goods
    .filter(({ bid, stock }) => bid === merchant.id && stock > 0)
    .sort((a, b) => b.sales - a.sales)
    .slice(0, 4)
  return {
    ...merchant,
    logo: `/upload/${merchant.logo}`,
    comment_score: merchant.score.toFixed(1),
    prolist: prolist.map(productRow),
  }
}

export const merchantRows = () => merchants.map(merchantRow)
