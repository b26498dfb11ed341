import { isOn, isSet, same, toList, toNumber } from '@/app'
import { isPickup } from '@/components/orders/line-orders/deeds'
import {
  isAt,
  orderStates,
  payWays,
  staffWords,
  wordAt,
  type isStayAt,
} from '@/components/orders/order-state'
import type { LineOrderDetail, PickupStore } from '@/records/line-order'
import type { Loose } from '@/records/loose'
import type { OrderLineRecord } from '@/records/order'

/** An order as the staff get it: with its buyer, and their own remark. */
export interface StaffOrder extends LineOrderDetail {
  mid?: Loose
  member?: { headimg?: string; nickname?: string; tel?: string }
  prolist?: Partial<OrderLineRecord>[] | ''
  remark?: string
  /** The team of a group purchase: 1 while it has places left, and nothing is handed over. */
  team?: { status?: Loose } | ''
  /** It goes to a delivery platform with a form, or without one; that platform knows these shops. */
  myt_set?: unknown
  myt_shoplist?: { id: Loose; name?: string }[] | ''
}

export interface StaffOrderAnswer<Order extends StaffOrder = StaffOrder> {
  detail: Order
  prolist?: OrderLineRecord[] | ''
  storeinfo?: PickupStore | ''
  /** The couriers to choose from. */
  expressdata?: string[] | ''
  /** What cash on delivery is called here. */
  codtxt?: string
  /** Seconds left to pay. */
  lefttime?: Loose
}

export const waitsForTeam = (order: StaffOrder) =>
  isAt(order, 'paid') && !!order.team && isOn(order.team.status)

/** Goods sold by weight: until they have been weighed nobody knows what they cost. */
export const waitsForScales = (order: StaffOrder) =>
  isAt(order, 'paid') && toList(order.prolist).some(({ product_type }) => same(product_type, 2))

/** Its buyer wants the money back: nothing goes on before that is decided. */
export const asksRefund = ({ refund_status }: Pick<StaffOrder, 'refund_status'>) => same(refund_status, 1)

/** How an order stands, from the shop's side. What waits for the staff goes first. */
export function staffState(order: StaffOrder): string {
  if (asksRefund(order)) return '退款待审核'
  if (waitsForTeam(order)) return '待成团'
  return wordAt(order, isPickup(order) ? { ...staffWords, paid: '待提货' } : staffWords)
}

/** What the amount is called: an order that hasn't been paid, or was closed before, has brought nothing. */
export const paidWord = (
  order: Pick<StaffOrder, 'status' | 'paytime'>,
  at: typeof isAt | typeof isStayAt = isAt,
) => (at(order, 'unpaid') || (at(order, 'closed') && !isSet(order.paytime)) ? '应付' : '实付')

/** The same in a list, which has no other place for how it is paid: who brings it may have to collect the money. */
export const totalWord = (order: StaffOrder) =>
  (same(order.paytypeid, payWays.cash) && order.paytype) || paidWord(order)

/** How its goods travel, once they do. */
export function parcelWords({ status, express_com = '', express_no = '' }: StaffOrder): string {
  const parcel = `${express_com} ${express_no}`.trim()
  return toNumber(status) > orderStates.paid && parcel ? `发货信息：${parcel}` : ''
}

/** The order of an answer, with its goods in it. */
export const orderIn = ({ detail, prolist }: StaffOrderAnswer): StaffOrder => ({
  ...detail,
  prolist: prolist || detail.prolist,
})
