import type { Loose } from '@/records/loose'
import type { ProductRecord } from '@/records/product'

/** What a quick-order page has in its cart, as the server keeps it. */
export interface MiniCart {
  list?: MiniCartLine[]
  totalprice?: Loose
}

/** What is shown of a line. */
export interface OrderLine {
  num: Loose
  name: string
  ggname?: string
  pic?: string
  sell_price?: Loose
}

export interface MiniCartLine extends OrderLine {
  proid: Loose
  ggid: Loose
}

/** A category with all its products. */
export interface QuickCategory {
  id: Loose
  name: string
  prolist?: ProductRecord[]
}

/** A sum that the merchant takes at once: a table's fee, a voucher ... */
export interface PayEntry {
  id: number | string
  name: string
}
