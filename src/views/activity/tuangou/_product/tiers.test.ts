/*
 * Checks which price tier holds after a number of sales and how many pieces the next one lacks.
 */
import { expect, it } from 'vitest'
import { tierAfter } from './tiers'

const tiers = [
  { num: '10', price: 9 },
  { num: 50, price: '8' },
  { num: 200, price: 7 },
]

// A tier holds from its exact number on: 10 reaches tier 0 and lacks 50 - 10 = 40. After the last
// tier nothing is missing.
it.each([
  [undefined, -1, 10],
  ['9', -1, 1],
  [10, 0, 40],
  ['100', 1, 100],
  [200, 2, 0],
])('after %s pieces tier %i holds and the next waits for %i', (sales, reached, missing) => {
  expect(tierAfter(tiers, sales)).toEqual({ reached, missing })
})
