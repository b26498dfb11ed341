/*
 * Checks the cents of four hours at 12.50, which are 5000, under three coupons.
 */
import { expect, it } from 'vitest'
import { doorPrice } from './door'

it('counts hours, less a coupon', () => {
  const total = (type: number, its: object) =>
    doorPrice({ price: '12.50' }, 4, { id: 1, name: '', type, ...its }).total
  expect(total(1, { money: '5' })).toBe(4500)
  // 80 is more than the goods, so the reduction stops there.
  expect(total(1, { money: '80' })).toBe(0)
  expect(total(10, { discount: 85 })).toBe(4250)
})
