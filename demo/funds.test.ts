/*
 * Runs payments and earnings against one member's balances and checks that refused changes leave
 * the money as it was.
 */
import { expect, test } from 'vitest'
import { Stop } from './ask'
import { earn, fundLog, pay } from './funds'
import { memberWith } from './members'

test('what a member owns changes by whole cents, with a log, and never below nothing', () => {
  const member = memberWith('13100000001')
  pay(member, 'money', 0.1, '茶位')
  pay(member, 'money', 0.2, '纸巾')
  earn(member, 'score', 5, '签到')
  expect(member.funds).toMatchObject({ money: 499.7, score: 1205 })
  expect(fundLog(member, 'money')).toMatchObject([
    { money: -0.2, after: 499.7, remark: '纸巾' },
    { money: -0.1, after: 499.9, remark: '茶位' },
  ])
  // 499.71 is one cent above the balance; -1 and NaN get past that comparison and are refused by
  // the `amount >= 0` check.
  for (const amount of [499.71, -1, NaN]) expect(() => pay(member, 'money', amount, '')).toThrow(Stop)
  expect(() => earn(member, 'money', -1, '')).toThrow(Stop)
  expect(member.funds.money).toBe(499.7)
})
