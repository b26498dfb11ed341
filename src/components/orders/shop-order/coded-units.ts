import { isOn, same, toNumber } from '@/app'
import { isAt } from '@/components/orders/order-state'
import type { OrderLineRecord, OrderRecord } from '@/records/order'

/** How many units a code stands for, and how many of them have been verified. */
export interface CountedUnits {
  total: number
  used: number
  tip?: string
}

type Order = Pick<OrderRecord, 'status' | 'freight_type'>

/** The units of a line that has a pickup code now. Lines that count uses have theirs for every delivery. */
export function codedUnits(order: Order, line: Partial<OrderLineRecord>): CountedUnits | undefined {
  const countsUses = isOn(line.is_quanyi)
  const isFetched = countsUses || [1, 5].some((type) => same(order.freight_type, type))
  const isOpen = isAt(order, 'paid', 'underway', 'collectable')
  if (!line.hexiao_code || !isOpen || !isFetched) return undefined
  const [total, used] = countsUses
    ? [line.hexiao_num_total, line.hexiao_num_used]
    : [toNumber(line.num) - toNumber(line.refund_num), line.hexiao_num]
  return { total: toNumber(total), used: toNumber(used), tip: line.hexiao_tip }
}
