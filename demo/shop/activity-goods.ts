/*
 * Builds the product lists of four activities and works out when a flash sale ends. The lists
 * share `rows`, which lays an activity's own fields over the ordinary product row.
 */
import type { Fields } from '../ask'
import type { Good } from './goods'
import { goodWith, productRow } from './product'

/** Goods with what an activity adds to them. */
function rows(ids: number[], root: string, more: (good: Good) => Fields): Fields[] {
  return ids.map((id) => {
    const good = goodWith(id)!
    // The order of the spreads matters: `more` comes last, so its `sell_price` and `sales` replace
    // those of the product row.
    return { ...productRow(good, root), market_price: good.price.toFixed(2), ...more(good) }
  })
}

/**
 * Rounds up to a tenth: 9.9 at a rate of 0.5 is 4.95 and becomes "5.00".
 */
const cut = (price: number, rate: number) => (Math.ceil(price * rate * 10) / 10).toFixed(2)

export const flashSale = (root: string) =>
  rows([6, 30, 20, 40, 12, 28], root, ({ price, sales }) => ({
    sell_price: cut(price, 0.7),
    sales: sales % 300,
  }))

export const groupBuying = (root: string) =>
  rows([26, 23, 36, 10], root, ({ id, price }) => ({ sell_price: cut(price, 0.8), teamnum: 2 + (id % 3) }))

export const bargains = (root: string) =>
  rows([33, 5], root, ({ id, price }) => ({ sell_price: price, min_price: cut(price, 0.5), saleing: id * 3 }))

export const forPoints = (root: string) =>
  rows([38, 35, 24], root, ({ price, sales }) => ({
    score_price: Math.ceil(price) * 10,
    money_price: price > 50 ? 9.9 : 0,
    sales: sales % 500,
  }))

/** Unix seconds at which the running flash sale ends: every two hours a new one begins. */
export function endOfFlashSale(now = Date.now() / 1000): number {
  // A moment exactly on the boundary counts as the end: 7200 gives 7200, but 7201 gives 14400.
  return Math.ceil(now / 7200) * 7200
}
