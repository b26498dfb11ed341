import { isOn, same } from '@/app/values'
import { isAt, isPickup, isRefundable, isShipped, type Deeds } from '@/components/orders/line-orders/deeds'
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
    isAt(order, 0) && 'close',
    isAt(order, 0) && 'pay',
    isAt(order, 2) && isShipped(order) && !isHandedOut(order) && !!order.express_no && 'track',
    isAt(order, 1, 2) && isRefundable(order) && 'refund',
    isAt(order, 2) && 'receive',
    isAt(order, 1, 2) && hasCode(order) && 'code',
    isAt(order, 4) && 'remove',
  ]
}

export const listDeeds = (order: PackageOrder): Deeds => ['detail', ...packageDeeds(order)]

/** What happens next with it. */
export const nextStep = (order: PackageOrder) =>
  isAt(order, 2) && isHandedOut(order) ? '发货信息：到校领取' : nextWords(order)

/** One of its goods as orders draw them. */
export const itemLine = (item: PackageItem): Partial<OrderLineRecord> => ({
  ...item,
  proid: item.gg_proid,
  name: item.name || item.gg_proname,
})
