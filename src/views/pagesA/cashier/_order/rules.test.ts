/*
 * Checks which buttons a cashier's order offers in the list, written as one string in their order.
 */
import { expect, it } from 'vitest'
import { named } from '@/components/orders/line-orders/named-for-test'
import { deedsOf } from './rules'
import type { DeskOrder } from '@/records/order'

// Status and flags come as text or as numbers. The second order has a code but isn't picked up,
// and the third is refunded, so neither shows it.
it.each<[Partial<DeskOrder>, string]>([
  [{ status: '1', freight_type: '1', hexiao_qr: '/qr/1', invoice: '1' }, 'invoice 详情 code'],
  [{ status: 1, freight_type: 0, hexiao_qr: '/qr/1', invoice: '0', refundCount: '0' }, '详情'],
  [{ status: 10, freight_type: 1, hexiao_qr: '/qr/1', invoice: 1, refundCount: 1 }, '详情 查看退款'],
  [{ status: 3, bid: '2', iscommentdp: '0' }, '详情 remove 评价店铺'],
  [{ status: 3, bid: 2, iscommentdp: 1 }, '详情 remove'],
  [{ status: 4, bid: 0, iscommentdp: 0 }, '详情 remove'],
])('of %j', (its, buttons) => {
  const order = { id: 7, bid: 0, ordernum: '1', status: 1, totalprice: 9, ...its }
  expect(named(deedsOf(order, 'list'))).toBe(buttons)
})
