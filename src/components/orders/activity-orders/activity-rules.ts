import { filled, isOn, isSet, same, toNumber, yuan } from '@/app'
import { linkOf, type ActivityLine } from '@/components/goods/selling-lines/lines'
import { isPickup, isRefundable, isShipped, type Deeds } from '@/components/orders/line-orders/deeds'
import { isAt, payWays, type OrderState } from '@/components/orders/order-state'
import type { Fact } from '@/components/orders/order-parts/fact'
import { orderAmounts } from '@/components/orders/line-orders/order-amounts'
import { timesOf } from '@/components/orders/line-orders/order-states'
import { productLine } from '@/components/orders/line-orders/product-line'
import type { OrderLineRecord } from '@/records/order'
import type { LineOrderAnswer, LineOrderDetail, LineOrderRecord } from '@/records/line-order'

/** How the orders of an activity differ. What a row doesn't name, its orders don't have. */
interface ActivityRules {
  /** States in which an order can be deleted. */
  removable: OrderState[]
  /** Orders that are paid on delivery are neither refunded nor confirmed in the app. */
  cashOnDelivery?: boolean
  invoices?: boolean
  /** Orders belong to a team. */
  teams?: boolean
  reviews?: boolean
  /** A part comes back when the price falls later. */
  prepaid?: boolean
  /** An unpaid order tells how long it waits. */
  countdown?: boolean
  /** An order tells how it was paid, its fees, why it is refunded, and how long its service runs. */
  detailed?: boolean
}

const team: ActivityRules = {
  removable: ['closed'],
  teams: true,
  reviews: true,
  countdown: true,
  detailed: true,
}

export const activityRules: Record<ActivityLine, ActivityRules> = {
  collage: team,
  luckycollage: team,
  kanjia: { removable: ['done', 'closed'], cashOnDelivery: true, countdown: true, detailed: true },
  seckill: { removable: ['closed'], invoices: true, reviews: true },
  tuangou: { removable: ['closed'], invoices: true, reviews: true, prepaid: true },
}

/** Beside what every order page gets: activities say under their own name whether orders are reviewed. */
export type ActivityAnswer = LineOrderAnswer<LineOrderDetail> & {
  [line in ActivityLine as `${line}set`]?: { comment?: number | string }
}

/** What stays with the shop, and so may be refunded. */
export function paidOf(line: ActivityLine, { real_price, totalprice }: LineOrderRecord) {
  return activityRules[line].prepaid ? (real_price ?? totalprice) : totalprice
}

const isPaidLater = (line: ActivityLine, { paytypeid }: LineOrderRecord) =>
  !!activityRules[line].cashOnDelivery && same(paytypeid, payWays.cash)

const teamOf = (line: ActivityLine, { teamid }: LineOrderRecord) =>
  activityRules[line].teams &&
  toNumber(teamid) > 0 && { text: '查看拼团', link: linkOf(line, 'team', { teamid: teamid! }) }

/** The buttons of an order in its list. */
export function listDeeds(line: ActivityLine, order: LineOrderRecord): Deeds {
  const { invoices, removable } = activityRules[line]
  const isLater = isPaidLater(line, order)
  return [
    invoices && isAt(order, 'paid', 'underway', 'done') && isSet(order.invoice) && 'invoice',
    'detail',
    teamOf(line, order),
    isAt(order, 'unpaid') && 'close',
    isAt(order, 'unpaid') && 'pay',
    isAt(order, 'paid', 'underway') &&
      (isLater ? { text: order.paytype ?? '' } : isRefundable(order) && 'refund'),
    isAt(order, 'underway') && isShipped(order) && 'track',
    isAt(order, 'underway') && !isLater && 'receive',
    isAt(order, ...removable) && 'remove',
  ]
}

/** The buttons on the order's own page. */
export function detailDeeds(line: ActivityLine, order: LineOrderRecord, { invoice }: ActivityAnswer): Deeds {
  const { invoices, removable } = activityRules[line]
  const isLater = isPaidLater(line, order)
  const refund = !isLater && isRefundable(order) && 'refund'
  return [
    invoices && isAt(order, 'paid', 'underway', 'done') && isSet(invoice) && 'invoice',
    teamOf(line, order),
    isAt(order, 'unpaid') && 'close',
    isAt(order, 'unpaid') && 'pay',
    isAt(order, 'paid') && refund,
    isAt(order, 'underway', 'done') && isShipped(order) && 'track',
    isAt(order, 'underway') && refund,
    isAt(order, 'underway') && !isLater && 'receive',
    isAt(order, 'paid', 'underway') && isPickup(order) && 'code',
    isAt(order, ...removable) && 'remove',
  ]
}

/** A completed order can be reviewed while the activity allows it; a review can always be read. */
export function reviewDeed(line: ActivityLine, order: LineOrderRecord, answer: ActivityAnswer): Deeds {
  if (!activityRules[line].reviews || !isAt(order, 'done')) return []
  if (isOn(order.iscomment)) return ['reviewed']
  const set = answer[`${line}set`]
  return [(set ? isOn(set.comment) : !!activityRules[line].teams) && 'review']
}

/** The product of an order as a line: a bargain stands beside the usual price. */
export function goodsOf(line: ActivityLine, order: LineOrderRecord): Partial<OrderLineRecord> {
  const goods = productLine(order)
  const { ggname, sell_price, product_price, usd_productprice, usd_sellprice } = order
  if (line === 'kanjia') {
    return { ...goods, ggname: filled`原价：￥${yuan(sell_price)}`, sell_price: product_price, num: 1 }
  }
  return activityRules[line].prepaid
    ? { ...goods, usd_sellprice: usd_productprice }
    : { ...goods, ggname, usd_sellprice }
}

/** What the order costs, line by line as the server says it. */
export const amountsOf = (line: ActivityLine, order: LineOrderDetail, answer: ActivityAnswer): Fact[] =>
  orderAmounts(order, answer, activityRules[line])

/** When and how it was made, paid and sent. Who pays on delivery hasn't paid when the order is placed. */
export function factsOf(line: ActivityLine, order: LineOrderDetail): Fact[] {
  const [made, paid, ...later] = timesOf(order)
  if (!activityRules[line].detailed) return [made, paid, ...later]
  const way: Fact = ['支付方式', toNumber(order.status) > 0 && order.paytime && order.paytype]
  return [made, ...(same(order.paytypeid, payWays.cash) ? [] : [paid]), way, ...later]
}
