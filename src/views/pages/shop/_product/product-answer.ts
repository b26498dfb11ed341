import type { Promotions } from '@/components/goods/promotions/promotion'
import type { MerchantRecord } from '@/records/merchant'
import type { ProductRecord } from '@/records/product'
import type { ReviewRecord } from '@/records/review'
import type { StoreRecord } from '@/records/store'

type Value = number | string
type Switch = Value | boolean

/** A product of the shop with what only its own page shows. */
export interface ShopProduct extends ProductRecord {
  labels?: { name: string }[] | ''
  labelcolor?: string
  labelbgcolor?: string
  paramdata?: Record<string, string> | ''
  diypics?: unknown
  /** 0 a file that plays on the page, 1 a link; `video_feedtype` 1 is a link into another app. */
  video_type?: Value
  video_feedtype?: Value
  choujiang?: { custom_text?: string; text_color?: string; text_bgcolor?: string } | ''
  can_ziti?: Switch

  min_price?: Value
  max_price?: Value
  usdmin_price?: Value
  usdmax_price?: Value
  min_service_fee?: Value
  max_service_fee?: Value
  /** What members of a level would pay. */
  vip_price?: Value
  yingxiao_tag?: { content?: string } | ''
  ictips?: string
  yuanbao?: Value
  mangfan_status?: Switch
  mangfan_text?: string
  mangfan_text_color?: string

  /** What buyer or sharer gains. */
  commission?: Value
  commissionScore?: Value
  commission_desc_score?: string
  commission_total1?: Value
  commission_total2?: Value
  give_active_coin?: Value
  givegoldmoney?: Value
  givesilvermoney?: Value
  givescore?: Value
  give_commission_max?: Value
  buyselect_commission?: Value
  upsavemoney?: Value
  nextlevelname?: string
  upsavemoney2?: Value
  nextlevelname2?: string
  discount_tips?: string
  jiesheng_money?: Value

  /** A pre-sale: paid now, and later. */
  advance_price?: Value
  balance_price?: Value
  /** Instalments, and the coupons that come with them. */
  fenqigive_couponnum?: Value
  fenqi_data?: { fenqi_num: Value; fenqi_num_ratio?: Value; fenqi_give_num?: Value }[] | ''

  buybtn_name?: string
  buybtn_link_url?: string
  addcart_name?: string
  addcart_link_url?: string
  show_xunjia_btn?: Value
}

/** An item of the bar's own menu. `menuType`: 1 customer service, 2 cart, 3 favourite, 4 a link. */
export interface DetailMenuItem {
  isShow?: Value
  menuType?: Value
  /** Customer service: 1 is the way that the page knows. */
  useSystem?: Value
  pagePath?: string
  iconPath?: string
  selectedIconPath?: string
  text?: string
  selectedtext?: string
}

/** What `ApiShop/product` answers. */
export interface ProductAnswer extends Promotions {
  product: ShopProduct
  business?: Partial<MerchantRecord> & { kfurl?: string }
  shopset?: {
    show_header_pic?: Value
    show_product_name?: Switch
    show_guige?: Switch
    show_option_group?: Switch
    /** 2: specifications are chosen on the page itself, where the feature is on. */
    show_guigetype?: Value
    hide_cost?: Value
    hide_sellprice?: Value
    cost_name?: string
    cost_color?: string
    sellprice_name?: string
    sellprice_color?: string
    hide_sales?: Value
    hide_stock?: Value
    showcommission?: Value
    commission_desc?: string
    gwc_showst?: Value
    gwc_name?: string
    detail_guangao1?: string
    detail_guangao1_t?: string
    detail_guangao2?: string
    detail_guangao2_t?: string
    comment?: Value
    product_comment?: Value
    showjd?: Value
    prodetailtitle_type?: Value
    prodetailtitle_value?: string
    show_purchase_order?: Value
  }
  /** Optional features of the operator. */
  custom?: {
    product_detail_special?: Switch
    show_price?: Switch
    product_commission_desc?: Switch
    product_guige_showtype?: Switch
    commission_max_times_status?: Switch
    active_coin?: Switch
    member_goldmoney_silvermoney?: Switch
    shop_gwc_name?: Switch
    product_xunjia_btn?: Switch
  }
  sysset?: { name?: string; logo?: string; qrcode?: string; showgzts?: Switch; price_show_type?: Value }
  cartnum?: Value
  commentlist?: ReviewRecord[] | ''
  commentcount?: Value
  commentposition?: Value
  bboglist?: { proid: Value; headimg?: string; nickname?: string; showtime?: string }[] | ''
  tjdatalist?: ProductRecord[] | ''
  isfavorite?: Switch
  /** 1: customers earn by sharing. */
  showjiesheng?: Value
  is_member_auto_addlogin?: Value
  showtoptabbar?: Value
  showprice_dollar?: Switch
  show_money_price?: Switch
  /** 1: the pictures are for members of a higher level. */
  show_image?: Value
  shopdetail_menudata?: { list?: DetailMenuItem[] | ''; bottomImg?: string } | ''
  need_login?: Value
  needlocation?: Switch
  mendian?: StoreRecord
  bindmendianids?: Value[] | ''
}

/** Specifications are chosen on the page itself, which has its own buttons for cart and checkout. */
export function isInline({ custom, shopset }: ProductAnswer): boolean {
  return Number(custom?.product_guige_showtype) === 1 && Number(shopset?.show_guigetype) === 2
}
