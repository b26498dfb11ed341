import type { Loose } from '@/records/loose'

/** A service that can be booked, in a list. */
export interface ServiceRecord {
  id: Loose
  /** 0: it is booked on its page; others begin with the checkout. */
  type?: Loose
  name: string
  pic: string
  sell_price: Loose
  market_price?: Loose
  /** What is counted: 次, 小时 ... */
  danwei?: string
  sales?: Loose
}

/** Somebody of the operator's staff who can be booked. */
export interface StaffRecord {
  id: Loose
  headimg?: string
  realname: string
  /** Their trade. */
  typename?: string
  /** What they do well. */
  jineng?: string
  totalnum?: Loose
  comment_score?: Loose
  tel?: string
  /** -1: somebody else has them at that time. */
  yystatus?: Loose
}

/** Somebody near the member who can be booked for skills of their own. */
export interface MasterRecord {
  id: Loose
  avatar?: string
  name: string
  distanceDesc?: string
  /** How many orders they have taken, and whether they take one now. */
  acceptOrderTotal?: Loose
  statusDesc?: string
  /** What the skill costs that was looked for. */
  priceDesc?: string
}
