import type { Fields } from '../ask'
import type { Good } from '../goods/goods'
import { goodWith, productRow } from '../goods/product'

/** Goods with what an activity adds to them. */
function rows(ids: number[], more: (good: Good) => Fields): Fields[] {
  return ids.map((id) => {
    const good = goodWith(id)!
    return { ...productRow(good), market_price: good.price.toFixed(2), ...more(good) }
  })
}

const cut = (price: number, rate: number) => (Math.ceil(price * rate * 10) / 10).toFixed(2)

export const flashSale = () =>
  rows([6, 30, 20, 40, 12, 28], ({ price, sales }) => ({
    sell_price: cut(price, 0.7),
    sales: sales % 300,
  }))

export const groupBuying = () =>
  rows([26, 23, 36, 10], ({ id, price }) => ({ sell_price: cut(price, 0.8), teamnum: 2 + (id % 3) }))

export const bargains = () =>
  rows([33, 5], ({ id, price }) => ({ sell_price: price, min_price: cut(price, 0.5), saleing: id * 3 }))

export const forPoints = () =>
  rows([38, 35, 24], ({ price, sales }) => ({
    score_price: Math.ceil(price) * 10,
    money_price: price > 50 ? 9.9 : 0,
    sales: sales % 500,
  }))

/** Unix seconds at which the running flash sale ends: every two hours a new one begins. */
export function endOfFlashSale(now = Date.now() / 1000): number {
  return Math.ceil(now / 7200) * 7200
}
