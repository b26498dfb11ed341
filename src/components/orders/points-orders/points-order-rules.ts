/*
 * Decides what an order from the points shop offers and how its gifts and costs are told. The list
 * and the order's page have separate rules for their buttons, but both ask the operator's setting
 * and the order itself before they offer a refund. Gifts come either as a list or in the order's
 * own fields; `giftsOf` brings both to one shape, on which the count in `counted` rests.
 */
import { isSet, same, toList, toNumber, yuan } from '@/app'
import { paidWords } from '@/components/goods/points-shop/points-price'
import { isPickup, isRefundable, isShipped, type Deeds } from '@/components/orders/line-orders/deeds'
import { factWords, isAt, wordAt } from '@/components/orders/order-state'
import { parcelTabs, refundStatus } from '@/components/orders/line-orders/order-states'
import { piecesIn } from '@/components/orders/line-orders/product-line'
import type { Fact } from '@/components/orders/order-parts/fact'
import type { LineOrderAnswer, LineOrderDetail, LineOrderRecord } from '@/records/line-order'
import type { PointsPrice } from '@/records/points-good'
import type { Loose } from '@/records/loose'

/**
 * One gift in the shape that `giftsOf` gives for both sources; its price may be in points, in
 * money or in both.
 */
interface Gift extends PointsPrice {
  id?: Loose
  proid?: Loose
  name: string
  pic: string
  ggname?: string
  num: Loose
}

interface GiftFields extends PointsPrice {
  prolist?: Gift[]
  /** What its gifts cost in money, and the whole order in points. */
  totalmoney?: Loose
  totalscore?: Loose
}

export type PointsOrder = LineOrderRecord & GiftFields
export type PointsOrderDetail = LineOrderDetail & GiftFields

/**
 * Here the gifts and the refund setting stand beside the order. `giftsOf` takes such a list as its
 * second argument and reads the order's own only when that is undefined.
 */
export interface PointsOrderAnswer extends LineOrderAnswer<PointsOrderDetail> {
  prolist?: Gift[]
  scoreshopset?: { show_refund?: Loose }
}

/** The operator may take no gifts back. */
const takesBack = (set?: { show_refund?: Loose }) => !same(set?.show_refund, 0)

/** The tabs of the list, without refunds where there are none. */
export const pointsTabs = (answer: { show_refund?: Loose }) => ({
  ...parcelTabs,
  ...(takesBack(answer) && { 10: '退款' }),
})

export function listDeeds(order: PointsOrder, answer: { show_refund?: Loose }): Deeds {
  // A refund needs all three: an order that is paid or underway, an operator who takes gifts back,
  // and an order that is still refundable.
  const isOpen = isAt(order, 'paid', 'underway')
  return [
    'detail',
    isAt(order, 'unpaid') && 'close',
    isAt(order, 'unpaid') && 'pay',
    isOpen && takesBack(answer) && isRefundable(order) && 'refund',
    isAt(order, 'underway') && isShipped(order) && 'track',
    isAt(order, 'underway') && 'receive',
    isAt(order, 'done', 'closed') && 'remove',
  ]
}

/**
 * Unlike the list, the page still tracks a finished order and shows the code of one that is
 * fetched, from payment until it is done. Without `scoreshopset` refunds count as allowed.
 */
export function detailDeeds(order: PointsOrderDetail, { scoreshopset }: PointsOrderAnswer): Deeds {
  const isOpen = isAt(order, 'paid', 'underway')
  return [
    isAt(order, 'unpaid') && 'close',
    isAt(order, 'unpaid') && 'pay',
    isAt(order, 'underway', 'done') && isShipped(order) && 'track',
    isOpen && takesBack(scoreshopset) && isRefundable(order) && 'refund',
    isOpen && isPickup(order) && 'code',
    isAt(order, 'underway') && 'receive',
    isAt(order, 'done', 'closed') && 'remove',
  ]
}

/** The gifts of an order; one that holds a single gift may name it by its own fields. */
export function giftsOf(
  { proid, propic = '', proname = '', ggname, num = 1, ...order }: PointsOrder,
  prolist = order.prolist,
): Gift[] {
  const gifts = toList(prolist)
  // The order's other fields, its `id` and prices among them, go along with the single gift. The
  // named ones come after the spread, so they win.
  return gifts.length ? gifts : [{ ...order, proid, name: proname, pic: propic, ggname, num }]
}

/** With the number of its gifts, which lists tell. */
export const counted = (order: PointsOrder) => ({
  ...order,
  num: order.num ?? piecesIn({ prolist: giftsOf(order) }),
})

/** What the order costs, line by line. */
export function amountsOf(order: PointsOrderDetail): Fact[] {
  const { totalscore, totalmoney, totalprice, refund_status } = order
  const isFetched = isPickup(order)
  // The third entry tells whether a row may show; left out, it means yes. The freight needs it
  // because its text is filled even at 0, so the value alone couldn't hide the row.
  const rows: [label: string, value: unknown, shown?: boolean][] = [
    ['商品金额', paidWords(totalmoney, totalscore)],
    [isFetched ? '服务费' : '运费', `+￥${yuan(order.freight_price)}`, toNumber(order.freight_price) > 0],
    ['配送方式', order.freight_text],
    [`${isFetched ? '提货' : '配送'}时间`, order.freight_time],
    ['实付款', paidWords(totalprice, totalscore)],
    ['订单状态', wordAt(order, factWords)],
    ['退款状态', refundStatus(order)],
    ['退款原因', order.refund_reason, toNumber(refund_status) > 0],
    ['审核备注', order.refund_checkremark],
  ]
  // The third entry has done its work after the filter and is cut off, since a `Fact` keeps its
  // look in that place.
  return rows
    .filter(([, value, shown = true]) => shown && isSet(value))
    .map(([label, value]) => [label, value])
}
