/*
 * Tells how a cashier's order stands and which buttons it gets. A button whose conditions fail
 * leaves a falsy entry, and the order of the list is the order of the buttons.
 */
import { isSet, same, toNumber } from '@/app'
import { isPickup, type Deeds, type View } from '@/components/orders/line-orders/deeds'
import { isAt } from '@/components/orders/order-state'
import type { DeskOrder } from '@/records/order'

export function stateOf({ status }: Pick<DeskOrder, 'status'>): string {
  // Just these two codes have a word: '10' gives 已退款, and 3 gives "".
  return { 1: '已完成', 10: '已退款' }[toNumber(status)] ?? ''
}

export function deedsOf(order: DeskOrder, view: View): Deeds {
  const { id, bid, invoice, hexiao_qr, refundCount, iscommentdp } = order
  const isReviewed = !same(iscommentdp, 0)
  return [
    isAt(order, 'paid', 'underway', 'done') && isSet(invoice) && 'invoice',
    view === 'list' && { text: '详情', link: `orderdetail?id=${id}` },
    isAt(order, 'paid', 'underway') && isPickup(order) && !!hexiao_qr && 'code',
    isSet(refundCount) && { text: '查看退款', link: `/pagesExt/order/refundlist?orderid=${id}` },
    isAt(order, 'done', 'closed') && 'remove',
    toNumber(bid) > 0 &&
      isAt(order, 'done') &&
      !isReviewed && { text: '评价店铺', link: `/pagesExt/order/commentdp?orderid=${id}`, primary: true },
  ]
}
