import { refuse, type Ask, type Fields } from '../ask'

export interface Table {
  id: number
  bid: number
  name: string
  seat: number
  /** 1: all who sit at it order into one cart. */
  pindan_status: 0 | 1
  /** 0: the time at it is free, 1 ladder rules, 2 time-slot rules. */
  timing_fee_type: 0 | 1 | 2
  timing_fee?: Fields[]
  /** Who spends less pays a service fee: an amount, or with type 1 a share in per cent. */
  minprice: string
  service_fee: string
  service_fee_type: 0 | 1
}

const plain = {
  pindan_status: 0,
  timing_fee_type: 0,
  minprice: '0.00',
  service_fee: '0.00',
  service_fee_type: 0,
} as const

export const tables: Table[] = [
  { ...plain, id: 1, bid: 4, name: 'A01', seat: 4 },
  { ...plain, id: 2, bid: 4, name: 'A02', seat: 6, pindan_status: 1 },
  {
    ...plain,
    id: 3,
    bid: 4,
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
  },
  { ...plain, id: 4, bid: 5, name: '1', seat: 2 },
  {
    ...plain,
    id: 5,
    bid: 5,
    name: '2',
    seat: 4,
    timing_fee_type: 2,
    timing_fee: [{ start: '11:30', end: '13:30', minute: 30, price: '5.00' }],
  },
]

/** The table that a request names, if any. */
export function tableOf({ data }: Ask): Table | undefined {
  const id = Number(data.tableid ?? data.tableId) || 0
  return id ? (tables.find((table) => table.id === id) ?? refuse('桌台不存在')) : undefined
}

const ordered = new Map<number, Fields[][]>()

/** What the guests of a table have ordered and not paid yet: the lines of each order. */
export function ordersAt({ id }: Table): Fields[][] {
  if (!ordered.has(id)) ordered.set(id, [])
  return ordered.get(id)!
}
