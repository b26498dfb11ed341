import { same, toNumber } from '@/app/values'
import type { LineOrderRecord } from '@/records/line-order'
import { isAt, isRefundable, type Deeds } from './deeds'

/** Rules of orders for something that is used for a while and given back: cars, and rooms behind a smart door. */

type State = Pick<LineOrderRecord, 'status' | 'refund_status'>

/** How an order stands, on its own page. */
export function hireTitle(order: State): string {
  if (isAt(order, 1) && same(order.refund_status, 1)) return '退款审核中'
  return ['待付款', '已付款', '进行中', '已完成', '已关闭'][toNumber(order.status)] ?? ''
}

/** The same in a list, where a refund that has been decided speaks for itself. */
export const hireWord = (order: State) =>
  isAt(order, 1) && toNumber(order.refund_status) > 1 ? '' : hireTitle(order)

/** What can be done with an order, beside looking at it. */
export function hireDeeds(order: LineOrderRecord): Deeds {
  const isFree = same(order.totalprice, 0)
  return [
    isAt(order, 0) && 'close',
    isAt(order, 0) && 'pay',
    isAt(order, 1) && isFree && 'closePaid',
    isAt(order, 1) && !isFree && isRefundable(order) && 'refund',
    isAt(order, 3, 4) && 'remove',
  ]
}
