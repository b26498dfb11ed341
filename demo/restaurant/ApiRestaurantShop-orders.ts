/*
 * Gives guests their dine-in orders along with those made together at a shared table. The ready
 * endpoints are reused: for a shared order they get a copy of the request in which its placer is
 * the member and its id is the one asked for. Reviews take a list of orders instead.
 */
import { memberOf, type Ask } from '../ask'
import { lineOrdersOf } from '../orders/line-orders'
import { trackingIn } from './deliveries'
import { dineInEndpoints, dineInLine, sharedWith } from './orders'
import { reviewsIn } from './reviews'
import type { Table } from './tables'

/** An order that friends have made together is that of all of them, as of the one who has placed it. */
const asPlaced = (ask: Ask, { member, order }: Table['orders'][number]): Ask => ({
  ...ask,
  session: { ...ask.session, member },
  data: { ...ask.data, id: order.id, keyword: order.ordernum },
})

export function orderlist(ask: Ask) {
  const own = dineInEndpoints.orderlist(ask)
  const { pagenum, keyword } = ask.data
  // Shared orders are added to the first page only, or each further page would repeat them. A
  // search shows just the member's own result.
  if (keyword || Number(pagenum) > 1) return own
  const shared = sharedWith(memberOf(ask)).map((one) => dineInEndpoints.orderlist(asPlaced(ask, one)))
  return { ...own, datalist: [...shared.flatMap(({ datalist }) => datalist), ...own.datalist] }
}

/**
 * Wraps an endpoint so that it also serves friends. The id may come as `orderid` or `id`; if it
 * isn't that of a shared order, the request goes on unchanged and the endpoint decides.
 */
const forFriends =
  <A>(endpoint: (ask: Ask) => A) =>
  (ask: Ask): A => {
    const id = Number(ask.data.orderid ?? ask.data.id)
    const shared = sharedWith(memberOf(ask)).find(({ order }) => order.id === id)
    return endpoint(shared ? asPlaced(ask, shared) : ask)
  }

export const orderdetail = forFriends(dineInEndpoints.orderdetail)
export const orderCollect = forFriends(dineInEndpoints.orderCollect)
export const refund = forFriends(dineInEndpoints.refund)

/**
 * Both the member's own orders and the shared ones can be reviewed, the own ones first.
 */
export const { comment, commentdp, commentps, commentlist } = reviewsIn(dineInLine, (ask) => [
  ...lineOrdersOf(ask, dineInLine),
  ...sharedWith(memberOf(ask)).map(({ order }) => order),
])
export const logistics = trackingIn(dineInLine)
