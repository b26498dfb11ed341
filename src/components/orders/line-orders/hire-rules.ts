import { same, toNumber } from '@/app'
import type { LineOrderRecord } from '@/records/line-order'
import { isRefundable, type Deeds } from './deeds'
import { customerWords, isAt, wordAt } from '@/components/orders/order-state'

/** Rules of orders for something that is used for a while and given back: cars, and rooms behind a smart door. */

type State = Pick<LineOrderRecord, 'status' | 'refund_status'>

export const hireWords = { ...customerWords, paid: '已付款', underway: '进行中' }

/** How an order stands, on its own page. */
export function hireTitle(order: State): string {
  if (isAt(order, 'paid') && same(order.refund_status, 1)) return '退款审核中'
  return wordAt(order, hireWords)
}

/** The same in a list, where a refund that has been decided speaks for itself. */
export const hireWord = (order: State) =>
  isAt(order, 'paid') && toNumber(order.refund_status) > 1 ? '' : hireTitle(order)

/** What can be done with an order, beside looking at it. */
export function hireDeeds(order: LineOrderRecord): Deeds {
  const isFree = same(order.totalprice, 0)
  return [
    isAt(order, 'unpaid') && 'close',
    isAt(order, 'unpaid') && 'pay',
    isAt(order, 'paid') && isFree && 'closePaid',
    isAt(order, 'paid') && !isFree && isRefundable(order) && 'refund',
    isAt(order, 'done', 'closed') && 'remove',
  ]
}
