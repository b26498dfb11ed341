import { isOn, isSet, same } from '@/app'
import { isRefundable, isShipped, type Deeds } from '@/components/orders/line-orders/deeds'
import { customerWords, isAt, tabsOf, wordAt } from '@/components/orders/order-state'
import type { LineOrderRecord } from '@/records/line-order'
import type { PondOrder, PondPlace } from '@/records/pond'

/** The places that are still free of those chosen. */
export const freeOf = (places: PondPlace[], chosen: PondPlace['id'][]) =>
  places.filter(({ id, isused }) => !isOn(isused) && chosen.some((one) => same(one, id)))

/** A tap takes a place or leaves it. Who has them all, gives up the one chosen first. */
export function tapPlace(chosen: PondPlace['id'][], id: PondPlace['id'], most = Infinity): PondPlace['id'][] {
  const others = chosen.filter((one) => !same(one, id))
  return others.length < chosen.length ? others : [...others, id].slice(-most)
}

export const pondTabs = { ...tabsOf(customerWords, 'unpaid', 'done'), 10: '退款' }

export const pondState = (order: Pick<LineOrderRecord, 'status'>) =>
  wordAt(order, { ...customerWords, paid: '使用中', underway: '', done: '已到期' })

/** Whether the buyer has asked for an invoice, which the pond writes once it is paid. */
export const hasInvoice = (order: PondOrder) =>
  isAt(order, 'paid', 'underway', 'done') && isSet(order.invoice)

/** What can be done with an order, beside looking at it and at its invoice. */
export function pondDeeds(order: PondOrder): Deeds {
  const { id, totalprice = '' } = order
  const change = `/pagesB/fishpond/savebasan?orderid=${id}&price=${totalprice}`
  return [
    isAt(order, 'unpaid') && 'close',
    isAt(order, 'unpaid') && 'pay',
    isAt(order, 'paid') && { text: '更换位置', link: change },
    isAt(order, 'paid', 'underway') && isRefundable(order) && 'refund',
    isAt(order, 'underway') && isShipped(order) && 'track',
    isAt(order, 'underway') && 'receive',
    isAt(order, 'done', 'closed') && 'remove',
  ]
}
