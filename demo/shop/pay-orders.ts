import type { Fields } from '../ask'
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
  then?: () => void
  /** The member pays to the operator's bank account and proves it. */
  transfer?: { pics: string[]; check_status: number }
}

export const payOrders: PayOrder[] = []

export function newPayOrder(mid: number, orders: Order[], more: Partial<PayOrder> = {}): PayOrder {
  const money = orders.reduce((sum, order) => sum + Number(order.totalprice), 0)
  const payOrder = { id: payOrders.length + 1, mid, money, score: 0, orders, paid: false, ...more }
  payOrders.push(payOrder)
  for (const order of orders) order.payorderid = payOrder.id
  return payOrder
}

export function payOrderWith(id: unknown): PayOrder | undefined {
  return payOrders.find((payOrder) => payOrder.id === Number(id))
}

export function targetOf({ tourl, orders }: PayOrder): string {
  return tourl ?? (orders[0] ? `/pagesExt/order/detail?id=${orders[0].id}` : '/pages/my/usercenter')
}

/** `more` goes to the orders: the parts of a combined payment. */
export function markPaid(payOrder: PayOrder, paytypeid: number, paytype: string, more: Fields = {}) {
  payOrder.paid = true
  payOrder.then?.()
  for (const order of payOrder.orders) {
    Object.assign(order, { status: 1, paytypeid, paytype, paytime: timeText(), ...more })
  }
}
