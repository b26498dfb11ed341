/*
 * Checks the words for a delivery's progress and the distances shown beside them. Both depend on
 * the express type, the line and the rider's `psid`, so the second table runs one job through
 * combinations of these.
 */
import { expect, it } from 'vitest'
import type { LineName } from '@/components/goods/selling-lines/lines'
import { deliveryState, distancesOf, type Delivery } from './delivery'

// With no line given, `shop` applies, which lets `psid` -2 choose the rider's words. A
// `leftminute` of -8 reads as 8 minutes late only because `yujitime` is above 0.
it.each([
  [{ order_status: 201 }, 'express_wx', '骑手到店'],
  [{ order_status: 999 }, 'express_wx', '配送中'],
  [{ psid: -2, status: '3' }, '', '配送中'],
  [{ psid: '-2', status: 7 }, '', ''],
  [{ psid: 5, status: 4, leftminute: 9 }, '', '已送达'],
  [{ psid: 5, status: 3, leftminute: '12' }, '', '12分钟内 送达'],
  [{ psid: 5, status: 3, leftminute: -8, yujitime: 1700000000 }, '', '已超时8分钟'],
  [{ psid: 5, status: 1 }, '', '配送中'],
])('%j of %s: %s', (psorder, type, text) => {
  expect(deliveryState({ psorder } as Delivery, type)).toBe(text)
})

it.each<[LineName, string, object, string]>([
  ['restaurant_shop', 'express_wx', {}, '12分钟内 送达: 1km 2km'],
  ['restaurant_takeaway', 'express_wx', {}, '取货成功: '],
  ['restaurant_takeaway', 'express_wx', { latitude: '30.2' }, '取货成功: 1km 2km'],
  ['restaurant_takeaway', '', {}, '12分钟内 送达: 1km'],
  ['restaurant_takeaway', '', { psid: 5 }, '12分钟内 送达: 1km 2km'],
])('a delivery of %s by "%s" with %j tells %s', (line, type, its, told) => {
  const distances = { juli: 1, juli_unit: 'km', juli2: '2', juli2_unit: 'km' }
  // `its` goes into the job and into `psuser`, so one object can set either `psid` or the rider's
  // latitude.
  const psorder = { psid: 0, status: 3, leftminute: 12, order_status: 202, ...distances, ...its }
  const delivery = { psorder, psuser: its } as unknown as Delivery
  const shown = distancesOf(delivery, type, line).join(' ')
  expect(`${deliveryState(delivery, type, line)}: ${shown}`).toBe(told)
})
