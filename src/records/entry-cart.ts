import type { DeliveryOption } from './checkout'
import type { ProductRecord, SpecRecord } from './product'
import type { Loose } from './loose'

/** One line of what the staff put together. */
export interface EntryLine {
  id: Loose
  num: Loose
  product?: Pick<ProductRecord, 'id' | 'name' | 'pic'>
  /** A product without specifications has one that is called "默认规格". */
  guige?: SpecRecord & { proid?: Loose }
}

/** What the staff put together for a member's order, or have received into their stock. */
export interface EntryCart {
  cartlist?: EntryLine[] | ''
  cart?: { totalprice?: Loose } | ''
  freightList?: DeliveryOption[] | ''
}
