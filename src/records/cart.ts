import type { ProductRecord, SpecRecord } from './product'

type Value = number | string

/** One line of the shop cart. */
export interface CartLineRecord {
  id: Value
  checked?: Value | boolean
  num: number
  product: ProductRecord
  guige: SpecRecord
  /** The glasses prescription that belongs to the line. */
  glassrecord?: { id: Value } | ''
  /** The most that one member may take; 0 is no limit. */
  buymax?: Value
}

/** The lines of one merchant. */
export interface CartGroup {
  bid: Value
  checked?: Value | boolean
  binfo?: { name: string; logo?: string }
  prolist: CartLineRecord[]
}
