import type { Loose } from '@/records/loose'

/** A table of a restaurant, as one can book it. */
export interface BookableTable {
  id: Loose
  name: string
  seat?: Loose
  /** 1: it is free at the wanted time and large enough. */
  can_book?: Loose
  /** Why not, or what it costs to book it. */
  statusLabel?: string
}

/** A table that a member has booked. */
export interface TableBooking {
  id: Loose
  bid: Loose
  binfo?: { name: string; logo?: string }
  ordernum?: string
  /** 0 while it must be paid. */
  status?: Loose
  statusLabel?: string
  payorderid?: Loose
  totalprice?: Loose
  /** The name of the table. */
  tableName?: string
  time?: string
  renshu?: Loose
  linkman?: string
  tel?: string
  message?: string
}

/** What the answer to a booking tells; one with a `payorderid` is to be paid. */
export type Booked = Pick<TableBooking, 'id' | 'payorderid'>

export interface BookingTime {
  title: string
  value: string
}

export interface BookingForm {
  timeArr?: BookingTime[]
  /** The chosen one. */
  table?: Pick<BookableTable, 'name'>
  /** 1: any day can be chosen, in place of one of the times. */
  restaurant_book_date?: Loose
  /** 1: whoever books at the operator's own restaurant goes on to order dishes. */
  is_book_order?: Loose
}
