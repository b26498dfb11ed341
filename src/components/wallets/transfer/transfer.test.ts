/*
 * Runs the money and points checks on typed transfers and compares the first fault in list order.
 */
import { expect, it } from 'vitest'
import type { Fault } from '@/app'
import { moneyChecks, pointsChecks, transferFault, type Transfer } from './transfer-checks'

const sender = { self: 9, balance: '100.00', word: '余额' }
const tel = '13800000002'

// A field left out is one that the page doesn't ask for, while '' is asked for but empty; so a
// missing mobile passes and an empty one may not. 101 of 100.00 with an empty password tells the
// password, which stands before the balance check.
it.each<[string, Partial<Transfer>, Fault]>([
  ['by phone', { mobile: tel }, undefined],
  ['by phone, nothing typed', { mobile: '' }, '手机号码有误，请重填'],
  ['by id, nothing typed', { mid: '' }, '请输入接收人ID'],
  ['by either, nothing typed', { mobile: '', mid: '0' }, '请输入手机号码或接收人ID'],
  ['by either, an id alone', { mobile: '', mid: '5' }, undefined],
  ['by either, a wrong phone beside an id', { mobile: '123', mid: '5' }, '手机号码有误，请重填'],
  ['to oneself', { mid: '9' }, '不能转账给自己'],
  ['nothing', { mid: '5', amount: '' }, '转账金额必须大于0'],
  ['all there is', { mid: '5', amount: '100' }, undefined],
  ['more than there is, without the password', { mid: '5', amount: '101', paypwd: '' }, '请输入支付密码'],
  ['more than there is', { mid: '5', amount: '100.01' }, ['余额不足', '金额']],
])('money %s', (_, its, fault) => {
  // The default amount of '1' lets rows about the recipient pass the later checks.
  expect(transferFault(moneyChecks, { amount: '1', ...its }, sender)).toEqual(fault)
})

it('asks for the password of points before their number', () => {
  expect(transferFault(pointsChecks, { mid: '5', amount: '', paypwd: '' }, sender)).toBe('请输入支付密码')
})
