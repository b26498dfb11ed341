/*
 * Checks how much money goes back for chosen units, which numbers of units may be chosen, and
 * which fault is told first.
 */
import { expect, it } from 'vitest'
import { amountFor, isOffered, refundFault } from './refund-amount'
import type { RefundLine } from '@/records/refund'

/**
 * The prices are for whole lines, 30.00 together, while the base below has only 28 left to refund.
 */
const lines = [
  { num: 3, real_totalprice: '10.00' },
  { num: 2, real_totalprice: 20 },
] as RefundLine[]
const base = { id: 1, returnTotalprice: 28, totalNum: 5, canRefundNum: 5 }

// Two of three units give 6.67, not twice 3.33, because rounding comes last. All five units match
// `totalNum` and give the 28.00 that is left.
it.each([
  [[1, 0], '3.33'],
  [[2, 0], '6.67'],
  [[3, 0], '10.00'],
  [[3, 1], '20.00'],
  [[0, 2], '20.00'],
  [[3, 2], '28.00'],
  [[0, 0], '0.00'],
])('%j units give %s', (chosen, amount) => expect(amountFor(lines, chosen, base)).toBe(amount))

it('never exceeds what is left to refund', () => {
  // The units come to 10.00 + 10.00, which the 15 that is left then caps.
  expect(amountFor(lines, [3, 1], { ...base, returnTotalprice: 15, canRefundNum: 2 })).toBe('15.00')
})

// Rows with several faults fix the order: units first, then the reason, then the money.
it.each([
  [[0, 0], '', 1, '请选择要退款的商品'],
  [[1, 0], ' ', 99, '请填写退款原因'],
  [[1, 0], '坏了', 10.01, '退款金额有误'],
  [[1, 0], '坏了', '', '退款金额有误'],
  [[1, 0], '坏了', 'x', '退款金额有误'],
  [[1, 0], '坏了', '10.00', undefined],
  [[1, 0], '坏了', 0, '退款金额有误'],
])('%j, reason "%s", %s yuan: %s', (chosen, reason, money, fault) => {
  expect(refundFault(chosen, reason, money, 10)).toBe(fault)
})

it.each([
  [0, true],
  [2, true],
  [3, false],
  [-1, false],
  [1.5, false],
  [NaN, false],
])('%s of three units, one of them refunded before: %s', (wanted, offered) => {
  expect(isOffered({ num: '3', refund_num: 1 } as unknown as RefundLine, wanted)).toBe(offered)
})

it('takes back goods that cost nothing', () => {
  // Zero is accepted here because the most is zero too; against a most of 10 it is a fault.
  expect(refundFault([1], '坏了', '0.00', '0.00')).toBeUndefined()
})
