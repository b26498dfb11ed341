import { expect, it } from 'vitest'
import { mmss, watchPercent } from './progress'

it.each([
  [9, '00:09'],
  [125.9, '02:05'],
  [3600, '60:00'],
  [NaN, '00:00'],
])('%d seconds are %s', (seconds, text) => expect(mmss(seconds)).toBe(text))

it.each([
  [0, 101, 0],
  [29, 101, 29],
  [100, 101, 100],
  [101, 101, 100],
  // A film that is hardly there is no reason to divide by nothing.
  [0.5, 1, 100],
  [5, 0, 0],
])('at %d of %d seconds %d%% are seen', (position, length, percent) =>
  expect(watchPercent(position, length)).toBe(percent),
)
