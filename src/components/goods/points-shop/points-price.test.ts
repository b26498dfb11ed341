/*
 * Pins how prices and paid amounts are worded, above all which zero amounts vanish and which stay.
 */
import { expect, it } from 'vitest'
import { paidWords, priceWords } from './points-price'

it.each([
  [390, '0.00', '390积分'],
  ['390', 9.9, '390积分+9.90元'],
  [0, '9.90', '9.90元'],
  ['', 0, ''],
])('%j points and %j yuan cost "%s"', (score_price, money_price, words) => {
  expect(priceWords({ score_price, money_price })).toBe(words)
})

it('a whole price tells its points even when there are none', () => {
  expect(priceWords({ score_price: 0, money_price: 9.9 }, true)).toBe('0积分+9.90元')
})

// Points drop out only when there is money to tell, so two empty amounts still give "0积分".
it.each([
  ['9.90', 780, '￥9.90 + 780积分'],
  ['0.00', '780', '780积分'],
  [8, 0, '￥8.00'],
  ['', '', '0积分'],
])('%j yuan and %j points are paid as "%s"', (money, points, words) => {
  expect(paidWords(money, points)).toBe(words)
})
