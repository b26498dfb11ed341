import { toNumber } from '@/app'
import { wordAt, type OrderState } from '@/components/orders/order-state'
import type { DownlineOrder } from '@/records/commission'

type Mark = [text: string, look: 'paid' | 'unpaid' | 'done' | 'closed']

const unpaid: Mark = ['待付款', 'unpaid']
const paid: Mark = ['已付款', 'paid']
const done: Mark = ['已完成', 'done']
const closed: Mark = ['已关闭', 'closed']

const shopMarks: Record<OrderState, Mark> = {
  unpaid,
  paid,
  underway: paid,
  done,
  closed,
  collectable: paid,
  accepted: paid,
}
/** Of a shop inside WeChat, whose orders have states of their own. */
const channelMarks: Record<number, Mark | undefined> = {
  10: unpaid,
  20: paid,
  21: paid,
  30: paid,
  100: done,
  200: closed,
  250: closed,
}

/** How an order stands, and whether something of it has come back. */
export function marksOf(order: DownlineOrder, isChannel = false): Mark[] {
  const mark = isChannel ? channelMarks[toNumber(order.status)] : wordAt(order, shopMarks)
  const returned = isChannel ? order.finish_aftersale_sku_cnt : order.refund_money
  return [...(mark ? [mark] : []), ...(toNumber(returned) > 0 ? [['退款/售后', 'closed'] as Mark] : [])]
}
