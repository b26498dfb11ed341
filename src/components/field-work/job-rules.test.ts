/*
 * Checks the rules for jobs with a fixed server time of 1000: the words for the time left, the
 * distance, the moment a job opens, the steps offered to the staff and the pictures these need.
 * The steps come from `stepsOfStaff` and are then handed to `proofOf`.
 */
import { describe, expect, it } from 'vitest'
import type { JobRecord } from '@/records/job'
import { crews, type CrewName } from './crews'
import { distanceText, opensAt } from './job-rules'
import { proofOf, stepsOfStaff } from './job-steps'

const job = (more: object): JobRecord => ({ id: 1, status: 0, ...more })

// Minutes are cut towards zero: 1119 leaves 119 seconds, so 1, while 1059 and 941 lie 59 seconds
// either side of now and both give 0, which already counts as late. Without `yujitime` the given
// `leftminute` is used.
it.each<[CrewName, object, string]>([
  ['staff', { yujitime: 1119 }, '1分钟内 送达'],
  ['staff', { yujitime: 1059, orderinfo: { yydate: '5月2日 10:00' } }, '预约时间：5月2日 10:00'],
  ['staff', { yujitime: 9000, status: 3, orderinfo: { yydate: '5月2日' } }, '预约时间：5月2日'],
  ['riders', { yujitime: 1059 }, '已超时0分钟'],
  ['riders', { yujitime: 941 }, '已超时0分钟'],
  ['riders', { leftminute: '-3' }, '已超时3分钟'],
  ['riders', { leftminute: 5, status: '4' }, '已送达'],
])('%s read of %j at 1000: %s', (crew, its, words) => expect(crews[crew].time(job(its), 1000)).toBe(words))

describe('the distance to a customer', () => {
  // Turns metres into degrees of latitude on a sphere 12756274 m across; the longitude stays the
  // same, so latitude carries the whole distance.
  const degreesOf = (metres: number) => ((metres / 12756274) * 360) / Math.PI
  // The unit is chosen before rounding: 999.96 isn't above 1000 and stays in metres.
  it.each([
    [999.96, '1000.0m'],
    [1000.4, '1.0km'],
    [1234, '1.2km'],
  ])('of %d m is %s', (metres, text) => {
    const here = { latitude: 30, longitude: 120 }
    expect(distanceText(here, job({ latitude2: 30 + degreesOf(metres), longitude2: '120' }))).toBe(text)
    expect(distanceText(here, job({ latitude2: '', longitude2: '' }))).toBe('')
    expect(distanceText(undefined, job({ latitude2: 30, longitude2: 120 }))).toBe('')
  })
})

// The second case is 1000 + 60 × 90 − 30 = 6370.
it.each([
  [{ isqd: true }, undefined, 0],
  [{ isqd: 0, createtime: '1000', delayedtime: '90' }, 30, 6370],
  // Nobody counts down: only the server says when.
  [{ isqd: '0', createtime: 1000 }, undefined, Infinity],
])('%j can be taken with the server %s seconds ahead at %d', (its, ahead, at) =>
  expect(opensAt(job(its), ahead)).toBe(at),
)

// Status 2 with a `sign_time` counts as 5, which leaves finishing alone.
it.each([
  [{ status: 1 }, {}, [2], '确定改为已到达吗?'],
  [{ status: '1' }, { addmoney: '1', cancancel: 1 }, [2], '确定已经出发吗?'],
  [{ status: 1, orderinfo: { protype: 1 } }, { yuyuecar: 1, cancancel: '1' }, [10, 2], '确定改为已到达吗?'],
  [{ status: 2 }, {}, [3], '确定改为已完成吗?'],
  [{ status: 2, orderinfo: { protype: '1' } }, {}, [5, 3], '确定改为已完成吗?'],
  [{ status: 5 }, { addmoney: 1 }, [3], '确定改为已完成吗?'],
  [{ status: 2, sign_time: '900' }, { addmoney: 1 }, [3], '确定改为已完成吗?'],
  [{ status: 3 }, { addmoney: 1, cancancel: 1 }, [], undefined],
])('the staff take %j with %j on to %j', (its, rules, states, ask) => {
  const steps = stepsOfStaff(job(its), rules)
  expect(steps.map(({ st }) => st)).toEqual(states)
  // The step that leads on stands last, after cancelling or beginning; no steps give undefined.
  expect(steps.at(-1)?.ask).toBe(ask)
})

it('work on a car is proved by a picture where the operator wants one', () => {
  const car = job({ status: 2, orderinfo: { protype: 1 } })
  const proofs = (rules: object) => stepsOfStaff(car, rules).map((step) => proofOf(car, step, rules))
  // One from before the work can't be taken after it.
  expect(proofs({ yuyuecar: 1, needstartpic: 1 })).toEqual(['startpic'])
  expect(proofs({ yuyuecar: '1', needendpic: '1' })).toEqual([undefined, 'endpic'])
  const home = job({ status: 2 })
  // The car rules don't apply to a job without `protype`.
  expect(proofOf(home, stepsOfStaff(home, {})[0], { yuyuecar: 1, needendpic: 1 })).toBeUndefined()
})
