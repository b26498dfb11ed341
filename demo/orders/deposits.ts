import type { Member } from '../members'
import { askToPay, payOrders } from '../payment/pay-orders'
import type { Order } from './order'

/** Only a deposit is paid with the order; the rest, in yuan, has a payment of its own. */
export function oweRest(member: Member, order: Order, rest: number) {
  const balance_pay_orderid = askToPay(member, {
    title: '订单尾款',
    money: rest,
    restOf: order.ordernum,
    tourl: `/pagesExt/order/detail?id=${order.id}`,
    then: () => Object.assign(order, { balance_pay_status: 1 }),
  })
  const balance = { balance_price: rest.toFixed(2), balance_pay_status: 0, balance_pay_orderid }
  Object.assign(order, balance)
}

/** Nobody pays the rest of an order that is over. */
export function dropRest({ balance_pay_orderid }: Order) {
  const rest = payOrders.rows.find(({ id, paid }) => id === balance_pay_orderid && !paid)
  if (rest) rest.money = 0
}

/** What has been paid for an order until now. */
export const paidIn = ({ totalprice, balance_pay_status, balance_price }: Order): number =>
  Number(totalprice) + (balance_pay_status ? Number(balance_price) : 0)
