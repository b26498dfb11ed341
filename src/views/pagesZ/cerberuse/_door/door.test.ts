import { expect, it } from 'vitest'
import { doorDeeds, doorPrice, doorState, type DoorOrder } from './door'

it.each<[state: string, its: Partial<DoorOrder>, deeds: string[]]>([
  ['待付款', { status: 0 }, ['close', 'pay']],
  ['已付款', { status: '1', refund_status: '0' }, ['refund']],
  ['已付款', { status: 1, refund_status: 3 }, ['refund']],
  ['已付款', { status: 1, totalprice: '0.00' }, ['closePaid']],
  ['退款审核中', { status: 1, refund_status: 1 }, []],
  ['进行中', { status: 2 }, []],
  ['已完成', { status: 3 }, ['remove']],
  ['已关闭', { status: 4 }, ['remove']],
])('%s: %o', (state, its, deeds) => {
  const order = { id: 1, bid: 0, ordernum: '', status: 0, totalprice: '24.00', ...its }
  expect(doorState(order)).toBe(state)
  expect(doorDeeds(order).filter(Boolean)).toEqual(deeds)
})

it('counts hours, less a coupon', () => {
  const total = (type: number, its: object) =>
    doorPrice({ price: '12.50' }, 4, { id: 1, name: '', type, ...its }).total
  expect(total(1, { money: '5' })).toBe(4500)
  expect(total(1, { money: '80' })).toBe(0)
  expect(total(10, { discount: 85 })).toBe(4250)
})
