import type { TableRecord } from '@/records/dish'
import type { Ask } from '../ask'
import type { Member } from '../members'
import type { LineOrder } from '../orders/line-orders'
import { complete } from '../orders/order'
import { ofAll } from '../records'
import { now } from '../texts'

export interface Table {
  id: number
  bid: number
  /** See `tableCategories`. */
  cid: number
  name: string
  seat: number
  /** 0 free, 2 guests dine, 3 they have left and it is being cleared, -1 out of use. */
  status: 0 | 2 | 3 | -1
  /** How many sit at it, and since when. */
  renshu: number
  since: number
  /** What they have ordered, each order with whoever placed it. */
  orders: { member: Member; order: LineOrder }[]
  /** Whose phones show its menu, and the tables from which they were moved. */
  phones: Set<Member>
  left: number[]
  /** 1: all who sit at it order into one cart. */
  pindan_status: 0 | 1
  /** 0: the time at it is free, 1 ladder rules, 2 time-slot rules. */
  timing_fee_type: 0 | 1 | 2
  timing_fee?: TableRecord['timing_fee']
  /** Who spends less pays a service fee: an amount, or with type 1 a share in per cent. */
  minprice: string
  service_fee: string
  service_fee_type: 0 | 1
}

export const newTable = (own: Pick<Table, 'bid' | 'cid' | 'name' | 'seat'> & Partial<Table>) => ({
  status: 0 as const,
  renshu: 0,
  since: 0,
  orders: [],
  phones: new Set<Member>(),
  left: [],
  pindan_status: 0 as const,
  timing_fee_type: 0 as const,
  minprice: '0.00',
  service_fee: '0.00',
  service_fee_type: 0 as const,
  ...own,
})

export const tables = ofAll<Table>([
  newTable({ bid: 4, cid: 1, name: 'A01', seat: 4 }),
  newTable({ bid: 4, cid: 1, name: 'A02', seat: 6, pindan_status: 1 }),
  newTable({
    bid: 4,
    cid: 2,
    name: '听雨轩',
    seat: 12,
    pindan_status: 1,
    minprice: '300.00',
    service_fee: '30.00',
    timing_fee_type: 1,
    timing_fee: [
      { start: 0, end: 120, minute: 60, price: '0.00' },
      { start: 120, end: 240, minute: 30, price: '15.00' },
    ],
  }),
  newTable({ bid: 5, cid: 3, name: '1', seat: 2 }),
  newTable({
    bid: 5,
    cid: 3,
    name: '2',
    seat: 4,
    timing_fee_type: 2,
    timing_fee: [{ start: '11:30', end: '13:30', minute: 30, price: '5.00' }],
  }),
  newTable({ bid: 4, cid: 1, name: 'A03', seat: 4, status: 3 }),
  newTable({ bid: 4, cid: 1, name: 'A05', seat: 2 }),
  newTable({ bid: 4, cid: 1, name: '窗边圆桌（冬天暖气旁）', seat: 8, status: -1 }),
])

/** The table that a request names, if any. The phones of guests who were moved still name their old one. */
export function tableOf({ data, session: { member, staff } }: Ask): Table | undefined {
  const id = Number(data.tableid ?? data.tableId) || 0
  const hasCome = ({ phones, left }: Table) => !staff && !!member && phones.has(member) && left.includes(id)
  return tables.rows.find(hasCome) ?? (id ? tables.find(id, '桌台不存在') : undefined)
}

/** As its guests are told of it. */
export function tableRecord({ orders: _orders, phones: _phones, left: _left, ...table }: Table): TableRecord {
  return table
}

/** What the guests of a table have ordered and not paid yet. */
export const openOrders = ({ orders }: Table) => orders.filter(({ order }) => order.status === 0)

/** What they have ordered so far; nothing once all of it is over. */
export const ordersAt = ({ orders }: Table) =>
  orders.some(({ order }) => [0, 1, 12, 2].includes(order.status)) ? orders : []

/** Guests sit down, or sit there already. How many they are is asked before their first order alone. */
export function seat(table: Table, renshu: number, since = now()) {
  if (ordersAt(table).length) return
  const isOpen = table.status === 2 && !table.orders.length
  Object.assign(table, { status: 2, renshu, since: isOpen ? table.since : since, orders: [] })
}

/** Whoever leaves has eaten. */
export function leave(table: Table, status: 0 | 3) {
  for (const { order, member } of table.orders) if ([1, 12, 2].includes(order.status)) complete(order, member)
  Object.assign(table, { status, renshu: 0, since: 0, orders: [], phones: new Set(), left: [] })
}
