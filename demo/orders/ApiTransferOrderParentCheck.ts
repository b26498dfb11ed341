/*
 * Lets a member pass an order to their superior, and lets that superior list, open and decide the
 * orders passed to them. `transferOrder` works on the asker's own orders; the rest go through
 * `handedTo`, so they reach only what was handed to the asker.
 */
import { isAsked, memberOf, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { decide, handedTo, handOver, shown } from './handed-over'
import { orders } from './orders'

/** The member's superior looks after the order from now on. */
export function transferOrder(ask: Ask) {
  const order = orders.of(ask).find(ask.data.id, '订单不存在')
  if (!order.transfer_order_parent_check) refuse('该订单不能转给上级审核')
  // Clearing the flag first makes a second request fail the check above.
  order.transfer_order_parent_check = 0
  handOver(memberOf(ask), order)
  return { status: 1, msg: '已转给上级审核，审核结果会通知您' }
}

const find = (ask: Ask) =>
  handedTo(memberOf(ask)).find(({ order }) => order.id === Number(ask.data.id)) ?? refuse('订单不存在')

export function orderlist(ask: Ask): AnswerOf<'ApiTransferOrderParentCheck/orderlist'> {
  // `shown` comes before the filter because it adds `check_status`, which is 0 until a decision is
  // made.
  const found = handedTo(memberOf(ask))
    .map(shown)
    .filter(({ check_status }) => isAsked(ask, check_status))
  return { status: 1, datalist: pageOf(found, ask) }
}

export function orderdetail(ask: Ask): AnswerOf<'ApiTransferOrderParentCheck/orderdetail'> {
  return { status: 1, detail: shown(find(ask)) }
}

export function check(ask: Ask) {
  decide(find(ask), Number(ask.data.status))
  return { status: 1, msg: '操作成功' }
}
