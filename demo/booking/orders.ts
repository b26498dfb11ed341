import type { Ask, Fields } from '../ask'
import type { Member } from '../members'
import { lineOrders, lineOrdersOf, type LineOrder, type NewLineOrder } from '../orders/line-orders'
import { askToPay } from '../payment/pay-orders'
import { timeText } from '../texts'
import { reviewNumber } from './reviews'
import { sampleBookings } from './sample-bookings'
import { findStaff, helperFor, jobOf } from './staffing'

/**
 * What the checkout of services gives to `placeBooking`, which answers its `payorderid`. Once it is paid, staff gets a
 * job, whose progress the order follows.
 */
export interface NewBooking extends NewLineOrder {
  /** The service, and what was chosen of it. */
  proid: number
  proname: string
  propic: string
  ggname: string
  num: number
  product_price: string
  /** When it takes place: as a text, and for the staff in Unix seconds. */
  yy_time: string
  yujitime?: number
  /** 1 in the shop, 2 at the customer's, 3 at a merchant of their choice. */
  fwtype: number
  linkman?: string
  tel?: string
  /** Where the customer is. */
  area?: string
  address?: string
  latitude?: number
  longitude?: number
  message?: string
  /** What is still owed where `totalprice` was a deposit. */
  balance_price?: string
  /** Who was chosen for it. */
  worker_id?: number
}

export const { endpoints, place: placeBooking } = lineOrders({
  name: 'yuyue',
  folder: '/activity/yuyue',
  samples: sampleBookings,
  reviewed: ({ proid }) => reviewNumber('service', proid),
  paid: findStaff,
})

export const bookingsOf = (owner: Ask | Member) => lineOrdersOf(owner, 'yuyue')

/** What only bookings have, for the customer: their job, what is still owed, and whether they can be cancelled. */
export function bookingFields(order: LineOrder, member: Member): Fields {
  const job = jobOf(order)
  const { addprice = 0, addmoneystatus = 0, addmoneyPayorderid = 0 } = job?.more ?? {}
  const sent = job?.times[1] ?? job?.createtime ?? 0
  const worker = job?.worker ?? (order.worker_id ? helperFor(order) : undefined)
  const owesBalance = order.status === 2 && Number(order.balance_price) > 0 && !order.balance_pay_status
  if (owesBalance) order.balance_pay_orderid ??= askForBalance(order, member)
  return {
    worker_orderid: job?.id ?? 0,
    worker: { status: job?.status ?? 0, realname: worker?.realname },
    cancel: isCancellable(order) ? 1 : 0,
    isconmement: order.iscomment,
    send_time: sent,
    senddate: sent ? timeText(new Date(sent * 1000)) : '',
    balance_price: order.balance_price ?? 0,
    balance_pay_status: order.balance_pay_status ?? 0,
    balance_pay_orderid: order.balance_pay_orderid ?? 0,
    addmoney: addprice,
    addmoneyStatus: addmoneystatus,
    addmoneyPayorderid,
  }
}

/** Nobody has set out yet. */
export const isCancellable = (order: LineOrder) =>
  order.status === 1 && order.refund_status !== 1 && !jobOf(order)?.status

function askForBalance(order: LineOrder, member: Member): number {
  return askToPay(member, {
    title: `${order.proname}尾款`,
    money: Number(order.balance_price),
    restOf: order.ordernum,
    tourl: `/activity/yuyue/orderdetail?id=${order.id}`,
    then() {
      order.balance_pay_status = 1
      const job = jobOf(order)
      job?.changed?.(job)
    },
  })
}
