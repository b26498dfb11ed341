import type { Fields } from '../ask'
import { giveGifts } from './coupons'
import { timeText, type Order } from './orders'

/** What the cashier asks money for: one payment, mostly for one or more orders. */
export interface PayOrder {
  id: number
  mid: number
  money: number
  /** Points, beside the money or in its place. */
  score: number
  orders: Order[]
  paid: boolean
  /** Where a payment leads, the first order unless said. */
  tourl?: string
  /** What a payment brings when it is for no order. */
  then?: (payment: Fields) => void
  /** The member pays to the operator's bank account and proves it. */
  transfer?: { pics: string[]; check_status: number }
}

export const payOrders: PayOrder[] = []

/** Whom the members transfer money to. */
export const payee = {
  pay_transfer_account_name: '杭州小满生活家居有限公司',
  pay_transfer_account: '5719 0218 3310 906',
  pay_transfer_bank: '西湖银行湖滨支行',
  pay_transfer_qrcode: '',
  pay_transfer_desc: '转账时请备注订单编号，凭证审核通过后为您发货。',
}

export function newPayOrder(mid: number, orders: Order[], more: Partial<PayOrder> = {}): PayOrder {
  const payOrder = {
    id: payOrders.length + 1,
    mid,
    money: sumOf(orders),
    score: 0,
    orders,
    paid: false,
    ...more,
  }
  payOrders.push(payOrder)
  for (const order of orders) order.payorderid = payOrder.id
  return payOrder
}

const sumOf = (orders: Order[]) =>
  orders.reduce((cents, { totalprice }) => cents + Math.round(Number(totalprice) * 100), 0) / 100

/** An order that has been closed is no longer asked money for. */
export function dropFromPayment(order: Order) {
  const payOrder = payOrderWith(order.payorderid)
  if (!payOrder) return
  payOrder.orders = payOrder.orders.filter((other) => other !== order)
  payOrder.money = sumOf(payOrder.orders)
}

export function payOrderWith(id: unknown): PayOrder | undefined {
  return payOrders.find((payOrder) => payOrder.id === Number(id))
}

export function targetOf({ tourl, orders }: PayOrder): string {
  if (tourl) return tourl
  if (orders.length > 1) return '/pagesExt/order/orderlist'
  return orders[0] ? `/pagesExt/order/detail?id=${orders[0].id}` : '/pages/my/usercenter'
}

/** `more` goes to the orders: the parts of a combined payment. */
export function markPaid(payOrder: PayOrder, paytypeid: number, paytype: string, more: Fields = {}) {
  payOrder.paid = true
  const payment = { status: 1, paytypeid, paytype, paytime: timeText(), ...more }
  payOrder.then?.(payment)
  // Who pays on delivery hasn't paid yet.
  if (paytypeid !== 4) giveGifts(payOrder.mid, payOrder.money)
  for (const order of payOrder.orders) Object.assign(order, payment)
}
