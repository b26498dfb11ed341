import { cents, filled, same, toNumber, yuan } from '@/app'
import type { LineOrderDetail, LineOrderRecord } from '@/records/line-order'
import { isPickup } from './deeds'
import type { Fact } from '@/components/orders/order-parts/fact'
import { customerWords, isAt, orderStates, payWays, tabsOf, wordAt } from '@/components/orders/order-state'

export const parcelTabs = tabsOf(customerWords, 'unpaid', 'paid', 'underway', 'done')

/** How an order stands, as lists say it. */
export const stateWord = (order: LineOrderRecord) =>
  wordAt(order, isPickup(order) ? { ...customerWords, paid: '待提货' } : customerWords)

const isClosedPaidBack = (order: LineOrderRecord) => isAt(order, 'closed') && isPaidBack(order)

/** The same at the head of the order's page, and what happens next. Who has paid reads first where the money is. */
export function stateTitle(order: LineOrderRecord): string {
  const { paytypeid, paytype = '' } = order
  if (isClosedPaidBack(order)) return refundWords(order)
  return wordAt(order, {
    ...customerWords,
    unpaid: '等待买家付款',
    paid: same(paytypeid, payWays.cash) ? `已选择${paytype}` : '已成功付款',
    underway: '订单已发货',
    done: '订单已完成',
    closed: '订单已取消',
    collectable: '订单已到达代收点',
  })
}

export function nextWords(order: LineOrderRecord & Pick<LineOrderDetail, 'refund_reason'>): string {
  const { freight_type, refund_status, refund_reason, express_com = '', express_no = '' } = order
  if (isClosedPaidBack(order)) return ['订单已取消', refund_reason].filter(Boolean).join('：')
  if (isAt(order, 'paid') && same(refund_status, 1)) return '退款申请正在审核'
  if (isAt(order, 'paid')) return isPickup(order) ? '请尽快前往自提地点取货' : '我们会尽快为您发货'
  const parcel = `${express_com} ${express_no}`.trim()
  return isAt(order, 'underway') && !same(freight_type, 3) && parcel ? `发货信息：${parcel}` : ''
}

/** When an order was made, paid, sent and received. The server may name times that are still to come. */
export function timesOf({ status, createtime, paytime, send_time, collect_time }: LineOrderDetail): Fact[] {
  const state = toNumber(status)
  return [
    ['下单时间', createtime],
    ['支付时间', state > orderStates.unpaid && paytime],
    ['发货时间', state > orderStates.paid && send_time],
    ['收货时间', state === orderStates.done && collect_time],
  ]
}

/** All that was paid for the order has gone back. */
export const isPaidBack = ({ refund_status, refund_money, totalprice }: LineOrderRecord) =>
  same(refund_status, 2) && !(cents(refund_money) < cents(totalprice))

/** How a refund of the order stands. One that gives no money back is told without an amount. */
export function refundWords(order: Pick<LineOrderRecord, 'refund_status' | 'refund_money'>): string {
  const amount = toNumber(order.refund_money) ? `￥${yuan(order.refund_money)}` : ''
  return ['', `退款中${amount}`, `已退款${amount}`, '退款申请已驳回'][toNumber(order.refund_status)] ?? ''
}

/** The same among the amounts of an order: "审核中,￥5.00". */
export function refundStatus(order: Pick<LineOrderRecord, 'refund_status' | 'refund_money'>): string {
  const word = ['', '审核中', '已退款', '已驳回'][toNumber(order.refund_status)]
  return word && toNumber(order.refund_money) > 0 ? `${word},￥${yuan(order.refund_money)}` : (word ?? '')
}

/** What was paid for an order, and what comes back. */
export const paidRows = (order: LineOrderDetail): Fact[] => [
  ['实付金额', filled`￥${yuan(order.totalprice)}`],
  ['退款', refundWords(order)],
]
