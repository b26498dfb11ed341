import type { ProductDetail, ProductRecord } from './product'

type Value = number | string

/** An add-on that is taken in units, with the most of them for one dish. */
export interface CountedAddOn {
  id: Value
  title: string
  limit_num: Value
  price: Value
}

/** An add-on that is taken or not. */
export interface TickedAddOn {
  jltitle: string
  price: Value
}

/** What the dish dialog asks for. */
export interface DishDetail extends ProductDetail {
  product: ProductRecord & {
    /** The most units of add-ons in all, and whether one must be taken. */
    jl_total_limit?: Value
    jl_is_selected?: Value
  }
  jldata?: CountedAddOn[]
  jialiaodata?: TickedAddOn[]
  /** Combinations that can't be ordered: "1,0". */
  not_selected?: string[]
}
