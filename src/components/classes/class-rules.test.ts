/*
 * Checks the rules on plain records, without drawing anything. `aClass` and `order` hold the
 * common fields, and each case lays over them just those that decide its outcome.
 */
import { expect, it } from 'vitest'
import type { ClassRecord } from '@/records/class'
import { classFacts, classTime, coachDeeds, isOver, orderDeeds, placesLeft } from './class-rules'

const aClass = { id: 1, name: '', pic: '', sell_price: 98 }
const order = { id: 1, bid: 0, ordernum: '', status: 1, totalprice: '98.00' }

// The last two rows differ in `yuyue_model` alone: with 2, as text too, neither `leftnum` nor
// `isend` counts, so no places are named and the class isn't over.
it.each<[its: Partial<ClassRecord>, places: string, over: boolean]>([
  [{ yuyue_model: '', leftnum: '3' }, '剩余3个名额', false],
  [{ yuyue_model: 1, leftnum: 0, isend: false }, '满员', false],
  [{ yuyue_model: 0, leftnum: 2, isend: true }, '剩余2个名额', true],
  [{ yuyue_model: '2', leftnum: 2, isend: true }, '', false],
])('%o', (its, places, over) => {
  expect(placesLeft({ ...aClass, ...its })).toBe(places)
  expect(isOver({ ...aClass, ...its })).toBe(over)
})

it('names a time only with its beginning and end', () => {
  expect(classTime({ yy_date: '2026-03-01', starttime: '09:00', endtime: '10:30' })).toBe(
    '2026-03-01 09:00 ~ 10:30',
  )
  expect(classTime({ yy_date: '2026-03-01', starttime: '09:00', endtime: '' })).toBe('')
})

it('leads to the lessons of those who have their own', () => {
  // `filter(Boolean)` drops the `false` that stands in the list for a deed the order doesn't
  // offer.
  expect(coachDeeds({ ...order, yuyue_model: 1 }).filter(Boolean)).toEqual([])
  expect(orderDeeds({ ...order, yuyue_model: 1 }).filter(Boolean)).toEqual(['refund'])
  // Status 0 is still unpaid, so there is no way to the lessons yet.
  expect(orderDeeds({ ...order, yuyue_model: '2', status: 0 }).filter(Boolean)).toEqual(['close', 'pay'])
  expect(coachDeeds({ ...order, yuyue_model: '2' })).toMatchObject([{ text: '学习记录' }])
})

it('leaves out what isn’t known', () => {
  // The time has 3 characters and needs more than 4; a booked count of 0 hides the remaining 3 as
  // well.
  const its = { yy_time: ' ~ ', kechengnum: '0', surpluskechengnum: 3 }
  expect(classFacts({ ...order, ...its })).toEqual([])
  expect(classFacts({ ...order, yy_time: '03-01 09:00', kechengnum: 10, surpluskechengnum: 8 })).toEqual([
    '开课时间：03-01 09:00',
    '课程数量：10 剩余课程：8',
  ])
})
