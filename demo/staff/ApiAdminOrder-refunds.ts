import { isAsked, oneOf, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { heldOrder, type HeldOrder } from '../orders/all-orders'
import { orderLink, payBackIn } from '../orders/line-orders'
import type { Order } from '../orders/order'
import {
  accept,
  askRefund,
  chosenLines,
  drop,
  refundable,
  refunds,
  shown,
  type Refund,
} from '../orders/refunds'
import { isUnpaid } from '../payment/pay-back'
import { push } from '../socket'
import { buyerOf } from './order-answers'
import { isTheirs, staffOf } from './staff'

/** The merchant gives back what nobody has asked for. */
export function refundinit(ask: Ask) {
  return { status: 1, ...refundable(heldOrder(ask, 'shop').order as Order) }
}

export function refund(ask: Ask) {
  const { refundNum = [], money, reason } = ask.data
  const held = heldOrder(ask, 'shop') as HeldOrder & { order: Order }
  const { order, member } = held
  const prolist = chosenLines(order, refundNum, money)
  accept(
    askRefund(member, order, prolist, money, { refund_reason: reason, refund_checkremark: '商家主动退款' }),
  )
  tellBuyer(held, '商家已为您退款', money)
  return { status: 1, msg: '退款成功' }
}

/** What buyers of the shop want back. */
const requests = (ask: Ask): Refund[] => {
  const own = staffOf(ask, 'order')
  const all = refunds.all.flatMap(({ rows }) => rows).filter((refund) => isTheirs(own, refund))
  return all.toSorted((a, b) => b.createtime.localeCompare(a.createtime))
}

const withBuyer = (refund: Refund) => ({ ...shown(refund), ...buyerOf(refund.member) })

/** The merchant has to decide, or to look at the goods that have come back. */
const isWaiting = ({ refund_status, isexpress }: Refund) =>
  refund_status === 1 || (refund_status === 4 && !!isexpress)

/** Those under a tab; all that wait for the merchant stand under the first. */
export const refundsFor = (ask: Ask): Refund[] =>
  requests(ask).filter((refund) => {
    const { refund_status, refund_ordernum, order, member, prolist } = refund
    const { orderid, st } = ask.data
    const words = [refund_ordernum, member.nickname, ...prolist.map(({ name }) => name)].join()
    const isUnder = Number(st) === 1 && isWaiting(refund)
    return (
      (!orderid || order.id === Number(orderid)) && isAsked(ask, isUnder ? undefined : refund_status, words)
    )
  })

export function shopRefundOrder(ask: Ask): AnswerOf<'ApiAdminOrder/shopRefundOrder'> {
  return { status: 1, datalist: pageOf(refundsFor(ask), ask).map(withBuyer) }
}

export function shopRefundOrderDetail(ask: Ask): AnswerOf<'ApiAdminOrder/shopRefundOrderDetail'> {
  const refund = oneOf(requests(ask), ask.data.id, '退款记录不存在')
  refund.order.handled = true
  return { status: 1, detail: withBuyer(refund), prolist: refund.prolist }
}

/** What waits for an answer; a shop order may have several requests, of which one can be named. */
function waiting(ask: Ask, { order }: HeldOrder): Refund | undefined {
  const { refundid } = ask.data
  return requests(ask).find(
    (refund) => refund.order === order && isWaiting(refund) && (!refundid || refund.id === Number(refundid)),
  )
}

function tellBuyer({ type, order, member }: HeldOrder, title: string, money: unknown) {
  const desc = Number(money) ? `￥${money}` : order.ordernum
  push(member, 'notice', { title, desc, tourl: orderLink(type, order) })
}

export function refundpass(ask: Ask) {
  const held = heldOrder(ask)
  const { type, order, member } = held
  const request = waiting(ask, held)
  if (request) accept(request)
  else if (order.refund_status !== 1) refuse('没有待审核的退款')
  else payBackIn(type, order, member)
  const isReturn = request?.refund_status === 4
  const [told, msg] = isReturn
    ? ['商家同意退货，请寄回商品', '已同意，等待买家寄回商品']
    : isUnpaid(order)
      ? ['订单已取消', '订单已取消']
      : ['退款已退回', '已退款']
  tellBuyer(held, told, (request ?? order).refund_money)
  return { status: 1, msg }
}

export function refundnopass(ask: Ask) {
  const held = heldOrder(ask)
  const request = waiting(ask, held)
  if (request) drop(request, 3)
  else if (held.order.refund_status !== 1) refuse('没有待审核的退款')
  else held.order.refund_status = 3
  tellBuyer(held, '退款申请被驳回', (request ?? held.order).refund_money)
  return { status: 1, msg: '已驳回' }
}
