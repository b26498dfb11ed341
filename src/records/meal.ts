import type { LineOrderDetail } from './line-order'
import type { OrderLineRecord } from './order'
import type { Loose } from '@/records/loose'

/** A dish of an order. */
export interface MealLine extends OrderLineRecord {
  /** What was added to it, and what that costs for one portion. */
  jltitle?: string
  jlprice?: Loose
  /** 1: sold by weight, in jin. */
  product_type?: Loose
}

/** An order of a restaurant. */
export interface MealRecord extends LineOrderDetail {
  prolist?: MealLine[]
  procount?: Loose
  /** 0: the restaurant can be reviewed. */
  iscommentdp?: Loose
  message?: string

  /** At a table, or at the counter of a store. */
  tableid?: Loose
  tablename?: string
  is_bar_table_order?: Loose
  /** 1: the diner may pay in the app. */
  is_topay?: Loose
  renshu?: Loose
  tea_fee?: Loose
  service_money?: Loose

  pack_fee?: Loose
  /** Below 0 a promotion has made it cheaper. */
  cuxiao_money?: Loose
}
