/*
 * Pins the words and looks for each pair of states, flattened to text with a space inside a pair
 * and a comma between pairs. An empty look therefore leaves a trailing space, and a state of 3
 * adds nothing unless both are 3.
 */
import { expect, it } from 'vitest'
import type { ReimbursementRecord } from '@/records/reimbursement'
import { statesOf } from './states'

it.each<[Partial<ReimbursementRecord>, string]>([
  [{ status: '0', payment_status: '0' }, '待审核 red,未打款 '],
  [{ status: 1, payment_status: 2 }, '已通过 green,已打款 green'],
  [{ status: 3, payment_status: '1' }, '待打款 red'],
  [{ status: '3', payment_status: 3 }, '已关闭 '],
  [{}, ''],
])('%j is told as %s', (record, words) => {
  expect(
    statesOf({ id: 1, ...record })
      .map((word) => word.join(' '))
      .join(),
  ).toBe(words)
})
