import type { Loose } from '@/records/loose'
import type { MerchantRecord } from '@/records/merchant'
import type { PageBlock } from '@/records/page-block'
import type { ProductRecord } from '@/records/product'
import type { ReviewRecord } from '@/records/review'

/** The page of a product, whichever line sells it. */
export interface LineProductAnswer {
  product: ProductRecord
  commentcount?: Loose
  commentlist?: ReviewRecord[] | ''
  business?: Partial<MerchantRecord>
  pagecontent?: PageBlock[] | string
  isfavorite?: Loose | boolean
  kfurl?: string
  /** 1: tabs lead to the sections of the page. */
  showtoptabbar?: Loose
  /** What the seller recommends beside it. */
  tjdatalist?: ProductRecord[] | ''
}
