/*
 * Checks the state and buttons of fishpond orders, and how a tap changes the chosen places.
 */
import { expect, it } from 'vitest'
import { named } from '@/components/orders/line-orders/named-for-test'
import { hasInvoice, pondDeeds, pondState, tapPlace } from './pond'
import type { PondOrder } from '@/records/pond'

it.each<[state: string, its: Partial<PondOrder>, deeds: string]>([
  ['待付款', { status: 0 }, 'close pay'],
  ['使用中', { status: '1', refund_status: '0' }, '更换位置 refund'],
  ['使用中', { status: 1, refund_status: 1 }, '更换位置'],
  ['使用中', { status: 1, refund_status: 3, invoice: 1 }, 'invoice 更换位置 refund'],
  ['', { status: 2, refund_status: 2, freight_type: '0' }, 'track receive'],
  ['', { status: 2, freight_type: 4 }, 'refund receive'],
  ['已到期', { status: '3', invoice: 1 }, 'invoice remove'],
  ['已关闭', { status: 4, invoice: 1 }, 'remove'],
])('"%s", with %j, offers "%s"', (state, its, deeds) => {
  const order = { id: 1, bid: 0, ordernum: '', status: 0, totalprice: '80.00', ...its }
  // pondDeeds leaves the invoice out, so it is put in front here. A closed order shows none, even
  // with an invoice asked for.
  expect(named([hasInvoice(order) && 'invoice', ...pondDeeds(order)])).toBe(deeds)
  expect(pondState(order)).toBe(state)
})

// Ids match as text or number, so '3' takes 3 away. With at most 2, [1, 2] and a tap on 3 make [1,
// 2, 3], of which the last two stay.
it.each([
  [[], 3, undefined, [3]],
  [[1, 3], '3', undefined, [1]],
  [[1, 2], 3, 2, [2, 3]],
  [[1], 3, 1, [3]],
])('of places %j, a tap on %s with at most %s leaves %j', (chosen, id, most, left) =>
  expect(tapPlace(chosen, id, most)).toEqual(left),
)
