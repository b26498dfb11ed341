import type { LineProductAnswer } from '@/records/line-product'
import type { PointsGood } from '@/records/points-good'
import type { ProductDetail } from '@/records/product'
import type { Loose } from '@/records/loose'

/** What the page of a gift gets. */
export interface GiftAnswer extends LineProductAnswer, ProductDetail {
  product: PointsGood
  shopset?: ProductDetail['shopset'] & { showcommission?: Loose; showjd?: Loose }
  /** How many pieces wait in the cart. */
  cartnum?: Loose
}
