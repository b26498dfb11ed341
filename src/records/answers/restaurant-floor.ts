/*
 * Types what staff get about a restaurant's tables, bookings, queue and stored items, keyed by
 * endpoint. Lists come under `datalist`, where '' can stand in for an array, so check before
 * calling array methods. The edit answers pair a partial record with the categories to choose
 * from.
 */
import type { StoredItem } from '@/records/stored-item'
import type { TableBooking } from '@/records/table-booking'
import type { Category } from '@/records/category'
import type { Loose } from '@/records/loose'
import type { StaffQueue } from '@/records/restaurant-queue'
import type { StoredItemRecord } from '@/records/stored-item'
import type { TableGuests } from '@/records/table-guests'
import type { TableRecord, DishRecord } from '@/records/dish'

export interface RestaurantFloorAnswers {
  'ApiAdminRestaurantBookingOrder/index': { datalist: TableBooking[] | '' }
  'ApiAdminRestaurantDepositOrder/detail': {
    info: StoredItemRecord
  }
  'ApiAdminRestaurantDepositOrder/index': { datalist: StoredItem[] | '' }
  'ApiAdminRestaurantProduct/edit': { data?: Partial<DishRecord> & { cid?: Loose }; clist?: Category[] }
  'ApiAdminRestaurantQueue/index': {
    /**
     * Absent, '' and a filled array are all possible; one truthiness test rules out the first two.
     */
    clist?: StaffQueue[] | ''
    /** Whose queue it is. */
    bid?: Loose
    token?: string
  }
  'ApiAdminRestaurantTable/edit': { data?: Partial<TableRecord> & { cid?: Loose }; clist?: Category[] }
  'ApiAdminRestaurantTable/index': { datalist: TableRecord[] | '' }
  'ApiAdminRestaurantTable/waiterDetail': TableGuests
  'ApiAdminRestaurantTable/waiterPay': TableGuests
  'ApiAdminRestaurantTableCategory/index': { datalist: TableCategory[] | '' }
}

/**
 * Exported so that code handling a single row can name its type; only `id` and `name` are certain
 * to be there.
 */
export interface TableCategory {
  id: Loose
  name: string
  /** 0: hidden. */
  status?: Loose
  /** What a booking costs, and the least that is spent. */
  booking_fee?: Loose
  limit_fee?: Loose
  seat?: Loose
}
