import { timeText, type Order } from './orders'

/** What the cashier asks money for: one payment for one or more orders. */
export interface PayOrder {
  id: number
  mid: number
  money: number
  orders: Order[]
  paid: boolean
}

export const payOrders: PayOrder[] = []

export function newPayOrder(mid: number, orders: Order[]): PayOrder {
  const money = orders.reduce((sum, order) => sum + Number(order.totalprice), 0)
  const payOrder = { id: payOrders.length + 1, mid, money, orders, paid: false }
  payOrders.push(payOrder)
  for (const order of orders) order.payorderid = payOrder.id
  return payOrder
}

export function markPaid(payOrder: PayOrder, paytypeid: number, paytype: string) {
  payOrder.paid = true
  for (const order of payOrder.orders) {
    Object.assign(order, { status: 1, paytypeid, paytype, paytime: timeText() })
  }
}
