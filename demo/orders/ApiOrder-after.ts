/*
 * Answers a buyer's requests around an order they have placed: parcel tracking, reviews, the
 * invoice and the card data some orders need. The three review endpoints are all built by
 * `reviewing`, which is given a way to find the reviewed record and, for two of them, a flag name
 * and a function that takes the review.
 */
import { oneOf, refuse, type AnswerOf, type Ask, type Endpoint, type Fields } from '../ask'
import { addReview } from '../goods/reviews'
import { lineOrdersOf } from './line-orders'
import { orders } from './orders'
import { oneOfMember } from '../records'
import { reviewing } from './reviewing'
import { sentAs } from './sent'
import { tracking } from './tracking'
import { sellerOf } from '../merchants/merchants'
import { sayOf } from '../merchants/said-of-merchants'
import { ordersWith } from '../till/desk-orders'

/** Where the asked parcel is. */
export function logistics(ask: Ask) {
  const { express_com, express_no } = ask.data
  return tracking(express_com, sentAs(ask, express_no))
}

/** What the member says of a good; the shop shows it with the product. */
export const comment = reviewing(
  (ask) => {
    // Only lines of completed orders are candidates, so a line that is still on its way can't be
    // picked by its `ogid`.
    const received = orders.of(ask).rows.filter(({ status }) => status === 3)
    return oneOf(
      received.flatMap(({ prolist }) => prolist),
      ask.data.ogid,
      '收货后才能评价',
    )
  },
  'iscomment',
  (ask, { proid, ggname }) => addReview(ask, proid, ggname),
)

export const commentdp = reviewing(
  (ask) => ordersWith(ask).find(ask.data.orderid, '订单不存在'),
  'iscommentdp',
  sayOf,
)

/** The delivery of an order, by the order's id. */
const rides = oneOfMember((): Record<string, Fields> => ({}))

/**
 * The first request for an id stores an empty record, so later requests of the same member get the
 * same object back.
 */
export const commentps = reviewing((ask) => (rides.of(ask)[ask.data.id] ??= {}))

export function invoice(ask: Ask): AnswerOf<'ApiOrder/invoice'> {
  const { type = 'shop', orderid } = ask.data
  // Without a `type` the shop's orders are searched; `lineOrdersOf` refuses a line name it doesn't
  // know.
  const all: Fields[] = type === 'shop' ? ordersWith(ask).rows : lineOrdersOf(ask, type)
  const order = oneOf(all, orderid, '订单不存在')
  if (!order.invoice) refuse('该订单没有申请发票')
  return { status: 1, invoice: order.invoice, state: `${sellerOf(order.bid).name}开票中` }
}

export const uploadcard: Endpoint = {
  get: (ask): AnswerOf<'ApiOrder/uploadcard'> => ({
    status: 1,
    data: orders.of(ask).find(ask.data.orderid, '订单不存在').card,
  }),
  post(ask) {
    const { orderid, realname, usercard, pics } = ask.data
    const card = { realname, usercard, pics }
    // Saving the card also clears `isNeedCard`, in one change.
    orders.of(ask).change(orderid, { card, isNeedCard: 0 }, '订单不存在')
    return { status: 1, msg: '提交成功' }
  },
}
