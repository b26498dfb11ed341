import { refuse, type Fields } from '../ask'
import { rhythms } from '../cycle/plans'
import type { Good } from '../goods/goods'
import { goodWith, productRow } from '../goods/product'
import type { Spec } from '../goods/specs'
import { giftSettings, type GiftPrice } from '../points-shop/gift-settings'
import { faceOf } from '../members'

export type Activity = 'seckill' | 'collage' | 'luckycollage' | 'kanjia' | 'tuangou' | 'scoreshop' | 'cycle'

/** Where its pages lie. */
export const folderOf = (activity: Activity) =>
  activity === 'cycle' ? '/pagesExt/cycle' : `/activity/${activity}`

/** The goods of the shop that an activity sells under their own ids, and for which part of their price. */
interface Offer {
  goods: number[]
  rate: number
  /** What its rows say beside the usual. */
  more?: (good: Good) => Fields
}

const offers: Record<Activity, Offer> = {
  seckill: { goods: [6, 30, 20, 40, 12, 28, 36], rate: 0.7, more: ({ sales }) => ({ sales: sales % 300 }) },
  collage: {
    goods: [26, 23, 36, 10, 2, 29, 12, 17, 20, 22, 27, 3, 15, 8],
    rate: 0.8,
    more: ({ id }) => ({
      teamnum: 2 + (id % 3),
      leadermoney: 5,
      // Its teams take as many as come.
      collage_type: id === 22 ? 1 : 0,
      isopen_buy: id === 10 ? 0 : 1,
    }),
  },
  luckycollage: {
    goods: [7, 31, 4, 14, 21, 25],
    rate: 0.6,
    more: ({ id }) => ({ teamnum: 3, gua_num: 1, isopen_buy: 1, show_teamnum: 1, ...rewardOf(id) }),
  },
  kanjia: {
    goods: [33, 5, 2, 19, 13],
    rate: 1,
    more: ({ id, price }) => ({
      min_price: cut(price, 0.5).toFixed(2),
      saleing: id * 3,
      joinlist: Array.from({ length: Math.min(id * 3, 7) }, (_, place) => ({
        headimg: faceOf(id + place),
      })),
    }),
  },
  tuangou: {
    goods: [32, 2, 41, 9, 14, 18, 34, 42],
    rate: 0.9,
    more: ({ sales }) => ({ sales: 50 + (sales % 150) }),
  },
  cycle: {
    goods: Object.keys(rhythms).map(Number),
    rate: 0.9,
    more: ({ id }) => ({ sales: id * 13, ...rhythms[id] }),
  },
  scoreshop: {
    goods: [38, 35, 24, 36, 30, 10, 9, 2, 39, 1, 8, 34],
    rate: 1,
    more: (good) => ({ ...giftPrice(good), sales: good.sales % 500, ...giftSettings.get(good.id)?.shown }),
  },
}

export const isActivity = (line: string): line is Activity => line in offers

/** What the points shop asks for a good or one of its specifications: dearer ones cost money too. */
export function giftPrice(wanted: Good | Spec): GiftPrice {
  const { id } = 'good' in wanted ? wanted.good : wanted
  const { price } = wanted
  const set = giftSettings.get(id)
  if (set) return set.price
  // A single one can be had without points.
  if (price === 18.8) return { score_price: 0, money_price: 9.9 }
  return { score_price: Math.ceil(price) * 10, money_price: price > 50 ? 9.9 : 0 }
}

/** What those of a lucky team get who aren't drawn: money, unless a product says otherwise. */
const rewards: Record<number, Fields> = {
  31: { linktype: 1, bzjl_type: 2, bzj_score: 50 },
  4: { linktype: 1, bzjl_type: 3, bzj_commission: '2.00' },
  14: { linktype: 1, bzjl_type: 4, money: 20 },
  21: { teamnum: 10, gua_num: 3 },
}

const rewardOf = (id: number): Fields => ({
  linktype: 0,
  bzjl_type: 1,
  money: 5,
  fy_money_val: 5,
  ...rewards[id],
})

/** Yuan, rounded up to tenths. */
export const cut = (price: number, rate: number) => Math.ceil(Number((price * rate * 10).toFixed(6))) / 10

/** What one piece costs in the activity, in cents. */
export function offerPrice(activity: Activity, { price }: Pick<Spec, 'price'>): number {
  return Math.round(cut(price, offers[activity].rate) * 100)
}

/** A good as the activity sells it. */
export function offerRow(activity: Activity, good: Good): Fields {
  return {
    ...productRow(good),
    market_price: good.price.toFixed(2),
    sell_price: (offerPrice(activity, good) / 100).toFixed(2),
    ...offers[activity].more?.(good),
  }
}

/** What the points shop has from now on. */
export function offerGifts(goods: number[]) {
  offers.scoreshop.goods = goods
}

export function offerRows(activity: Activity): Fields[] {
  return offers[activity].goods.map((id) => offerRow(activity, goodWith(id)!))
}

/** Refuses what the activity doesn't sell. */
export function offeredGood(activity: Activity, proid: unknown): Good {
  const good = goodWith(proid)
  return good && offers[activity].goods.includes(good.id) ? good : refuse('该商品不在活动中')
}
