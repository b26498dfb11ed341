/*
 * Moves a faked clock to check how a kept attempt's age is judged.
 */
import { afterEach, expect, it, vi } from 'vitest'
import { isUnderWay, keepAttempt, openAttempt, timeToFinish } from './open-attempt'

afterEach(() => void vi.useRealTimers())

it('is under way for a few seconds, also on a phone whose clock was set back', () => {
  vi.useFakeTimers({ toFake: ['Date'] })
  keepAttempt('pay_1', { newest: 7 })
  vi.setSystemTime(Date.now() - 3_600_000)
  expect(isUnderWay('pay_1')).toBe(true)
  // The check above stamped the attempt anew, so its age is now exactly 10000 ms, which no longer
  // counts.
  vi.setSystemTime(Date.now() + timeToFinish)
  expect(isUnderWay('pay_1')).toBe(false)
  expect(openAttempt('pay_1')?.newest).toBe(7)
})
