import { filled, same, toList, toNumber } from '@/app'
import type { StaffOrder } from '../staff-order'

type Order = Partial<StaffOrder>

/** Fewer things may be told of an order in a list than on its own page. */
const told = ['status', 'totalprice', 'area', 'address'] as const
/** What hasn't gone back needn't be told. */
const returned = ['refund_status', 'refund_money'] as const

/** Whether an order stands as the staff have it before them: how far it is, where it goes, and what has gone back. */
export function isAsHeld(held: Order, now: Order): boolean {
  const lines = toList(now.prolist)
  return (
    told.every((name) => !filled`${held[name]} ${now[name]}` || same(held[name], now[name])) &&
    returned.every((name) => toNumber(held[name]) === toNumber(now[name])) &&
    toList(held.prolist).every((line) => {
      const found = lines.find(({ id }) => same(id, line.id))
      return !found || toNumber(found.refund_num) === toNumber(line.refund_num)
    })
  )
}
