/*
 * Checks which amounts may be moved into the balance and what that costs in points.
 */
import { expect, it } from 'vitest'
import { globalData } from '@/app/global-data'
import { inUnit, pointsCost, transferFault } from './transfer'

// Exactly 50 passes, since only more than the commission is refused.
it.each([
  ['', '请输入转入金额'],
  ['0', '请输入转入金额'],
  ['-5', '请输入转入金额'],
  ['80', '可转入佣金不足'],
  ['50', ''],
])('moving "%s" of 50.00: %s', (money, fault) => expect(transferFault(money, '50.00')).toBe(fault))

// 1.1 × 1.1 is 1.2100000000000002 in binary; twelve significant digits bring back 1.21.
it('tells the points that it costs', () => {
  expect([pointsCost('10', '0.5'), pointsCost('1.1', 1.1), pointsCost('10', 0)]).toEqual([5, 1.21, 0])
})

it('counts commission as the operator does', () => {
  expect(inUnit('12.50')).toBe('￥12.50')
  globalData.initdata.textset = { 佣金单位: '贝' }
  expect(inUnit('12.50')).toBe('12.50贝')
})
