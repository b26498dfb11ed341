import { toNumber } from '@/app'
import type { Deeds } from '@/components/orders/line-orders/deeds'
import { customerWords, isAt, tabsOf, wordAt } from '@/components/orders/order-state'
import type { LineOrderDetail } from '@/records/line-order'
import type { Loose } from '@/records/loose'

/** Gifts are sold as bags of several things, or as packs that are one thing. */
export type GiftBagLine = 'giftbag' | 'giftpack'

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

export interface GiftBagOrder extends LineOrderDetail {
  gbid?: Loose
  prolist?: BagItem[] | ''
  totalnum?: Loose
}

const words = { ...customerWords, paid: '待核销', underway: '待核销', done: '已核销' }

export const giftTabs = tabsOf(words, 'unpaid', 'paid', 'done')

export const giftState = (order: Pick<GiftBagOrder, 'status'>) => wordAt(order, words)

export function giftDeeds(order: GiftBagOrder): Deeds {
  return [
    isAt(order, 'unpaid') && 'close',
    isAt(order, 'unpaid') && 'pay',
    isAt(order, 'paid', 'underway') && !!order.hexiao_qr && 'code',
    isAt(order, 'closed') && 'remove',
  ]
}

/** Whether a thing has a code of its own now, or has been handed over with it. */
export function markOf(order: GiftBagOrder, { hexiao_code }: BagItem): 'code' | 'used' | undefined {
  if (isAt(order, 'paid', 'underway')) return hexiao_code ? 'code' : undefined
  return isAt(order, 'done') && !hexiao_code ? 'used' : undefined
}

export const leftOf = ({ num, hexiao_num }: BagItem) => toNumber(num) - toNumber(hexiao_num)
