import { toNumber, yuan } from '@/app'
import type { OrderRecord } from '@/records/order'

const states: Record<string, string> = {
  0: '待付款',
  1: '待发货',
  2: '待收货',
  3: '已完成',
  4: '已关闭',
  8: '待提货',
}

export function stateOf({ status }: OrderRecord): string {
  return states[String(status)] ?? ''
}

/** How a refund of the order stands. One that gives no money back is told without an amount. */
export function refundWords({
  refund_status,
  refund_money,
}: Pick<OrderRecord, 'refund_status' | 'refund_money'>): string {
  const amount = toNumber(refund_money) ? `￥${yuan(refund_money)}` : ''
  return ['', `退款中${amount}`, `已退款${amount}`, '退款申请已驳回'][toNumber(refund_status)] ?? ''
}
