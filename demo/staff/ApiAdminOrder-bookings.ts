import { oneOf, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { bookingFields } from '../booking/orders'
import { helpers, helpersFor, serviceCategories, services } from '../booking/services'
import { jobOf, watchBooking } from '../booking/staffing'
import { chargeExtra } from '../field-work/extra-charge'
import { sendWorker } from '../field-work/jobs'
import { heldOrder } from '../orders/all-orders'
import type { LineOrder } from '../orders/line-orders'
import { checkKept, ordersOf } from './order-answers'

/** Somebody sees a booking, and its job goes on. */
const { list, detail } = ordersOf('yuyue', {
  more({ order, member }) {
    watchBooking(order as LineOrder, member)
    return { ...bookingFields(order as LineOrder, member), status: order.status }
  },
  beside: { yuyue_sign: 1 },
})
export const yuyueorder = list
export const yuyueorderdetail = detail

function bookingIn(ask: Ask): LineOrder {
  const { order, member } = heldOrder(ask, 'yuyue')
  watchBooking(order as LineOrder, member)
  return order as LineOrder
}

/** Who can do what was booked. */
export function selectworker(ask: Ask): AnswerOf<'ApiAdminOrder/selectworker'> {
  const { proid } = bookingIn(ask)
  const service = services.find(({ id }) => id === proid)
  const able = service ? helpersFor(service) : []
  const data = pageOf(able, ask).map((helper, place) => ({
    ...helper,
    typename: serviceCategories.find(({ id }) => id === helper.cid)?.name,
    citys: '杭州市',
    juli: (1.2 + place * 0.9).toFixed(1),
    juli_unit: 'km',
  }))
  return { status: 1, data }
}

export function yuyuepeisong(ask: Ask) {
  const order = bookingIn(ask)
  const job = jobOf(order) ?? refuse('订单还没有付款')
  checkKept(order)
  const helper = oneOf(helpers, ask.data.worker_id, '请选择服务人员')
  const { latitude, longitude } = job.from
  sendWorker(job, { ...helper, latitude, longitude })
  order.worker_id = helper.id
  return { status: 1, msg: `已指派${helper.realname}` }
}

/** What the customer is to pay on top. */
export function addyuyuemoney(ask: Ask) {
  const job = jobOf(bookingIn(ask)) ?? refuse('订单还没有付款')
  return {
    status: 1,
    msg: '提交成功',
    payorderid: chargeExtra(job, Number(ask.data.price), ask.data.addmoneyPayorderid),
  }
}
