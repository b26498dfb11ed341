import type { CouponRecord } from '@/records/coupon'
import type { ProductRecord } from '@/records/product'
import type { Loose, Flag } from '@/records/loose'
import type { MerchantRecord, FollowedShop } from '@/records/merchant'
import type { ReviewRecord } from '@/records/review'
import type { StoreRecord } from '@/records/store'

/** What makes a product cheaper or safer to buy, as product pages receive it. */
export interface Promotions {
  cuxiaolist?: { tip: string; name: string }[] | ''
  couponlist?: CouponRecord[] | ''
  fuwulist?: { name: string; desc?: string }[] | ''
}

/** A product of the shop with what only its own page shows. */
export interface ShopProduct extends ProductRecord {
  labels?: { name: string }[] | ''
  labelcolor?: string
  labelbgcolor?: string
  paramdata?: Record<string, string> | ''
  diypics?: unknown
  /** 0 a file that plays on the page, 1 a link; `video_feedtype` 1 is a link into another app. */
  video_type?: Loose
  video_feedtype?: Loose
  choujiang?: { custom_text?: string; text_color?: string; text_bgcolor?: string } | ''
  can_ziti?: Flag

  min_price?: Loose
  max_price?: Loose
  usdmin_price?: Loose
  usdmax_price?: Loose
  min_service_fee?: Loose
  max_service_fee?: Loose
  /** What members of a level would pay. */
  vip_price?: Loose
  yingxiao_tag?: { content?: string } | ''
  ictips?: string
  yuanbao?: Loose
  mangfan_status?: Flag
  mangfan_text?: string
  mangfan_text_color?: string

  /** What buyer or sharer gains. */
  commission?: Loose
  commissionScore?: Loose
  commission_desc_score?: string
  commission_total1?: Loose
  commission_total2?: Loose
  give_active_coin?: Loose
  givegoldmoney?: Loose
  givesilvermoney?: Loose
  givescore?: Loose
  give_commission_max?: Loose
  buyselect_commission?: Loose
  upsavemoney?: Loose
  nextlevelname?: string
  upsavemoney2?: Loose
  nextlevelname2?: string
  discount_tips?: string
  jiesheng_money?: Loose

  /** A pre-sale: paid now, and later. */
  advance_price?: Loose
  balance_price?: Loose
  /** Instalments, and the coupons that come with them. */
  fenqigive_couponnum?: Loose
  fenqi_data?: { fenqi_num: Loose; fenqi_num_ratio?: Loose; fenqi_give_num?: Loose }[] | ''

  buybtn_name?: string
  buybtn_link_url?: string
  addcart_name?: string
  addcart_link_url?: string
  show_xunjia_btn?: Loose
}

/** An item of the bar's own menu. `menuType`: 1 customer service, 2 cart, 3 favourite, 4 a link. */
export interface DetailMenuItem {
  isShow?: Loose
  menuType?: Loose
  /** Customer service: 1 is the way that the page knows. */
  useSystem?: Loose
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
    show_header_pic?: Loose
    show_product_name?: Flag
    show_guige?: Flag
    show_option_group?: Flag
    /** 2: specifications are chosen on the page itself, where the feature is on. */
    show_guigetype?: Loose
    hide_cost?: Loose
    hide_sellprice?: Loose
    cost_name?: string
    cost_color?: string
    sellprice_name?: string
    sellprice_color?: string
    hide_sales?: Loose
    hide_stock?: Loose
    showcommission?: Loose
    commission_desc?: string
    gwc_showst?: Loose
    gwc_name?: string
    detail_guangao1?: string
    detail_guangao1_t?: string
    detail_guangao2?: string
    detail_guangao2_t?: string
    comment?: Loose
    product_comment?: Loose
    showjd?: Loose
    prodetailtitle_type?: Loose
    prodetailtitle_value?: string
    show_purchase_order?: Loose
  }
  /** Optional features of the operator. */
  custom?: {
    product_detail_special?: Flag
    show_price?: Flag
    product_commission_desc?: Flag
    product_guige_showtype?: Flag
    commission_max_times_status?: Flag
    active_coin?: Flag
    member_goldmoney_silvermoney?: Flag
    shop_gwc_name?: Flag
    product_xunjia_btn?: Flag
  }
  sysset?: FollowedShop & { price_show_type?: Loose }
  cartnum?: Loose
  commentlist?: ReviewRecord[] | ''
  commentcount?: Loose
  commentposition?: Loose
  bboglist?: { proid: Loose; headimg?: string; nickname?: string; showtime?: string }[] | ''
  tjdatalist?: ProductRecord[] | ''
  isfavorite?: Flag
  /** 1: customers earn by sharing. */
  showjiesheng?: Loose
  is_member_auto_addlogin?: Loose
  showtoptabbar?: Loose
  showprice_dollar?: Flag
  show_money_price?: Flag
  /** 1: the pictures are for members of a higher level. */
  show_image?: Loose
  shopdetail_menudata?: { list?: DetailMenuItem[] | ''; bottomImg?: string } | ''
  need_login?: Loose
  needlocation?: Flag
  mendian?: StoreRecord
  bindmendianids?: Loose[] | ''
}
