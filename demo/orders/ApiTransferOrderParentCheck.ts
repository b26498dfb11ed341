import { refuse, type Ask } from '../ask'
import { orders } from './orders'

/** The member's superior looks after the order from now on. */
export function transferOrder(ask: Ask) {
  const order = orders.of(ask).find(ask.data.id, '订单不存在')
  if (!order.transfer_order_parent_check) refuse('该订单不能转给上级审核')
  order.transfer_order_parent_check = 0
  return { status: 1, msg: '已转给上级审核，审核结果会通知您' }
}
