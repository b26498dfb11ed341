import type { AddressRecord } from '@/records/address'
import type { DeliveryOption, PointsOffer, PromotionOffer } from '@/records/checkout'
import type { CouponRecord } from '@/records/coupon'
import type { ProductRecord, SpecRecord } from '@/records/product'
import type { GlassRecord } from '@/records/order'
import type { Flag, Loose } from '@/records/loose'

/** The checkout as the server sends it. Nothing of it is changed: what the member chooses is kept apart. */
export interface Checkout {
  /** One order for each shop. Its key is the shop's `bid`. */
  allbuydata: Record<string, BuyShop>
  address?: AddressRecord | []
  /** 1: addresses are points on a map. */
  havetongcheng?: Loose
  mustuseaddress?: Flag
  pstype3needAddress?: Flag
  linkman?: string
  tel?: string
  contact_require?: Loose
  userinfo?: BuyMember

  needLocation?: Loose
  /** Other than 0: stores are chosen in a pop-up. */
  mendianShowType?: Loose
  /** Stores are chosen on a page of their own. */
  mendian_upgrade?: Flag
  /** 1: the goods can be fetched at any of the stores. */
  mendian_no_select?: Loose
  hasglassproduct?: Loose

  full_piece_package?: Flag
  order_change_price?: Flag
  coupon_not_used_discount?: Loose
  ismultiselect?: Flag
  multi_promotion?: Loose
  /** What the operator has switched on, such as "discount_code_zc". */
  custom?: string[]
  /** 1: points count for each shop. */
  business_selfscore?: Loose
  scoredkdataArr?: Record<string, PointsOffer>
  /** "1": points don't pay the freight. */
  scorebdkyf?: Loose
  moneydec?: Flag
  goldsilverlist?: { name?: string; value: Loose; type: Loose }[] | ''
  price_dollar?: Flag
  usdrate?: Loose

  is_pingce?: Flag
  worknumtip?: string
  needusercard?: Flag
  usercard?: string
  usercardtip?: string
  buy_selectmember?: Flag
  show_other_order?: Flag
  fenqi_data?: Instalment[] | ''
  ishand?: Loose
  hwset?: { name?: string; content?: string } | ''
  show_product_xieyi?: Loose
  product_xieyi?: { name?: string; content: string }[]
  business_payconfirm?: Flag
}

export interface BuyShop extends PromotionOffer {
  bid: Loose
  business: BuyMerchant
  prodata: BuyLine[]
  /** The lines as they are sent back. */
  prodatastr: string
  product_price: Loose
  leveldk_money?: Loose
  manjian_money?: Loose
  service_fee_price?: Loose
  freightList?: DeliveryOption[] | ''
  /** The place of the option that is proposed. */
  freightkey?: Loose
  /** The time that is proposed. */
  freight_time?: string
  couponList?: BuyCoupon[] | ''
  couponrids?: Loose[] | ''
  /** How many may be used. */
  coupon_peruselimit?: Loose
  /** How much of the order the balance may pay, in percent. */
  money_dec_rate?: Loose
}

export interface BuyMerchant {
  name: string
  logo?: string
  tel?: string
  address?: string
  /** Above 0: it writes invoices. */
  invoice?: Loose
  /** The surcharge in percent. */
  invoice_rate?: Loose
  invoice_type?: Loose[] | string
}

export interface BuyLine {
  num: Loose
  product: ProductRecord & {
    weighttype?: Loose
    weightlist?: Packaging[] | ''
    weightkey?: Loose
    has_glassrecord?: Loose
    glassrecord?: GlassRecord | ''
    price_discount_code_zc?: Loose
  }
  guige: SpecRecord & { ggpic_wholesale?: string; gg_group_title?: string; hand_fee?: Loose }
}

export interface Packaging {
  id: Loose
  name: string
  weight_price: Loose
}

export interface BuyCoupon extends CouponRecord {
  /** The amount that a discount is taken of. */
  thistotalprice?: Loose
  productids?: Loose[] | string
  is_multiselect?: Loose
  /** 1: no member discount beside it. */
  not_select_coupon?: Loose
}

interface BuyMember extends PointsOffer {
  /** 9.5 is 9.5折. */
  discount?: Loose
  money?: Loose
  tongzhengdk_money?: Loose
  tongzhengdkmaxpercent?: Loose
  tongzhengmaxtype?: Loose
  tongzhengdkmaxmoney?: Loose
  dedamount_dkmoney?: Loose
}

interface Instalment {
  fenqi_num: Loose
  fenqi_num_ratio?: Loose
}
