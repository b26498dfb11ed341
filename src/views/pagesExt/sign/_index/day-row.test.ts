/*
 * Checks where the seven days begin, which are done and what they bring.
 */
import { expect, it } from 'vitest'
import { dayRow } from './day-row'

// 30 - 7 + 3 = 26, so days 26 to 30 are done.
it.each([
  [0, 1, [1, 2, 9, 9, 9, 9, 9], 0],
  ['4', 1, [1, 2, 9, 9, 9, 9, 9], 4],
  [30, 26, [9, 9, 9, 9, 9, 9, 9], 5],
])('%s days in a row: from day %i on', (signed, first, rewards, done) => {
  const row = dayRow([1, 2, 9], signed)
  expect(row[0].day).toBe(first)
  expect(row.map(({ reward }) => reward)).toEqual(rewards)
  expect(row.filter((day) => day.done)).toHaveLength(done)
})
