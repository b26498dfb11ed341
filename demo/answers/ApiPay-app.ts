import { memberOf, type Ask } from '../ask'
import { placeOrder } from '../shop/orders'
import { newPayOrder } from '../shop/pay-orders'
import { endPayment } from '../shop/payment-app'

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
