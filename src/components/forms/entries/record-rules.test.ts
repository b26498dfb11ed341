/*
 * Pins the order of the checks: a refused record stays refused even while its order is unpaid.
 */
import { expect, it } from 'vitest'
import { recordState } from './record-rules'

it.each([
  [{ status: 0 }, '待确认'],
  [{ status: '0', payorderid: '7', paystatus: '0' }, '待支付'],
  [{ status: 0, payorderid: 7, paystatus: 1 }, '待确认'],
  [{ status: 2, payorderid: 7, paystatus: 0 }, '已驳回'],
  [{ status: 5 }, ''],
])('%o is "%s"', (record, word) => {
  expect(recordState({ id: 1, ...record })[0]).toBe(word)
})
