import { memberOf, refuse, type Ask } from '../ask'
import { members } from '../memory'
import { placeOrder } from '../shop/orders'
import { newPayOrder, payOrderWith } from '../shop/pay-orders'
import { endPayment } from '../shop/payment-app'

/** What a friend sees of a pay order before they pay it. */
export function daifu({ data }: Ask) {
  const payOrder = payOrderWith(data.id) ?? refuse('订单不存在')
  const { nickname, headimg } = members.find(({ id }) => id === payOrder.mid)!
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
  const { id: mid } = memberOf(ask)
  const totalprice = Number(ask.data.money).toFixed(2)
  const order = placeOrder({ mid, bid: 0, totalprice, prolist: [] })
  return { status: 1, payorderid: newPayOrder(mid, [order]).id }
}
