import type { MerchantRecord } from '@/records/merchant'
import type { PageBlock } from '@/records/page-block'
import type { PointsGood } from '@/records/points-good'
import type { ProductDetail } from '@/records/product'
import type { Loose } from '@/records/loose'

/** What the page of a gift gets. */
export interface GiftAnswer extends ProductDetail {
  product: PointsGood
  shopset?: ProductDetail['shopset'] & { showcommission?: Loose; showjd?: Loose }
  business?: Partial<MerchantRecord>
  pagecontent?: PageBlock[] | string
  /** How many pieces wait in the cart. */
  cartnum?: Loose
  isfavorite?: Loose | boolean
  kfurl?: string
}
