/*
 * Checks the wording at each age limit and the pause between labels, against a fixed clock.
 */
import { expect, it } from 'vitest'
import { timeLabels } from './time-labels'

/**
 * Text without a zone is read as local time, just as the labels reckon midnight.
 */
const at = (text: string) => new Date(text).getTime() / 1000
const now = at('2026-03-05T12:00:00')

it.each([
  [now + 5, ''],
  [now - 180, '刚刚'],
  [now - 181, '11:56'],
  [at('2026-03-05T00:00:00'), '昨天00:00'],
  [at('2026-03-04T09:05:00'), '昨天09:05'],
  [at('2026-03-03T09:05:07'), '2026年03月03日 09:05:07'],
])('a message of %i says %s', (createtime, label) => {
  expect(timeLabels([{ createtime }], now)).toEqual([label])
})

it('tells the time again after ten minutes', () => {
  // The gaps are 600 and 601 seconds; only the longer one earns a label.
  const times = [now - 7200, now - 6600, now - 5999].map((createtime) => ({ createtime }))
  expect(timeLabels(times, now).map(Boolean)).toEqual([true, false, true])
})
