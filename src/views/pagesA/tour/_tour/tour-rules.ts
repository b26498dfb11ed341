import { cents, same, toNumber } from '@/app'
import type { LinePrices } from '@/components/checkout/line-checkout/line-checkout.vue'
import { optionOf, type LineChoice } from '@/components/checkout/line-checkout/line-choice'
import { isAt, isRefundable, type Deeds } from '@/components/orders/line-orders/deeds'
import type { LineCheckoutAnswer } from '@/records/line-checkout'
import type { LineOrderRecord } from '@/records/line-order'
import type { Loose } from '@/records/loose'

export interface TourCheckout extends LineCheckoutAnswer {
  product: LineCheckoutAnswer['product'] & { sell_price?: Loose }
  product_price: Loose
  /** Set: no code makes it cheaper. */
  tour_auth?: Loose | boolean
  showemail?: Loose | boolean
}

/** What the tour comes to, less what a code takes off. */
export function tourPrices(answer: TourCheckout, choice: LineChoice, reduction: Loose = ''): LinePrices {
  const goods = cents(answer.product_price)
  const freight = cents(optionOf(answer, choice)?.freight_price)
  return { goods, freight, total: Math.max(0, goods - cents(reduction)) + freight }
}

export const tourTabs = { 0: '待付款', 1: '待参加', 3: '已完成', 10: '退款' }

export function tourState(order: Pick<LineOrderRecord, 'status' | 'refund_status'>): string {
  if (isAt(order, 1) && same(order.refund_status, 1)) return '退款审核中'
  return { 0: '待付款', 1: '待参加', 2: '进行中', 3: '已完成', 4: '已关闭' }[toNumber(order.status)] ?? ''
}

export function tourDeeds(order: LineOrderRecord): Deeds {
  const isFree = same(order.totalprice, 0)
  return [
    isAt(order, 0) && 'close',
    isAt(order, 0) && 'pay',
    isAt(order, 1) && !isFree && isRefundable(order) && 'refund',
    isAt(order, 1, 2) && !!order.hexiao_qr && 'code',
    isAt(order, 3, 4) && 'remove',
  ]
}
