/*
 * Checks how wording, times and map values come out as the texts and numbers that are shown. Each
 * helper is called directly, and only the first test puts anything into `globalData`, from which
 * `t` reads at every call.
 */
import { expect, it } from 'vitest'
import { toGcj, fromGcj } from '@/phone/coordinates'
import { getDistance, getMapZoom } from './geo'
import { globalData } from './global-data'
import { dateFormat, t, timeText } from './text'

it('says the operator’s words and colours', () => {
  globalData.initdata = {
    color1: '#fd4a46',
    color1rgb: { red: 253, green: 74, blue: 70 },
    textset: { 余额: '钱包', 会员: '' },
  }
  // An empty word counts as none: 会员 falls back to itself through `||`, just as 积分 does, which
  // isn't in the set.
  expect(['color1', 'color1rgb', '余额', '会员', '积分'].map(t)).toEqual([
    '#fd4a46',
    '253,74,70',
    '钱包',
    '会员',
    '积分',
  ])
})

it('fills each letter of a date pattern once', () => {
  const time = new Date(2026, 0, 5, 7, 8, 9).getTime() / 1000
  expect(dateFormat(time)).toBe('2026-01-05 07:08:09')
  expect(dateFormat(String(time), 'Y年m月d日 H:i')).toBe('2026年01月05日 07:08')
  expect(dateFormat(0, 'Y')).toBe(String(new Date().getFullYear()))
})

it('makes no time of a missing one', () => {
  const time = new Date(2026, 0, 5, 7, 8, 9).getTime() / 1000
  // The dated text comes back whole because `Number` makes NaN of it, so the pattern isn't
  // applied.
  const sent = [undefined, '', 0, '0', '2026-01-05 07:08', time, String(time)]
  expect(sent.map((time) => timeText(time, 'H:i'))).toEqual([
    '',
    '',
    '',
    '',
    '2026-01-05 07:08',
    '07:08',
    '07:08',
  ])
})

it('measures distances', () => {
  expect(getDistance(30, 120, 30, 120)).toBe('0.00')
  // One degree on a sphere of radius 6378.137 km: 6378.137 × π / 180 ≈ 111.32, in kilometres.
  expect(getDistance(30, 120, 31, 120)).toBe('111.32')
  expect(getDistance(0, 120, 31, 120)).toBe('')
})

// Upper bounds are inclusive: 100 still gives 16, 101 already 15.
it.each([
  [100, 16],
  ['101', 15],
  [1000000, 5],
  [1000001, 10],
  [-1, 10],
  ['x', 10],
])('shows a radius of %s at zoom %i', (distance, zoom) => expect(getMapZoom(distance)).toBe(zoom))

it('shifts positions in China and no others', () => {
  const [lat, lng] = toGcj(39.90733, 116.39123)
  expect(Number(getDistance(39.90733, 116.39123, lat, lng))).toBeCloseTo(0.56, 1)
  expect(Number(getDistance(39.90733, 116.39123, ...fromGcj(lat, lng)))).toBeLessThan(0.01)
  expect(toGcj(48.85, 2.35)).toEqual([48.85, 2.35])
})
