/*
 * Checks a ticket's state word, the pairing of form fields with entries, and the payment facts.
 */
import { expect, it } from 'vitest'
import { factsOf, stateWords, valuesOf } from './ticket-rules'

// 待支付 needs status 0, a real `payorderid` and no payment: "0" counts as no order, and status 2
// stays 已完成 even when unpaid.
it.each([
  [{ status: 0 }, '待处理'],
  [{ status: '0', payorderid: '0', paystatus: '0' }, '待处理'],
  [{ status: '0', payorderid: '7', paystatus: '0' }, '待支付'],
  [{ status: 0, payorderid: 7, paystatus: 1 }, '待处理'],
  [{ status: '1' }, '处理中'],
  [{ status: 2, payorderid: 7, paystatus: 0 }, '已完成'],
  [{ status: '-1' }, '已驳回'],
  [{}, ''],
])('%o is "%s"', (ticket, word) => {
  expect(stateWords({ id: 1, ...ticket })[0]).toBe(word)
})

it('finds the entries of a later group by the places of its fields', () => {
  const ticket = { id: 1, form0: '杯子', form1: '裂了', form2: '周小舟' }
  const name = { key: 'input', val1: '姓名' }
  expect(valuesOf(ticket, [name])).toEqual([{ field: name, value: '杯子' }])
  // The key 2 picks `form2`; in the array above, the index 0 picks `form0`.
  expect(valuesOf(ticket, { 2: name })).toEqual([{ field: name, value: '周小舟' }])
})

// A `paytime` is told only once paid, so "0" never shows.
it.each([
  [{ paystatus: '1', isrefund: '0', paytime: '2026-05-01 09:00' }, ['已付款', '2026-05-01 09:00']],
  [{ paystatus: 1, isrefund: 1 }, ['已退款']],
  [{ paystatus: 0, paytime: '0' }, ['未付款']],
])('tells of the payment %o', (payment, words) => {
  const detail = { id: 1, status: 1, money: '30.00', ...payment }
  const told = factsOf({ detail, form: { payset: '1' } }).map(([, value]) => value)
  expect(told).toEqual(['处理中', '￥30.00', ...words])
  // Without `payset` only the state is left.
  expect(factsOf({ detail, form: { payset: '0' } })).toHaveLength(1)
})
