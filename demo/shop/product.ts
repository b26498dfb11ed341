/*
 * Finds goods by id and turns them into list rows.
 */
import type { Fields } from '../ask'
import { goods, type Good } from './goods'

export function goodWith(id: unknown): Good | undefined {
  // Ids may come as text: "3" finds good 3. Anything non-numeric becomes NaN, which equals no id,
  // and gives undefined.
  return goods.find((good) => good.id === Number(id))
}

/** A product as lists show it. */
export function productRow(good: Good, root: string): Fields {
  return {
    id: good.id,
    bid: good.bid,
    name: good.name,
    sellpoint: good.sellpoint,
    pic: `${root}/upload/${good.pic}`,
    sell_price: good.price.toFixed(2),
    market_price: good.market.toFixed(2),
    stock: good.stock,
    sales: good.sales,
  }
}
