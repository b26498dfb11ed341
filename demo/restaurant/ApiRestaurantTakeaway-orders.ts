/*
 * Gives takeaway orders their endpoints: listing, reviews and tracking are those shared with other
 * lines, bound to this one, and only cancelling a paid order is written out here.
 */
import { refuse, memberOf, type Ask } from '../ask'
import { namedOrder } from '../orders/line-orders'
import { payBack } from '../payment/pay-back'
import { trackingIn } from './deliveries'
import { takeawayEndpoints, takeawayLine } from './orders'
import { reviewsIn } from './reviews'

export const { orderlist, orderdetail, closeOrder, delOrder, orderCollect, refund } = takeawayEndpoints
export const { comment, commentdp, commentps, commentlist } = reviewsIn(takeawayLine)
export const logistics = trackingIn(takeawayLine)

/** Until the kitchen has accepted it, a paid order is given back at once. */
export function quxiao(ask: Ask) {
  const order = namedOrder(ask, takeawayLine)
  if (order.status !== 1) refuse('商家已接单，不能取消')
  // The money goes back before the order is marked, so that a failure here leaves its status as it
  // was.
  const isBack = payBack(memberOf(ask), order, Number(order.totalprice), '取消订单')
  // `Object.assign` passes over a false value, so the refund fields are written only if `payBack`
  // reports success.
  Object.assign(order, { status: 4 }, isBack && { refund_status: 2, refund_money: order.totalprice })
  order.undo?.()
  return { status: 1, msg: '订单已取消' }
}
