import { expect, it } from 'vitest'
import { deliveryState, type Delivery } from './delivery'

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
