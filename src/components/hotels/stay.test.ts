/*
 * Checks when kept dates are reused or replaced, and the counting and naming of days. Today is
 * passed in as 2026-05-01, so the results don't depend on the clock.
 */
import { expect, it } from 'vitest'
import { dayWords, nightsOf, stayFrom } from './stay'

it.each([
  ['2026-05-01', '2026-05-03', '2026-05-01', '2026-05-03'],
  ['2026-04-30', '2026-05-03', '2026-05-01', '2026-05-02'],
  ['2026-05-03', '2026-05-03', '2026-05-01', '2026-05-02'],
  [undefined, '', '2026-05-01', '2026-05-02'],
  ['2026-12-31', '2027-01-02', '2026-12-31', '2027-01-02'],
])('on the first of May, %s to %s is looked for as %s to %s', (start, end, from, to) => {
  // No room count is kept here: it becomes NaN, and falls back to 1.
  expect(stayFrom({ start, end }, '2026-05-01')).toEqual({ start: from, end: to, rooms: 1 })
})

it('counts nights over the end of a month, and names days', () => {
  // The nights begin on 27 and 28 February and on 1 March.
  expect(nightsOf({ start: '2026-02-27', end: '2026-03-02' })).toBe(3)
  expect(dayWords('2026-05-03')).toEqual({ date: '5月3日', week: '周日' })
})
