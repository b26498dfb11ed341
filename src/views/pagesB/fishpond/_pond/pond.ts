import { isOn, isSet, same, toNumber } from '@/app/values'
import { isAt, isRefundable, isShipped, type Deeds } from '@/components/orders/line-orders/deeds'
import type { LineOrderDetail, LineOrderRecord } from '@/records/line-order'
import type { Loose } from '@/records/loose'
import type { PlainProductRecord } from '@/records/plain-product'

/** A place at the water. */
export interface PondPlace {
  id: Loose
  name: string
  /** 1: somebody fishes there. */
  isused?: Loose
}

/** For how long one fishes, and what a place then costs. */
export interface PondTicket {
  id: Loose
  name: string
  sell_price: Loose
  pic?: string
}

export interface Pond extends PlainProductRecord {
  address?: string
  latitude?: Loose
  longitude?: Loose
  tel?: string
  /** Only with 1 it can be booked. */
  status?: Loose
  guigelist?: PondTicket[] | ''
  basanlist?: PondPlace[] | ''
}

export interface PondOrder extends LineOrderDetail {
  /** The names of the places, and how many there are. */
  basan?: string
  basan_sum?: Loose
}

/** The places that are still free of those chosen. */
export const freeOf = (places: PondPlace[], chosen: PondPlace['id'][]) =>
  places.filter(({ id, isused }) => !isOn(isused) && chosen.some((one) => same(one, id)))

/** A tap takes a place or leaves it. Who has them all, gives up the one chosen first. */
export function tapPlace(chosen: PondPlace['id'][], id: PondPlace['id'], most = Infinity): PondPlace['id'][] {
  const others = chosen.filter((one) => !same(one, id))
  return others.length < chosen.length ? others : [...others, id].slice(-most)
}

export const pondTabs = { 0: '待付款', 3: '已完成', 10: '退款' }

export const pondState = ({ status }: Pick<LineOrderRecord, 'status'>) =>
  ['待付款', '使用中', '', '已到期', '已关闭'][toNumber(status)] ?? ''

/** Whether the buyer has asked for an invoice, which the pond writes once it is paid. */
export const hasInvoice = (order: PondOrder) => isAt(order, 1, 2, 3) && isSet(order.invoice)

/** What can be done with an order, beside looking at it and at its invoice. */
export function pondDeeds(order: PondOrder): Deeds {
  const { id, totalprice = '' } = order
  const change = `/pagesB/fishpond/savebasan?orderid=${id}&price=${totalprice}`
  return [
    isAt(order, 0) && 'close',
    isAt(order, 0) && 'pay',
    isAt(order, 1) && { text: '更换位置', link: change },
    isAt(order, 1, 2) && isRefundable(order) && 'refund',
    isAt(order, 2) && isShipped(order) && 'track',
    isAt(order, 2) && 'receive',
    isAt(order, 3, 4) && 'remove',
  ]
}
