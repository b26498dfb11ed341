import type { Category } from '@/records/category'
import type { Loose } from '@/records/loose'
import type { StaffQueue } from '@/records/restaurant-queue'
import type { StoredItemRecord } from '@/records/stored-item'
import type { TableGuests } from '@/records/table-guests'
import type { TableRecord, DishRecord } from '@/records/dish'

export interface RestaurantFloorAnswers {
  'ApiAdminRestaurantTable/edit': { data?: Partial<TableRecord> & { cid?: Loose }; clist?: Category[] }
  'ApiAdminRestaurantProduct/edit': { data?: Partial<DishRecord> & { cid?: Loose }; clist?: Category[] }
  'ApiAdminRestaurantDepositOrder/detail': {
    info: StoredItemRecord
  }
  'ApiAdminRestaurantQueue/index': {
    clist?: StaffQueue[] | ''
    /** Whose queue it is. */
    bid?: Loose
    token?: string
  }
  'ApiAdminRestaurantTable/index': { datalist: TableRecord[] | '' }
  'ApiAdminRestaurantTable/waiterDetail': TableGuests
  'ApiAdminRestaurantTable/waiterPay': TableGuests
  'ApiAdminRestaurantTableCategory/index': {
    datalist?: { id: Loose; name: string }[] | ''
  }
}
