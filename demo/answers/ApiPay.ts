/*
 * Serves both steps of paying: without `op` "submit" it answers the amount and where to go next,
 * with it the member's balance pays.
 */
import { memberOf, refuse, type Ask } from '../ask'
import { markPaid, payOrders } from '../shop/pay-orders'

export function pay(ask: Ask) {
  const member = memberOf(ask)
  const payorder = payOrders.find(({ id, mid }) => id === Number(ask.data.orderid) && mid === member.id)
  if (!payorder) return refuse('订单不存在')
  const tourl = `/pagesExt/order/detail?id=${payorder.orders[0].id}`
  if (ask.data.op !== 'submit')
    return { status: 1, payorder: { id: payorder.id, money: payorder.money }, tourl }
  if (payorder.paid) refuse('该订单已支付')
  // Both refusals throw before the balance is touched, as nothing here would put it back.
  if (member.money < payorder.money) refuse('余额不足')
  member.money -= payorder.money
  markPaid(payorder, 1, '余额支付')
  return { status: 1, msg: '支付成功' }
}
