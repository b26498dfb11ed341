import { expect, it } from 'vitest'
import { moveFault } from './move-to-balance'

it.each([
  ['', '请输入转入金额'],
  ['0', '请输入转入金额'],
  ['-5', '请输入转入金额'],
  ['80', '可转入佣金不足'],
  ['50', ''],
])('moving "%s" of 50.00: %s', (money, fault) => expect(moveFault(money, '佣金', '50.00')).toBe(fault))
