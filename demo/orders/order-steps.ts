import { memberOf, refuse, type Ask, type Fields } from '../ask'
import { dropFromPayment } from '../payment/pay-orders'
import type { Records } from '../records'
import { complete } from './order'

interface Steppable extends Fields {
  id: number
  status: number
  totalprice: string
}

/** The member's own steps with the orders of any line. `over`: the states of one that is done, the last one closed. */
export function orderSteps(orders: { of(ask: Ask): Records<Steppable> }, over = [3, 4]) {
  const orderOf = (ask: Ask) => orders.of(ask).find(ask.data.orderid ?? ask.data.id, '订单不存在')
  const closed = over.at(-1)!
  return {
    closeOrder(ask: Ask) {
      const order = orderOf(ask)
      if (order.status === closed) refuse('订单已关闭')
      if (order.status !== 0) refuse('订单已支付，不能关闭')
      order.status = closed
      dropFromPayment(order)
      // What its buyer had put in comes back.
      order.undo?.()
      return { status: 1, msg: '订单已关闭' }
    },

    delOrder(ask: Ask) {
      const order = orderOf(ask)
      if (!over.includes(order.status)) refuse('订单未完成，不能删除')
      orders.of(ask).remove(order.id)
      return { status: 1, msg: '删除成功' }
    },

    orderCollect(ask: Ask) {
      const order = orderOf(ask)
      if (order.status === 3) refuse('订单已收货')
      if (order.status === closed) refuse('订单已关闭')
      if (![2, 8].includes(order.status)) refuse('订单还没有发货')
      complete(order, memberOf(ask))
      return { status: 1, msg: '收货成功' }
    },
  }
}
