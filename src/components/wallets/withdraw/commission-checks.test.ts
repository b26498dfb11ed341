/*
 * Checks the step rule for amounts and the highest amount that points allow, rounded down to a
 * step.
 */
import { expect, it } from 'vitest'
import { pegged, wholeSteps } from './commission-checks'

const draft = (money: string) => ({ money, balance: '500', word: '佣金' })

it.each([
  ['10.5', 1, '请输入整数'],
  ['125', 2, '请输入10整倍整数'],
  ['120', '2', false],
  ['1500', 4, '请输入1000整倍整数'],
  ['10.5', '', false],
])('%s in steps of kind %s: %s', (money, type, fault) => expect(wholeSteps(type)(draft(money))).toBe(fault))

// 25500 / 2 gives at most 12750 cents: 120 in tens, 127 in whole yuan, 127.5 without a step.
it.each([
  ['200', 2, '提现积分不足，最高可提现120'],
  ['200', 1, '提现积分不足，最高可提现127'],
  ['200', 0, '提现积分不足，最高可提现127.5'],
  ['100', 2, false],
])('%s with 255 points at 2 for a yuan, in steps of kind %s: %s', (money, type, fault) =>
  expect(pegged('255', '2', type)(draft(money))).toBe(fault),
)
