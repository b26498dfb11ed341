import { isOn, same } from '@/app'
import { isPickup, isRefundable, isShipped, type Deeds } from '@/components/orders/line-orders/deeds'
import { isAt } from '@/components/orders/order-state'
import { nextWords } from '@/components/orders/line-orders/order-states'
import type { OrderLineRecord } from '@/records/order'
import type { PackageItem, PackageOrder } from '@/records/package-order'

/** The pupil gets it at school. */
const isHandedOut = ({ product_thali_deliver_type }: PackageOrder) => same(product_thali_deliver_type, 0)

/** Set meals come without the way in which they were bought: a code is there for all that are fetched. */
const hasCode = (order: PackageOrder) => isOn(order.buytype ?? 1) && isPickup(order)

/** The buttons on the page of an order. */
export function packageDeeds(order: PackageOrder): Deeds {
  return [
    isAt(order, 'unpaid') && 'close',
    isAt(order, 'unpaid') && 'pay',
    isAt(order, 'underway') && isShipped(order) && !isHandedOut(order) && !!order.express_no && 'track',
    isAt(order, 'paid', 'underway') && isRefundable(order) && 'refund',
    isAt(order, 'underway') && 'receive',
    isAt(order, 'paid', 'underway') && hasCode(order) && 'code',
    isAt(order, 'closed') && 'remove',
  ]
}

export const listDeeds = (order: PackageOrder): Deeds => ['detail', ...packageDeeds(order)]

/** What happens next with it. */
export const nextStep = (order: PackageOrder) =>
  isAt(order, 'underway') && isHandedOut(order) ? '发货信息：到校领取' : nextWords(order)

/** One of its goods as orders draw them. */
export const itemLine = (item: PackageItem): Partial<OrderLineRecord> => ({
  ...item,
  proid: item.gg_proid,
  name: item.name || item.gg_proname,
})
