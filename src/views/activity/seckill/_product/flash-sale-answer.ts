import type { SaleWindow } from '@/records/flash-sale'
import type { LineProductAnswer } from '@/records/line-product'
import type { ProductRecord } from '@/records/product'
import type { Loose } from '@/records/loose'
import type { FollowedShop } from '@/records/merchant'
import type { Promotions } from '@/records/product-page'

/** What the page of a flash sale receives. */
export interface FlashSaleAnswer extends LineProductAnswer, SaleWindow, Promotions {
  product: ProductRecord & { commission?: Loose; givescore?: Loose; discount_tips?: string }
  /** The server's clock, in Unix seconds. */
  nowtime?: Loose
  seckillset?: { showcommission?: Loose; comment?: Loose; showjd?: Loose }
  /** Set: the operator invites to follow. */
  sysset?: FollowedShop
  /** Who has bought lately. */
  bboglist?: { proid: Loose; headimg?: string; nickname?: string; showtime?: string }[] | ''
  showprice_dollar?: Loose | boolean
}
