/*
 * Serves a member's hotel stays: their list, the refund of a deposit and the review after
 * departure. The common order actions are taken ready-made from ./stays, while the handlers here
 * look a stay up among the asking member's own hotel orders before they read or change it. Changes
 * are written into the order itself, where the code in ./stays finds them.
 */
import { memberOf, oneOf, refuse, type Ask, type Endpoint } from '../ask'
import { readReview } from '../goods/reviews'
import { lineOrdersOf, type LineOrder } from '../orders/line-orders'
import { stayReviews } from './reviews'
import { depositOf, endpoints } from './stays'
import { now } from '../texts'
import { reviewing } from '../orders/reviewing'

export const { orderdetail, closeOrder, delOrder, refund } = endpoints

const stayOf = (ask: Ask, id: unknown): LineOrder =>
  oneOf(lineOrdersOf(memberOf(ask), 'hotel'), id, '订单不存在')

/** Its hotel may be the only one that the member asks for. */
export function orderlist(ask: Ask) {
  const answer = endpoints.orderlist(ask)
  const hotelid = Number(ask.data.hotelid)
  // A missing id gives NaN and an empty one 0; both are falsy and keep the whole list.
  return { ...answer, datalist: answer.datalist.filter((order) => !hotelid || order.hotelid === hotelid) }
}

export const refundYajin: Endpoint = {
  get: (ask) => ({ status: 1, detail: depositOf(stayOf(ask, ask.data.orderid)) }),
  post(ask) {
    const order = stayOf(ask, ask.data.orderid)
    // Status 4 means departed. A deposit of '0.00' or none at all ends here, too.
    if (order.status !== 4 || !Number(order.yajin_money)) refuse('该订单没有可退的押金')
    // Holds for 1, asked for, as well as 2, paid back.
    if (order.yajin_refund_status > 0) refuse('您已经申请过了')
    // The 1 is what `next` in ./stays waits for before it pays the deposit back.
    Object.assign(order, { yajin_refund_status: 1, yajin_apply_time: now(), seen: '' })
    return { status: 1, msg: '申请成功，请等待审核' }
  },
}

const { get, post } = reviewing(
  (ask) => stayOf(ask, ask.data.oid),
  'iscomment',
  (ask, { status, hotelid, title: roomname }) => {
    if (status !== 4) refuse('离店后才能评价')
    return stayReviews.add({ ...readReview(ask), hotelid, roomname })
  },
)

export const comment: Endpoint = {
  get(ask) {
    const { og: order, comment } = get(ask)
    return { status: 1, order: { ...order, hotelname: order.hotel.name }, comment, text: {} }
  },
  post,
}
