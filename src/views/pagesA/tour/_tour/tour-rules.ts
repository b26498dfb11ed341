/*
 * Works out the price of a tour at the checkout, and the words, tabs and buttons of tour orders
 * afterwards. The tabs and the state draw on the same table of words, so a change there shows in
 * both. Prices are counted in cents.
 */
import { cents, same } from '@/app'
import type { LinePrices } from '@/components/checkout/line-checkout/line-checkout.vue'
import { optionOf, type LineChoice } from '@/components/checkout/line-checkout/line-choice'
import { isRefundable, type Deeds } from '@/components/orders/line-orders/deeds'
import { customerWords, isAt, tabsOf, wordAt } from '@/components/orders/order-state'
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
  // The code lowers the goods alone, down to 0 at most, and the freight is added after that. Goods
  // of 9800 less 20000 give 0, and with 500 of freight the total is 500.
  return { goods, freight, total: Math.max(0, goods - cents(reduction)) + freight }
}

const words = { ...customerWords, paid: '待参加', underway: '进行中' }

export const tourTabs = { ...tabsOf(words, 'unpaid', 'paid', 'done'), 10: '退款' }

export function tourState(order: Pick<LineOrderRecord, 'status' | 'refund_status'>): string {
  // This has to come before the table: the order is still at paid while its refund is looked at,
  // and would read 待参加.
  if (isAt(order, 'paid') && same(order.refund_status, 1)) return '退款审核中'
  return wordAt(order, words)
}

export function tourDeeds(order: LineOrderRecord): Deeds {
  // A total sent as '0.00' is free too, and there is nothing to give back.
  const isFree = same(order.totalprice, 0)
  return [
    isAt(order, 'unpaid') && 'close',
    isAt(order, 'unpaid') && 'pay',
    isAt(order, 'paid') && !isFree && isRefundable(order) && 'refund',
    isAt(order, 'paid', 'underway') && !!order.hexiao_qr && 'code',
    isAt(order, 'done', 'closed') && 'remove',
  ]
}
