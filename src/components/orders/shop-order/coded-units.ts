import { isOn, same, toNumber } from '@/app'
import type { OrderLineRecord, OrderRecord } from '@/records/order'

/** How many units a code stands for, and how many of them have been verified. */
export interface CountedUnits {
  total: number
  used: number
  tip?: string
}

type Order = Pick<OrderRecord, 'status' | 'freight_type'>
const has = (value: unknown, ...wanted: number[]) => wanted.some((one) => same(value, one))

/** The units of a line that has a pickup code now. Lines that count uses have theirs for every delivery. */
export function codedUnits(order: Order, line: Partial<OrderLineRecord>): CountedUnits | undefined {
  const countsUses = isOn(line.is_quanyi)
  const isFetched = countsUses || has(order.freight_type, 1, 5)
  if (!line.hexiao_code || !has(order.status, 1, 2, 8) || !isFetched) return undefined
  const [total, used] = countsUses
    ? [line.hexiao_num_total, line.hexiao_num_used]
    : [toNumber(line.num) - toNumber(line.refund_num), line.hexiao_num]
  return { total: toNumber(total), used: toNumber(used), tip: line.hexiao_tip }
}
