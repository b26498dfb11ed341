/*
 * Checks the mark texts of shop and WeChat orders: numeric and text statuses read alike, '0.00'
 * refunded adds nothing, and status 40 has no mark.
 */
import { expect, it } from 'vitest'
import { marksOf } from './order-marks'

it.each([
  [{ status: '2', refund_money: 5 }, false, ['已付款', '退款/售后']],
  [{ status: 0, refund_money: '0.00' }, false, ['待付款']],
  [{ status: 21 }, true, ['已付款']],
  [{ status: '250', finish_aftersale_sku_cnt: 1 }, true, ['已关闭', '退款/售后']],
  [{ status: 40 }, true, []],
])('%j (of WeChat: %s) is %s', (order, isChannel, marks) =>
  expect(marksOf({ ordernum: '1', ...order }, isChannel).map(([text]) => text)).toEqual(marks),
)
