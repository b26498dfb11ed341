/*
 * Checks the wording of commission sums and the rounding of their cost in points.
 */
import { expect, it } from 'vitest'
import { globalData } from '@/app/global-data'
import { inUnit, pointsCost } from './sums'

it('tells the points that it costs', () => {
  expect([pointsCost('10', '0.5'), pointsCost('1.1', 1.1), pointsCost('10', 0)]).toEqual([5, 1.21, 0])
})

// Yuan comes first, because the unit set afterwards stays in the shared globalData.
it('counts commission as the operator does', () => {
  expect(inUnit('12.50')).toBe('￥12.50')
  globalData.initdata.textset = { 佣金单位: '贝' }
  expect(inUnit('12.50')).toBe('12.50贝')
})
