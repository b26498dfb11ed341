import { refuse, type Fields } from '../ask'
import type { Good } from '../goods/goods'
import { specsOf, specWith, type Spec } from '../goods/specs'
import { fromCents } from '../texts'
import { offeredGood, offerPrice, offerRow, type Activity } from './offers'

/** What somebody buys in an activity. */
export interface Bought {
  good: Good
  spec: Spec
  num: number
  /** Of one piece, in cents. */
  price: number
  /** What the leader of a team saves, in cents. */
  leader?: number
  /** It comes in several deliveries, on days of their own. */
  planned?: boolean
  /** What the checkout gets beside the usual: quantity, specification ... */
  answer?: Fields
  /** What the order remembers beside the usual: its team ... */
  order?: Fields
}

/** The product of an order, as its pages show it. */
export function goodsFields(activity: Activity, good: Good, spec: Spec, num: number, price: number): Fields {
  const { name, pic, sell_price } = offerRow(activity, good)
  return {
    proid: good.id,
    ggid: spec.id,
    proname: name,
    propic: pic,
    ggname: spec.name || '默认规格',
    // A bargain stands beside the usual price.
    sell_price: activity === 'kanjia' ? sell_price : fromCents(price),
    num,
    product_price: fromCents(price * num),
  }
}

/** A specification of what the activity sells, at its price there; the first unless one is named. */
export function choose(activity: Activity, proid: unknown, ggid: unknown, num: unknown = 1): Bought {
  const good = offeredGood(activity, proid)
  const spec = Number(ggid) ? specWith(ggid) : specsOf(good)[0]
  const count = Number(num || 1)
  if (spec?.good !== good) return refuse('商品规格不存在')
  if (!Number.isInteger(count) || count < 1) refuse('商品数量不正确')
  if (count > spec.stock) refuse('库存不足')
  return { good, spec, num: count, price: offerPrice(activity, spec) }
}

/** A specification as checkouts get it. */
export const guigeOf = ({ spec, price }: Bought): Fields => ({
  id: spec.id,
  name: spec.name || '默认规格',
  pic: '',
  sell_price: fromCents(price),
})
