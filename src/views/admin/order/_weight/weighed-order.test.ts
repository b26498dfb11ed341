/*
 * Checks a line's cost in cents: the server's total while price and weight stand as they came,
 * otherwise price times weight.
 */
import { expect, it } from 'vitest'
import { lineTotal, type WeighedLine } from './weighed-order'

/**
 * 12.80 times 3 is 38.40, so a result of 3800 can only come from the server's total.
 */
const line = { real_sell_price: '12.80', real_total_weight: 3, real_totalprice: '38.00' } as WeighedLine

it('costs what was ordered until a weight is entered', () => {
  const unpicked = { ...line, real_total_weight: 0 }
  const totalWith = (real_total_weight: string) =>
    lineTotal(unpicked, { real_sell_price: '12.80', real_total_weight })
  expect([totalWith(''), totalWith('0')]).toEqual([3800, 0])
})

it.each([
  // The server has rounded it.
  ['12.8', '3.0', 3800],
  ['12.80', '2.55', 3264],
  ['12.80', '', 0],
])('%s a jin, %s jin: %i', (real_sell_price, real_total_weight, total) =>
  expect(lineTotal(line, { real_sell_price, real_total_weight })).toBe(total),
)
