/*
 * Walks through the order 6, 5, 4 in which missing parts are asked for, with flags as numbers and
 * as texts.
 */
import { expect, it } from 'vitest'
import { stepAfter, type Step } from './steps'

// From 6 with nickname '0' and phone 2, the text counts as 0, so 5 is skipped and 4 follows.
it.each<[Step, number | string, number | string, Step | undefined]>([
  [6, 1, 2, 5],
  [6, '0', 2, 4],
  [6, 0, 0, undefined],
  [5, 1, '1', 4],
  [5, 1, 0, undefined],
  [4, 1, 1, undefined],
])('after %s, with nickname %s and phone %s missing: %s', (step, login_setnickname, login_bind, next) => {
  expect(stepAfter(step, { login_setnickname, login_bind })).toBe(next)
})
