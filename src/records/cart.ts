import type { ProductRecord, SpecRecord } from './product'
import type { Loose } from '@/records/loose'

/** One line of the shop cart. */
export interface CartLineRecord {
  id: Loose
  checked?: Loose | boolean
  num: number
  product: ProductRecord
  guige: SpecRecord
  /** The glasses prescription that belongs to the line. */
  glassrecord?: { id: Loose } | ''
  /** The most that one member may take; 0 is no limit. */
  buymax?: Loose
}

/** The lines of one merchant. */
export interface CartGroup {
  bid: Loose
  binfo?: { name: string; logo?: string }
  prolist: CartLineRecord[]
  /** What isn't sold any more: lines without a product or its specification. */
  gone?: CartLineRecord[]
}
