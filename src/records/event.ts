import type { LineOrderDetail } from './line-order'
import type { Loose } from '@/records/loose'

/** An event that members sign up for. Its price is money, points or both. */
export interface SignupEvent {
  id: Loose
  bid?: Loose
  name: string
  pic: string
  huodong_start_time?: string
  huodong_end_time?: string
  /** When signing up begins. */
  start_time?: string
  /** The time left to sign up, as text. */
  countdown?: string
  isstart?: unknown
  isend?: unknown
  /** Above 0: the member has signed up. */
  isapply?: Loose
  apply_num?: Loose
  sell_price?: Loose
  score_price?: Loose
}

export interface SignupOrder extends LineOrderDetail {
  totalscore?: Loose
  /** 1: the member may say that it took place. */
  protype?: Loose
  huodong_start_time?: string
}
