/*
 * Checks where placeCards puts cards, given their heights, a column count and a gap.
 */
import { expect, it } from 'vitest'
import { placeCards } from './waterfall'

it('puts each card into the shortest column', () => {
  expect(placeCards([100, 50, 80], 2, 8)).toEqual({
    places: [
      { column: 0, top: 0 },
      { column: 1, top: 0 },
      { column: 1, top: 58 },
    ],
    height: 138,
  })
})

it('continues below the cards that stand, which keep their column when one grows', () => {
  const { places } = placeCards([100, 50], 2, 8)
  // The third card goes below the one now 40 high: 40 + 8 = 48, and 48 + 30 = 78.
  expect(placeCards([40, 50, 30], 2, 8, places)).toMatchObject({
    places: [{ column: 0 }, { column: 1 }, { column: 0, top: 48 }],
    height: 78,
  })
})
