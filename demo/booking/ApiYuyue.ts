/*
 * Gives the shared order endpoints what bookings need on top. Lists and details come from
 * `endpoints` and are then widened with the fields of the job, while cancelling a paid booking is
 * done here. `watchBooking` has to run before an answer is put together, since it can create the
 * job and move the order's status.
 */
import { memberOf, pageOf, type Ask, type Endpoint, type Fields } from '../ask'
import type { LineOrder } from '../orders/line-orders'
import { payBack } from '../payment/pay-back'
import { bookingFields, bookingsOf, endpoints, isCancellable } from './orders'
import { reviewsFor } from './reviews'
import { watchBooking } from './staffing'

export const { delOrder, refund } = endpoints

/**
 * An unknown number gives undefined, with which `orderdetail` and `closeOrder` still go on to the
 * shared endpoint.
 */
const bookingOf = (ask: Ask, id: unknown): LineOrder | undefined =>
  bookingsOf(ask).find((order) => order.id === Number(id))

/**
 * The booking's fields come last and so win over those of the row. The `!` relies on the row being
 * one of the asker's bookings. `bookingFields` also opens the payment of a balance that is due,
 * once per order.
 */
const withJob = (ask: Ask, row: Fields) => ({
  ...row,
  ...bookingFields(bookingOf(ask, row.id)!, memberOf(ask)),
})

export function orderlist(ask: Ask) {
  for (const order of bookingsOf(ask)) watchBooking(order, memberOf(ask))
  const { datalist, ...answer } = endpoints.orderlist(ask)
  return { ...answer, datalist: datalist.map((row) => withJob(ask, row)) }
}

export function orderdetail(ask: Ask) {
  const order = bookingOf(ask, ask.data.id)
  if (order) watchBooking(order, memberOf(ask))
  const { detail, ...answer } = endpoints.orderdetail(ask)
  return { ...answer, detail: withJob(ask, detail) }
}

/** A paid booking can be cancelled too, until somebody has taken it. */
export function closeOrder(ask: Ask) {
  const order = bookingOf(ask, ask.data.orderid)
  if (!order || !isCancellable(order)) return endpoints.closeOrder(ask)
  // Status 4 must be set before `watchBooking`, which cancels the job because of it. It also keeps
  // `follow` from moving the order on when the job changes.
  order.status = 4
  order.undo?.()
  // Where a deposit was paid, `totalprice` is just that deposit, so a balance still owed isn't
  // paid back.
  const isBack = payBack(memberOf(ask), order, Number(order.totalprice), '取消预约退款')
  watchBooking(order, memberOf(ask))
  return { status: 1, msg: isBack ? '订单已取消，款项已原路退回' : '订单已取消' }
}

export const comment: Endpoint = {
  get(ask) {
    const { og: order, ...answer } = endpoints.comment.get(ask)
    return { ...answer, order }
  },
  post: endpoints.comment.post,
}

export function commentlist(ask: Ask) {
  return { status: 1, data: pageOf(reviewsFor('service', ask.data.proid), ask) }
}
