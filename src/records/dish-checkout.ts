import type { AddressRecord } from './address'
import type { DeliveryOption, PointsOffer, PromotionOffer } from './checkout'
import type { CouponRecord } from './coupon'
import type { ChosenDish, TableRecord } from './dish'
import type { StoreRecord } from './store'
import type { Loose } from '@/records/loose'

/** What is ordered from one restaurant. */
export interface DishOrder extends PromotionOffer {
  bid: Loose
  business?: { name: string }
  prodata: ChosenDish[]
  /** The dishes as they are sent back. */
  prodatastr: string
  product_price: Loose
  leveldk_money?: Loose
  manjian_money?: Loose
  couponList?: CouponRecord[] | ''
  /** The coupon that is proposed. */
  couponrid?: Loose
  /** What some promotions leave out. */
  not_cuxiao_price?: Loose
}

interface DishCheckout<Order extends DishOrder> {
  /** One order for each restaurant, by its `bid`. */
  allbuydata: Record<string, Order>
  userinfo?: PointsOffer & { discount?: Loose }
}

export interface TableOrder extends DishOrder {
  /** For each guest. */
  tea_fee?: Loose
  renshu?: Loose
}

export interface TableCheckout extends DishCheckout<TableOrder> {
  tableinfo?: TableRecord | []
  /** "edit_order": the dishes are added to the order that the table has. */
  ordertype?: string
  /** 1: ordered at the counter of a store. */
  is_bar_table?: Loose
  mdinfo?: StoreRecord
  token?: string
  /** 0: nobody is asked how many they are. */
  change_people_number?: Loose
}

export interface TakeawayOrder extends DishOrder {
  pack_fee?: Loose
  freightList?: TakeawayOption[]
  freightkey?: Loose
  freight_time?: string
}

export interface TakeawayOption extends DeliveryOption {
  /** What it asks for, by the field of the order that each fills: "message", "field1" ... */
  field_list?: Record<string, AskedText>
}

export interface AskedText {
  name: string
  tips?: string
  isshow?: Loose
}

export interface TakeawayCheckout extends DishCheckout<TakeawayOrder> {
  address?: AddressRecord | []
  /** 1: addresses are points on a map. */
  havetongcheng?: Loose
  linkman?: string
  tel?: string
  /** 1: the stores want to know how far the member is. */
  needLocation?: Loose
  /** "1": points don't pay the freight. */
  scorebdkyf?: Loose
}
