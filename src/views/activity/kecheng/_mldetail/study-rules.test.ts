/*
 * Checks where the free preview of a film ends and which forward moves count as skipping.
 */
import { expect, it } from 'vitest'
import { isSkip, previewEnd } from './study-rules'

const chapter = { id: 1, kcid: 1, learnkey: 0 }

// A negative `learnkey` lifts the limit, and audio has none.
it.each([
  [{ kctype: 3, ismianfei: '1', mianfei_time: '30' }, 30],
  [{ kctype: 3, ismianfei: 0, mianfei_time: 30 }, 0],
  [{ kctype: 3, ismianfei: 1, mianfei_time: 30, learnkey: -1 }, 0],
  [{ kctype: 2, ismianfei: 1, mianfei_time: 30 }, 0],
])('the preview of %o ends after %d seconds', (fields, end) =>
  expect(previewEnd({ ...chapter, ...fields })).toBe(end),
)

// Two seconds of grace apply: from 40, going to 42 is allowed and 42.5 isn't. Going back is never
// a skip.
it.each([
  [{ isjinzhi: 1 }, 42, false],
  [{ isjinzhi: 1 }, 42.5, true],
  [{ isjinzhi: 1 }, 3, false],
  [{ isjinzhi: 1, learnkey: -1 }, 90, false],
  [{ isjinzhi: 0 }, 90, false],
])('with %o, who has seen 40 seconds skips by going to %d: %s', (fields, position, skip) =>
  expect(isSkip({ ...chapter, ...fields }, 40, position)).toBe(skip),
)
