/*
 * Checks a contest's words, next turning point and openness against a server clock fixed at 1000.
 */
import { expect, it } from 'vitest'
import { stateOf } from './contest-state'

// An end equal to the clock is already over, since the end must lie strictly ahead.
it.each([
  ['begins later', { starttime: '1060', endtime: 2000 }, '距活动开始还有', 1060, false],
  ['runs', { starttime: 900, endtime: '1030' }, '距活动结束还剩', 1030, true],
  ['is over', { starttime: 900, endtime: 1000 }, '活动已结束', 0, false],
  ['has no end', { starttime: 900 }, '活动进行中', 0, true],
])('a contest that %s', (_, times, words, until, isOpen) => {
  const info = { id: 1, color1: '', color2: '', helptext: '', ...times }
  expect(stateOf({ info, nowtime: 1000 })).toEqual({ words, until, isOpen })
})
