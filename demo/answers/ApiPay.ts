import { memberOf, refuse, type Ask } from '../ask'
import { orders } from '../shop/orders'

export function pay(ask: Ask) {
  const member = memberOf(ask)
  const order = orders.find(({ id, mid }) => id === Number(ask.data.orderid) && mid === member.id)
  if (!order) return refuse('订单不存在')
  const tourl = `/pagesExt/order/detail?id=${order.id}`
  if (ask.data.op !== 'submit') return { status: 1, payorder: { id: order.id, money: order.total }, tourl }
  if (order.status !== 0) refuse('该订单已支付')
  if (member.money < order.total) refuse('余额不足')
  member.money -= order.total
  order.status = 1
  return { status: 1, msg: '支付成功' }
}
