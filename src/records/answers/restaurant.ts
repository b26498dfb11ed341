/*
 * Types what guests of a restaurant get, from bookings and queue tickets to a table's order, keyed
 * by endpoint. The table's order keeps two things apart: dishes still being chosen, grouped under
 * merchant keys, and orders already placed, as a list. Either can be missing or ''.
 */
import type { QueueTicket } from '@/records/restaurant-queue'
import type { TableBooking } from '@/records/table-booking'
import type { Loose } from '@/records/loose'
import type { DishRecord, TableRecord, ChosenDish, OrderedDish } from '@/records/dish'
import type { MerchantRecord } from '@/records/merchant'
import type { QueueAnswer, OwnTickets } from '@/records/restaurant-queue'
import type { StoredItem, StoredItemRecord } from '@/records/stored-item'

export interface RestaurantAnswers {
  'ApiRestaurantBooking/orderlist': { datalist: TableBooking[] | '' }
  'ApiRestaurantCashdesk/bind': {
    /**
     * Partial: check each field of the merchant before use.
     */
    business?: Partial<MerchantRecord>
  }
  'ApiRestaurantDeposit/add': {
    linkman?: string
    tel?: string
  }
  'ApiRestaurantDeposit/orderdetail': { datalist: StoredItem[] | '' }
  'ApiRestaurantDeposit/orderlog': {
    data: StoredItemRecord
  }
  'ApiRestaurantQueue/index': QueueAnswer & OwnTickets
  'ApiRestaurantQueue/record': { datalist: (QueueTicket & { statusLabel?: string })[] | '' }
  'ApiRestaurantShop/getTableOrder': {
    tableinfo?: TableRecord
    /** What the table is about to order, by merchant, and the orders it has placed. */
    allbuydata?: Record<string, { prodata?: ChosenDish[] }> | [] | ''
    /**
     * Each entry is one order with its own dishes, and `prodata` may be missing even where the
     * list is filled.
     */
    oglist?: { prodata?: OrderedDish[] }[] | ''
  }
  'ApiRestaurantShop/taocan': {
    product: DishRecord
    /** Of each group one dish is served. */
    groups?: { title: string; items?: MealDish[] }[]
  }
}

/**
 * A dish without `add_price` states no surcharge, so handle undefined before adding it up.
 */
export interface MealDish {
  name: string
  add_price?: Loose
}
