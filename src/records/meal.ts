import type { LineOrderDetail } from './line-order'
import type { OrderLineRecord } from './order'

type Value = number | string

/** A dish of an order. */
export interface MealLine extends OrderLineRecord {
  /** What was added to it, and what that costs for one portion. */
  jltitle?: string
  jlprice?: Value
  /** 1: sold by weight, in jin. */
  product_type?: Value
}

/** An order of a restaurant: 0 unpaid, 1 paid, 12 accepted, 2 on its way, 3 completed, 4 closed. */
export interface MealRecord extends LineOrderDetail {
  prolist?: MealLine[]
  procount?: Value
  /** 0: the restaurant can be reviewed. */
  iscommentdp?: Value
  message?: string

  /** At a table, or at the counter of a store. */
  tableid?: Value
  tablename?: string
  is_bar_table_order?: Value
  /** 1: the diner may pay in the app. */
  is_topay?: Value
  renshu?: Value
  tea_fee?: Value
  service_money?: Value

  pack_fee?: Value
  /** Below 0 a promotion has made it cheaper. */
  cuxiao_money?: Value
}
