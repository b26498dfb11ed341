import { memberOf, refuse, type AnswerOf, type Ask } from '../ask'
import { newOrder } from '../orders/order'
import { orders } from '../orders/orders'
import { askToPay, endOf, payOrders } from './pay-orders'
import { endPayment } from './payment-app'

/** What a friend sees of a pay order before they pay it. */
export function daifu({ data }: Ask): AnswerOf<'ApiPay/daifu'> {
  const payOrder = payOrders.find(data.id, '订单不存在')
  const end = endOf(payOrder)
  if (end && !payOrder.paid) refuse(end)
  const { nickname, headimg } = payOrder.member
  const prolist = payOrder.orders.flatMap((order) => order.prolist)
  return { status: 1, friend: { nickname, headimg }, money: payOrder.money, ispaid: +payOrder.paid, prolist }
}

/** What the payment app tells the platform once it has been paid. */
export function demopaid({ data }: Ask) {
  endPayment(String(data.ticket))
  return { status: 1 }
}

/** Something to pay without the way through the shop. */
export function demoorder(ask: Ask) {
  const member = memberOf(ask)
  const totalprice = Number(ask.data.money).toFixed(2)
  const order = orders.of(member).add(newOrder({ bid: 0, totalprice, address: '小满巷 8 号', prolist: [] }))
  return { status: 1, payorderid: askToPay(member, { orders: [order] }) }
}
