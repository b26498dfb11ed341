import type { Promotion } from '@/records/checkout'
import type { Own } from '../ask'
import type { Basket, BasketLine } from './baskets'
import { goodWith } from '../goods/product'
import { specsOf } from '../goods/specs'

/** What goods for an amount bring, by merchant; amounts in yuan. Some add a good to the order. */
const promotions: Own<Promotion>[] = [
  { id: 1, bid: 0, from: 199, type: 1, tip: '满减', name: '满 199 元减 30 元', money: 30 },
  { id: 2, bid: 0, from: 99, type: 2, tip: '赠品', name: '满 99 元送毛巾一条', money: 0, good: 10 },
  { id: 3, bid: 1, from: 100, type: 5, tip: '折扣', name: '满 100 元打九五折', percent: 5 },
  { id: 4, bid: 1, from: 30, type: 3, tip: '换购', name: '加 9.9 元换购桂花糕', money: 9.9, good: 24 },
]

/** Those that an order reaches, with what each is worth for it. */
export function promotionsOf({ bid, sum }: Basket): Own<Promotion>[] {
  return promotions
    .filter((one) => one.bid === bid && one.from * 100 <= sum)
    .map(({ percent = 0, ...one }) => ({ ...one, cuxiaomoney: (sum * percent) / 10000 }))
}

export function promotionWith(id: unknown): Own<Promotion> | undefined {
  return promotions.find((one) => one.id === Number(id))
}

/** Cents, below 0 when it makes the order cheaper. */
export function changeBy({ type, money, cuxiaomoney }: Own<Promotion>): number {
  const yuan = type === 1 ? -money : type === 3 ? money : type === 5 ? -cuxiaomoney : 0
  return Math.round(yuan * 100)
}

/** What chosen promotions add to the goods of an order. */
export function addedBy(promotions: Own<Promotion>[]): BasketLine[] {
  return promotions.flatMap((promotion) => {
    const good = goodWith(promotion.good)
    return good
      ? { good, spec: specsOf(good)[0], num: 1, price: changeBy(promotion), glass_record_id: 0 }
      : []
  })
}
