import type { Promotions } from '@/components/goods/promotions/promotion'
import type { SaleWindow } from '@/records/flash-sale'
import type { MerchantRecord } from '@/records/merchant'
import type { PageBlock } from '@/records/page-block'
import type { ProductRecord } from '@/records/product'
import type { ReviewRecord } from '@/records/review'

type Value = number | string

/** What the page of a flash sale receives. */
export interface FlashSaleAnswer extends SaleWindow, Promotions {
  product: ProductRecord & { commission?: Value; givescore?: Value; discount_tips?: string }
  /** The server's clock, in Unix seconds. */
  nowtime?: Value
  seckillset?: { showcommission?: Value; comment?: Value; showjd?: Value }
  /** Set: the operator invites to follow. */
  sysset?: { showgzts?: Value; logo?: string; name?: string; qrcode?: string }
  /** Who has bought lately. */
  bboglist?: { proid: Value; headimg?: string; nickname?: string; showtime?: string }[] | ''
  commentcount?: Value
  commentlist?: ReviewRecord[] | ''
  business?: Partial<MerchantRecord>
  pagecontent?: PageBlock[] | string
  showprice_dollar?: Value | boolean
  isfavorite?: Value | boolean
  kfurl?: string
}
