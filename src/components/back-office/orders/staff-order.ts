import { same, toNumber } from '@/app/values'
import { isPickup } from '@/components/orders/line-orders/deeds'
import type { LineOrderDetail } from '@/records/line-order'
import type { Loose } from '@/records/loose'
import type { OrderLineRecord } from '@/records/order'

/** An order as the staff get it: with its buyer, and their own remark. */
export interface StaffOrder extends LineOrderDetail {
  mid?: Loose
  member?: { headimg?: string; nickname?: string; tel?: string }
  prolist?: OrderLineRecord[]
  remark?: string
}

/** How an order stands, from the shop's side. What waits for the staff goes first. */
export function staffState(order: StaffOrder): string {
  const { status, refund_status } = order
  if (same(refund_status, 1)) return '退款待审核'
  if (same(status, 1)) return isPickup(order) ? '待提货' : '待发货'
  return { 0: '买家未付款', 2: '已发货', 3: '已完成', 4: '已关闭', 8: '待提货' }[toNumber(status)] ?? ''
}
