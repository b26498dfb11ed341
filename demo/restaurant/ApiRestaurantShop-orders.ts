import { memberOf, type Ask } from '../ask'
import { trackingIn } from './deliveries'
import { dineInEndpoints, dineInLine, sharedWith } from './orders'
import { reviewsIn } from './reviews'
import type { Table } from './tables'

export const { orderCollect, refund } = dineInEndpoints

/** An order that friends have made together is seen by all of them as by the one who has placed it. */
const asPlaced = (ask: Ask, { member, order }: Table['orders'][number]): Ask => ({
  ...ask,
  session: { ...ask.session, member },
  data: { ...ask.data, id: order.id, keyword: order.ordernum },
})

export function orderlist(ask: Ask) {
  const own = dineInEndpoints.orderlist(ask)
  const { pagenum, keyword } = ask.data
  if (keyword || Number(pagenum) > 1) return own
  const shared = sharedWith(memberOf(ask)).map((one) => dineInEndpoints.orderlist(asPlaced(ask, one)))
  return { ...own, datalist: [...shared.flatMap(({ datalist }) => datalist), ...own.datalist] }
}

export function orderdetail(ask: Ask) {
  const shared = sharedWith(memberOf(ask)).find(({ order }) => order.id === Number(ask.data.id))
  return dineInEndpoints.orderdetail(shared ? asPlaced(ask, shared) : ask)
}

export const { comment, commentdp, commentps, commentlist } = reviewsIn(dineInLine)
export const logistics = trackingIn(dineInLine)
