import { same, toNumber } from '@/app'
import { isAt, type Deeds } from '@/components/orders/line-orders/deeds'
import type { LineOrderDetail } from '@/records/line-order'
import type { Loose } from '@/records/loose'

/** Gifts are sold as bags of several things, or as packs that are one thing. */
export type GiftLine = 'giftbag' | 'giftpack'

/** One thing in a bag. */
export interface BagItem {
  id: Loose
  proid: Loose
  bid: Loose
  pic: string
  name: string
  sell_price: Loose
  num: Loose
  hexiao_code?: string
  /** How many of them have been handed over. */
  hexiao_num?: Loose
}

export interface GiftOrder extends LineOrderDetail {
  gbid?: Loose
  prolist?: BagItem[] | ''
  totalnum?: Loose
}

export const giftTabs = { 0: '待付款', 1: '待核销', 3: '已核销' }

export function giftState({ status }: Pick<GiftOrder, 'status'>): string {
  return { 0: '待付款', 1: '待核销', 2: '待核销', 3: '已核销', 4: '已关闭' }[toNumber(status)] ?? ''
}

export function giftDeeds(order: GiftOrder): Deeds {
  return [
    isAt(order, 0) && 'close',
    isAt(order, 0) && 'pay',
    isAt(order, 1, 2) && !!order.hexiao_qr && 'code',
    isAt(order, 4) && 'remove',
  ]
}

/** Whether a thing has a code of its own now, or has been handed over with it. */
export function markOf(order: GiftOrder, { hexiao_code }: BagItem): 'code' | 'used' | undefined {
  if (isAt(order, 1, 2)) return hexiao_code ? 'code' : undefined
  return same(order.status, 3) && !hexiao_code ? 'used' : undefined
}

export const leftOf = ({ num, hexiao_num }: BagItem) => toNumber(num) - toNumber(hexiao_num)
