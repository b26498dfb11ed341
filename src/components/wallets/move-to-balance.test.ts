/*
 * Checks that moveFault refuses amounts not above 0, lets the whole fund go, and sets no limit
 * without a balance.
 */
import { expect, it } from 'vitest'
import { moveFault } from './move-to-balance'

it.each<[string, string | undefined, string]>([
  ['', '50.00', '请输入转入金额'],
  ['0', '50.00', '请输入转入金额'],
  ['-5', '50.00', '请输入转入金额'],
  ['80', '50.00', '可转入佣金不足'],
  ['50', '50.00', ''],
  ['80', undefined, ''],
])('moving "%s" of %s: "%s"', (money, owned, fault) => expect(moveFault(money, '佣金', owned)).toBe(fault))
