import type { Loose } from '@/records/loose'
import type { PlainProductRecord } from '@/records/plain-product'
import type { LineOrderDetail } from '@/records/line-order'

/** A place at the water. */
export interface PondPlace {
  id: Loose
  name: string
  /** 1: somebody fishes there. */
  isused?: Loose
}

/** For how long one fishes, and what a place then costs. */
export interface PondTicket {
  id: Loose
  name: string
  sell_price: Loose
  pic?: string
}

export interface Pond extends PlainProductRecord {
  address?: string
  latitude?: Loose
  longitude?: Loose
  tel?: string
  /** Only with 1 it can be booked. */
  status?: Loose
  guigelist?: PondTicket[] | ''
  basanlist?: PondPlace[] | ''
}

export interface PondOrder extends LineOrderDetail {
  /** The names of the places, and how many there are. */
  basan?: string
  basan_sum?: Loose
}
