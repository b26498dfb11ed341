import { isAsked, oneOf, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { handedTo, reviews } from './handed-over'
import { orders } from './orders'

/** The member's superior looks after the order from now on. */
export function transferOrder(ask: Ask) {
  const order = orders.of(ask).find(ask.data.id, '订单不存在')
  if (!order.transfer_order_parent_check) refuse('该订单不能转给上级审核')
  order.transfer_order_parent_check = 0
  return { status: 1, msg: '已转给上级审核，审核结果会通知您' }
}

const find = (ask: Ask) => oneOf(handedTo(ask), ask.data.id, '订单不存在')

export function orderlist(ask: Ask): AnswerOf<'ApiTransferOrderParentCheck/orderlist'> {
  const found = handedTo(ask).filter(({ check_status }) => isAsked(ask, check_status))
  return { status: 1, datalist: pageOf(found, ask) }
}

export function orderdetail(ask: Ask): AnswerOf<'ApiTransferOrderParentCheck/orderdetail'> {
  return { status: 1, detail: find(ask) }
}

export function check(ask: Ask) {
  reviews.set(find(ask).id, Number(ask.data.status))
  return { status: 1, msg: '操作成功' }
}
