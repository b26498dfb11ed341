/*
 * Checks how the limits, the price and the name of a dish follow from its add-ons.
 */
import { expect, it } from 'vitest'
import { limitsOf, priceOf, titlesOf, type Counted } from './add-ons'

const pearls: Counted = { id: 1, title: '珍珠', limit_num: 3, price: '1.50', num: 2 }
const beans: Counted = { id: 2, title: '红豆', limit_num: 1, price: 3, num: 1 }
const egg = { jltitle: '加蛋', price: '2.00' }

// With a total of 3, two pearls and one bean leave 3 - 3 + 2 = 2 for pearls, below their own 3;
// with 9 it is 8, so their own limit is nearer.
it.each([
  ['its own limit', beans, 0, { num: 1, told: '限购1份' }],
  ['the limit of all together', pearls, 3, { num: 2, told: '最多加3份' }],
  ['the nearer of both', pearls, 9, { num: 3, told: '限购3份' }],
  ['neither', { ...pearls, limit_num: 0 }, 0, undefined],
])('an add-on ends at %s', (_, addOn, total, most) => {
  expect(limitsOf(addOn, [pearls, beans], total).most).toEqual(most)
})

it('a dish costs and is called after ticked and counted add-ons alike', () => {
  // 2.00 for the egg, 2 × 1.50 for pearls and 3 for beans.
  expect(priceOf([egg], [pearls, beans])).toBe(8)
  expect(titlesOf([egg], [pearls, { ...beans, num: 0 }])).toBe(',加蛋,珍珠×2')
  expect(priceOf([]) + '-' + titlesOf([])).toBe('0-')
})
