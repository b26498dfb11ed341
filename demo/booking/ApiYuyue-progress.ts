/*
 * Tells a customer how far a booking has come and takes the review of whoever came. Both start
 * from `found`, which brings the asker's bookings up to date and then picks an order and its job
 * by the job's number. The position and the times come from the job, the amounts from the order.
 */
import { memberOf, refuse, type Ask } from '../ask'
import type { Job } from '../field-work/jobs'
import { kilometres } from '../merchants/distance'
import type { LineOrder } from '../orders/line-orders'
import { secondsOf } from '../texts'
import { bookingsOf } from './orders'
import { review } from './reviews'
import { jobOf, watchBooking } from './staffing'
import { reviewing } from '../orders/reviewing'

/** The job with this number and the asker's order that it is for. */
function found(ask: Ask, id: unknown): { order: LineOrder; job: Job } {
  // This has to come before the search, because it can change `worker_orderid`: a booking of
  // status 1 to 3 that has no job yet gets one here. Searching first would miss the new number.
  for (const order of bookingsOf(ask)) watchBooking(order, memberOf(ask))
  // A missing `id` becomes NaN, which equals no number, so it ends in the refusal below.
  const order = bookingsOf(ask).find(({ worker_orderid }) => worker_orderid === Number(id))
  const job = order && jobOf(order)
  return job ? { order, job } : refuse('服务单不存在')
}

/** Where the staff is, for the one who has booked it. */
export function logistics(ask: Ask) {
  const { id: mid } = memberOf(ask)
  const { order, job } = found(ask, ask.data.express_no)
  const { from, to, worker, times, status } = job
  // Whose phone hasn't told yet where it is.
  const place = worker?.latitude ? worker : from
  // A step that isn't reached yet is sent as time 0. While the worker's position is unknown,
  // `juli` compares `from` with itself and `juli2` covers the whole way from `from` to `to`.
  return {
    status: 1,
    mid,
    yuyue_sign: 1,
    worker_order: {
      id: job.id,
      status,
      fwtype: job.more.fwtype,
      worker_id: worker?.id ?? 0,
      juli: kilometres(place, from).toFixed(1),
      juli_unit: 'km',
      juli2: kilometres(place, to).toFixed(1),
      juli2_unit: 'km',
      starttime: times[1] ?? 0,
      daodiantime: times[2] ?? 0,
      sign_time: times[5] ?? 0,
      endtime: times[3] ?? 0,
    },
    binfo: from,
    worker: worker && {
      realname: worker.realname,
      tel: worker.tel,
      latitude: worker.latitude,
      longitude: worker.longitude,
    },
    orderinfo: {
      mid,
      ordernum: order.ordernum,
      createtime: secondsOf(order.createtime),
      paytime: secondsOf(order.paytime),
      paytype: order.paytype,
      product_price: order.product_price,
      totalprice: order.totalprice,
      paymoney: order.totalprice,
      message: order.message,
      address: to.address,
      latitude: to.latitude,
      longitude: to.longitude,
    },
    prolist: job.prolist,
  }
}

/** What the customer says of who came. */
export const commentps = reviewing(
  (ask) => found(ask, ask.data.id).job.more,
  'iscomment',
  (ask) => {
    const { status, worker } = found(ask, ask.data.id).job
    // The review is filed under the person, not the booking: worker 2 gets it under 20002.
    return status === 3 && worker ? review(ask, 'helper', worker.id) : refuse('服务完成后才能评价')
  },
)
