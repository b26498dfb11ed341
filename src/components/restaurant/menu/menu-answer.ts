import type { DishCart, DishCategory, TableRecord } from '@/records/dish'
import type { MerchantRecord } from '@/records/merchant'
import type { StoreRecord } from '@/records/store'
import type { Loose } from '@/records/loose'

/** The merchant as its menus tell it. */
export interface Restaurant extends MerchantRecord {
  start_hours?: string
  end_hours?: string
  /** Pictures of its licences. */
  zhengming?: string[] | ''
}

/** A menu with the cart that belongs to it. */
export interface MenuAnswer {
  business?: Restaurant
  data?: DishCategory[] | ''
  cartList?: DishCart
  sysset?: {
    /** What ordering is called here. */
    diancan_text?: string
    /** Blocks above the menu, as JSON text. */
    designer_content?: string
    /** 1: the guests say how many they are. */
    change_people_number?: Loose
    /** 1: a dish has a page of its own; else the dish dialog tells of it. */
    open_restaurant_detail_status?: Loose
    /** Takeaway: nothing is delivered for less. */
    min_price?: Loose
    /** With both on, the guest chooses the merchant by where they are. */
    is_loc_business?: Loose
    mode?: Loose
    latitude?: Loose
    longitude?: Loose
    shop_comment?: Loose
    takeaway_comment?: Loose
  }
  table?: TableRecord
  mdinfo?: StoreRecord & { province?: string; city?: string; district?: string }
  /** Proves who speaks to the others at a shared table. */
  token?: string
  /** Takeaway: a picture behind the merchant's name. */
  banner?: string
}
