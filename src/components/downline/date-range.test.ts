/*
 * Today counts as one of the days, so 7 days up to 3 March reach back 6, to 25 February.
 */
import { expect, it } from 'vitest'
import { lastDays } from './date-range'

it.each([
  [1, '2027-03-03'],
  [7, '2027-02-25'],
  [30, '2027-02-02'],
])('%i days up to 3 March begin on %s', (count, start) =>
  expect(lastDays(count, new Date(2027, 2, 3, 23, 59))).toEqual({ start, end: '2027-03-03' }),
)
