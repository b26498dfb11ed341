/*
 * Makes sample orders for an activity, so that its order pages have something in each state. Every
 * entry of `states` is laid over an order built from one of the activity's goods, at the
 * activity's own price. Callers can pass other states in place of the default ones.
 */
import type { Fields } from '../ask'
import type { Good } from '../goods/goods'
import { specsOf } from '../goods/specs'
import { stores } from '../merchants/stores'
import type { NewLineOrder } from '../orders/line-orders'
import { goodsFields } from './bought'
import { offeredGood, offerPrice, offerRows, type Activity } from './offers'
import { byParcel, contactOf } from '../addresses/receivers'

const parcel = { express_com: '青鸟速递', express_no: 'QN20261220018' }
const pickup = { freight_type: 1, freight_text: '到店自提', freight_time: '2026-12-24 14:00~18:00' }

/** An order in every state, the newest first. */
const states: Fields[] = [
  { status: 0 },
  { status: 1, formdata: [['送达方式', '放快递柜', 'radio'], ['给骑手的话', '门禁 2580', 'input']] },
  { status: 1, ...pickup },
  { status: 2, ...parcel, num: 2 },
  { status: 2, freight_type: 3, freight_text: '自动发货', freight_content: '兑换码 8K2M-77QX，用法见 https://example.com/guide' },
  { status: 3, ...parcel, invoice: { invoice_type: 1, name_type: 1, invoice_name: '林晓夏', mobile: '13800000001' } },
  { status: 2, ...parcel, refund_status: 3, refund_reason: '不想要了', refund_checkremark: '商品已发出，收到后可以联系客服退货' },
  { status: 4, refund_status: 2, refund_reason: '地址填错了' },
] // prettier-ignore

export function sampleOrders(activity: Activity, wanted = states): NewLineOrder[] {
  // `offeredGood` turns the rows back into goods, whose specifications and seller the orders need.
  const goods = offerRows(activity).map(({ id }) => offeredGood(activity, id))
  // The goods start over when there are more states than goods: with five goods, the sixth state
  // gets the first good again.
  return wanted.map((state, place) => sampleOf(activity, goods[place % goods.length], state))
}

/**
 * `num` is taken out of the state because the rest is spread last over the order; left in, it
 * would override the single piece of a bargain.
 */
function sampleOf(activity: Activity, good: Good, { num: wanted = 1, ...state }: Fields): NewLineOrder {
  // Who bargains does so for one piece, and gets it cheaper.
  const num = activity === 'kanjia' ? 1 : wanted
  const [spec] = specsOf(good)
  // In cents. A bargain at 1990 is sampled as if friends had cut a fifth: 1592, so totalprice is
  // "15.92".
  const price = Math.round(offerPrice(activity, spec) * (activity === 'kanjia' ? 0.8 : 1))
  const totalprice = ((price * num) / 100).toFixed(2)
  // The state comes last, so its freight fields win over those of `byParcel`. Pickup orders also
  // get a store of the same seller, and those with a refund_status give back the whole total.
  return {
    bid: good.bid,
    ...goodsFields(activity, good, spec, num, price),
    totalprice,
    freight_price: '0.00',
    ...byParcel,
    ...contactOf({ tel: '13800000001' }),

    ...(state.freight_type === 1 && { mdid: stores.find(({ bid }) => bid === good.bid)?.id }),
    ...(state.refund_status && { refund_money: totalprice }),
    ...state,
  }
}
