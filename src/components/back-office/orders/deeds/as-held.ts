import { filled, same, toList, toNumber } from '@/app'
import type { Booking } from '@/components/orders/bookings/booking-rules'
import type { StaffOrder } from '../staff-order'

type Order = Partial<StaffOrder & Pick<Booking, 'addmoney' | 'addmoneyStatus'>>

/** What is told of an order, by what it is called. A list may leave some of it out. */
const told = {
  status: '状态',
  totalprice: '金额',
  area: '地址',
  address: '地址',
  linkman: '联系人',
  tel: '联系人',
  addmoney: '补余款',
  addmoneyStatus: '补余款',
} as const
const names = Object.keys(told) as (keyof typeof told)[]
/** What the staff have written about it, which may be nothing; undefined where that isn't told. */
const remarkOn = (order: Order) => ('remark' in order ? (order.remark ?? '') : undefined)

/** How much has gone back, or was fetched: none needn't be told. */
const returned = ({ refund_status, refund_money }: Order) => [refund_status, refund_money].map(toNumber)
const unitsOf = ({ refund_num, hexiao_num }: { refund_num?: unknown; hexiao_num?: unknown }) =>
  [refund_num, hexiao_num].map(toNumber)

/** What has changed of an order since the staff got it, in a word; nothing where it stands as before. */
export function changeOf(held: Order, now: Order): string | undefined {
  // No more than its number is known.
  if (held.status === undefined) return undefined
  if (String(returned(held)) !== String(returned(now))) return '退款'
  const isOther = toList(held.prolist).some((line) => {
    const found = toList(now.prolist).find(({ id }) => same(id, line.id))
    return found && String(unitsOf(found)) !== String(unitsOf(line))
  })
  if (isOther) return '商品'
  const name = names.find((name) => filled`${held[name]} ${now[name]}` && !same(held[name], now[name]))
  if (name) return told[name]
  const remarks = [held, now].map(remarkOn)
  return remarks.includes(undefined) || remarks[0] === remarks[1] ? undefined : '备注'
}

/** All of that, to be compared as a whole. */
export const standing = (order: Order) => [
  returned(order),
  toList(order.prolist).map((line) => [line.id, ...unitsOf(line)]),
  names.map((name) => order[name]),
  remarkOn(order),
]
