import type { AddressRecord } from '@/records/address'
import type { DeliveryOption, PointsOffer, Promotion } from '@/records/checkout'
import type { CouponRecord } from '@/records/coupon'
import type { ProductRecord, SpecRecord } from '@/records/product'
import type { GlassRecord } from '@/records/order'

type Value = number | string
type Switch = Value | boolean

/** The checkout as the server sends it. Nothing of it is changed: what the member chooses is kept apart. */
export interface Checkout {
  /** One order for each shop. Its key is the shop's `bid`. */
  allbuydata: Record<string, BuyShop>
  address?: AddressRecord | []
  /** 1: addresses are points on a map. */
  havetongcheng?: Value
  mustuseaddress?: Switch
  pstype3needAddress?: Switch
  linkman?: string
  tel?: string
  contact_require?: Value
  userinfo?: BuyMember

  needLocation?: Value
  /** Other than 0: stores are chosen in a pop-up. */
  mendianShowType?: Value
  /** Stores are chosen on a page of their own. */
  mendian_upgrade?: Switch
  /** 1: the goods can be fetched at any of the stores. */
  mendian_no_select?: Value
  hasglassproduct?: Value

  full_piece_package?: Switch
  order_change_price?: Switch
  coupon_not_used_discount?: Value
  ismultiselect?: Switch
  multi_promotion?: Value
  /** What the operator has switched on, such as "discount_code_zc". */
  custom?: string[]
  /** 1: points count for each shop. */
  business_selfscore?: Value
  scoredkdataArr?: Record<string, PointsOffer>
  /** "1": points don't pay the freight. */
  scorebdkyf?: Value
  moneydec?: Switch
  goldsilverlist?: { name?: string; value: Value; type: Value }[] | ''
  price_dollar?: Switch
  usdrate?: Value

  is_pingce?: Switch
  worknumtip?: string
  needusercard?: Switch
  usercard?: string
  usercardtip?: string
  buy_selectmember?: Switch
  show_other_order?: Switch
  fenqi_data?: Instalment[] | ''
  ishand?: Value
  hwset?: { name?: string; content?: string } | ''
  show_product_xieyi?: Value
  product_xieyi?: { name?: string; content: string }[]
  business_payconfirm?: Switch
}

export interface BuyShop {
  bid: Value
  business: BuyMerchant
  prodata: BuyLine[]
  /** The lines as they are sent back. */
  prodatastr: string
  product_price: Value
  leveldk_money?: Value
  manjian_money?: Value
  service_fee_price?: Value
  freightList?: DeliveryOption[] | ''
  /** The place of the option that is proposed. */
  freightkey?: Value
  /** The time that is proposed, and its title. */
  freight_time?: string
  pstimetext?: string
  couponList?: BuyCoupon[] | ''
  couponCount?: Value
  couponrids?: Value[] | ''
  /** How many may be used. */
  coupon_peruselimit?: Value
  cuxiaolist?: Promotion[] | ''
  cuxiaoCount?: Value
  /** How much of the order the balance may pay, in percent. */
  money_dec_rate?: Value
}

export interface BuyMerchant {
  name: string
  logo?: string
  tel?: string
  address?: string
  /** Above 0: it writes invoices. */
  invoice?: Value
  /** The surcharge in percent. */
  invoice_rate?: Value
  invoice_type?: Value[] | string
}

export interface BuyLine {
  num: Value
  product: ProductRecord & {
    weighttype?: Value
    weightlist?: Packaging[] | ''
    weightkey?: Value
    has_glassrecord?: Value
    glassrecord?: GlassRecord | ''
    price_discount_code_zc?: Value
  }
  guige: SpecRecord & { ggpic_wholesale?: string; gg_group_title?: string; hand_fee?: Value }
}

export interface Packaging {
  id: Value
  name: string
  weight_price: Value
}

export interface BuyCoupon extends CouponRecord {
  /** The amount that a discount is taken of. */
  thistotalprice?: Value
  productids?: Value[] | string
  is_multiselect?: Value
  /** 1: no member discount beside it. */
  not_select_coupon?: Value
}

interface BuyMember extends PointsOffer {
  /** 9.5 is 9.5折. */
  discount?: Value
  money?: Value
  tongzhengdk_money?: Value
  tongzhengdkmaxpercent?: Value
  tongzhengmaxtype?: Value
  tongzhengdkmaxmoney?: Value
  dedamount_dkmoney?: Value
}

interface Instalment {
  fenqi_num: Value
  fenqi_num_ratio?: Value
}
