import type { Loose } from '@/records/loose'
import type { CartGroup } from '@/records/cart'
import type { MerchantRecord } from '@/records/merchant'
import type { ProductRecord } from '@/records/product'
import type { QuickCategory, MiniCart, PayEntry } from '@/records/mini-cart'

export interface CartAnswers {
  'ApiPurchaseOrder/index': {
    cartlist?: CartGroup[]
  }
  'ApiPurchaseOrder/posterpurchaseorder': {
    poster: string
    title?: string
    /** The goods as the checkout takes them. */
    prodata?: string
  }
  'ApiPurchaseOrder/shareRecord': { data: SharedPurchase[] | '' }
  'ApiShop/cart': {
    cartlist?: CartGroup[]
    tjdatalist?: ProductRecord[]
    /** A second list stands beside the shop's. */
    xixie?: Loose
    xixie_cartlist?: CartGroup[]
    price_dollar?: Loose
    /** Yuan per dollar. */
    usdrate?: Loose
  }
  'ApiShop/fastbuy': {
    data: QuickCategory[]
    cartList?: MiniCart
  }
  'ApiShop/fastbuy2': {
    business: MerchantRecord & { content?: string }
    /** 0 is the operator's own shop. */
    bid: Loose
    data: QuickCategory[]
    cartList?: MiniCart
    /** 0 the goods, 2 the reviews; on any other the merchant tells of itself above the list. */
    menuList?: { st: Loose; name: string }[]
    paylist?: PayEntry[]
  }
}

export interface SharedPurchase {
  id: Loose
  ordernum: string
  title: string
  totalnum: Loose
  validity_day: Loose
  expiring_date: string
  createtime: string
  remark?: string
}
