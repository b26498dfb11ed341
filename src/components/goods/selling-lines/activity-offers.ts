import { cents, priced, toNumber, yuan } from '@/app'
import { priceWords } from '@/components/goods/points-shop/points-price'
import type { BlockParams } from '@/records/page-block'
import type { LineName } from './lines'
import type { Loose } from '@/records/loose'

/** The block that shows goods of an activity. */
export interface ActivityBlock {
  params: BlockParams & {
    title?: string
    /** Where there is more of it. */
    hrefurl?: string
    /** Unix seconds at which it ends. */
    endtime?: Loose
    /** 1 a strip, 2 two in a row, 3 full rows. */
    showstyle?: Loose
  }
  data: ActivityGood[]
}

/** A product of an activity, as the operator places it on a page. */
interface ActivityGood {
  id: Loose
  name: string
  pic: string
  sell_price: Loose
  market_price?: Loose
  stock?: Loose
  sales?: Loose
  /** Members of a group. */
  teamnum?: Loose
  /** Who bargains for it now, and how far down it can go. */
  saleing?: Loose
  min_price?: Loose
  /** What it costs in points, and in money beside them. */
  score_price?: Loose
  money_price?: Loose
}

/** What cards say of a line's goods. */
interface ActivityOffer {
  verb: string
  price: (good: ActivityGood) => string
  /** What it costs outside of the activity, when that is more. */
  usual: (good: ActivityGood) => string
  note: (good: ActivityGood) => string
}

/** Where words stand in place of the price, there is nothing to compare. */
const above = (usual: Loose | undefined, price: Loose = 0) =>
  !Number.isNaN(Number(price)) && cents(usual) > cents(price) ? `￥${yuan(usual)}` : ''

const sold = (word: string) => (good: ActivityGood) =>
  toNumber(good.sales) > 0 ? `${word}${good.sales}件` : ''

export const activityOffers = {
  seckill: {
    verb: '马上抢',
    price: (good) => priced(good.sell_price),
    usual: (good) => above(good.market_price, good.sell_price),
    note: sold('已抢'),
  },
  collage: {
    verb: '去拼团',
    price: (good) => priced(good.sell_price),
    usual: (good) => above(good.market_price, good.sell_price),
    note: (good) => (toNumber(good.teamnum) ? `${good.teamnum}人团` : sold('已拼')(good)),
  },
  kanjia: {
    verb: '去砍价',
    price: (good) => `最低￥${yuan(good.min_price)}`,
    usual: (good) => above(good.sell_price, good.min_price),
    note: (good) => (toNumber(good.saleing) ? `${good.saleing}人正在参加` : ''),
  },
  scoreshop: {
    verb: '去兑换',
    price: priceWords,
    usual: (good) => above(good.sell_price, good.money_price),
    note: sold('已兑'),
  },
} satisfies Partial<Record<LineName, ActivityOffer>>

/** The lines whose goods the designer can place. */
export type PlacedLine = keyof typeof activityOffers
