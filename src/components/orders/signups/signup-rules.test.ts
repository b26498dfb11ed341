/*
 * Checks that money and points are joined only when both are above zero, and that neither leaves
 * empty text.
 */
import { expect, it } from 'vitest'
import { paidOf } from './signup-rules'

it.each([
  [0, 30, '30 积分'],
  ['20.00', '0', '￥20.00'],
  [20, 30, '￥20.00 + 30 积分'],
  ['0.00', 0, ''],
])('money %s and points %s are paid as "%s"', (money, points, paid) =>
  expect(paidOf({ id: 1, bid: 0, ordernum: '', status: 1, totalprice: money, totalscore: points })).toBe(
    paid,
  ),
)
