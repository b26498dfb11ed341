/*
 * Checks phone numbers, identity cards, empty values and loose list membership against samples
 * with known verdicts, and the two burst wrappers against a clock that moves only when told. The
 * burst tests compare which arguments reached the handler, and when.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { Debounce, inArray, isIdCard, isNull, isPhone, Throttle } from './checks'

describe('isPhone', () => {
  // A landline takes its hyphen only after an area code of 3 or 4 digits, so 05718765-432 fails.
  it.each([
    ['13812345678', 1, true],
    ['8613812345678', 1, true],
    ['+8613812345678', 1, true],
    ['12812345678', 1, false],
    ['1381234567', 1, false],
    ['138-1234-5678', 1, false],
    ['0571-8765432', 2, true],
    ['87654321', 2, true],
    ['05718765-432', 2, false],
    ['400-123-4567', 3, true],
    ['4008123456', 3, true],
    ['4001', 3, false],
  ])('%s as kind %i: %s', (text, kind, expected) => expect(isPhone(text, kind)).toBe(expected))
})

describe('isIdCard', () => {
  // A card has 15 digits, or 18 places of which the last may be an X; 17 digits fit neither form.
  it.each([
    ['33010219900101123X', true],
    ['330102199000001234', true],
    ['330102900101123', true],
    ['330102199013011234', false],
    ['330102199001321234', false],
    ['33010219900101123', false],
  ])('%s: %s', (text, expected) => expect(isIdCard(text)).toBe(expected))
})

it('tells empty values and members of lists loosely', () => {
  expect([undefined, null, 'undefined', '', 0, false, []].every(isNull)).toBe(true)
  // The text "0" counts as filled, unlike the number 0, which loosely equals "".
  expect([{}, '0', [1], 'x'].some(isNull)).toBe(false)
  expect(inArray(3, ['3'])).toBe(true)
  expect(inArray('4', [3])).toBe(false)
})

describe('bursts of calls', () => {
  beforeEach(() => void vi.useFakeTimers())
  afterEach(() => void vi.useRealTimers())

  it('Debounce runs once, after the last call', () => {
    const run = vi.fn()
    const handler = Debounce(run)
    handler('a')
    vi.advanceTimersByTime(400)
    // This call at 400 ms starts the wait anew: the run is due at 900, and 899 is still too early.
    handler('b')
    vi.advanceTimersByTime(499)
    expect(run).not.toHaveBeenCalled()
    vi.advanceTimersByTime(1)
    expect(run.mock.calls).toEqual([['b']])
  })

  it('Throttle runs at once and then at the end of the burst', () => {
    const run = vi.fn()
    const handler = Throttle(run)
    handler('a')
    handler('b')
    // Cancels the timer that b had set, so b never runs.
    handler('c')
    expect(run.mock.calls).toEqual([['a']])
    vi.advanceTimersByTime(500)
    expect(run.mock.calls).toEqual([['a'], ['c']])
  })
})
