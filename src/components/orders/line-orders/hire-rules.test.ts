/*
 * Checks an order's title, its shorter word in a list, and its buttons against one table.
 */
import { expect, it } from 'vitest'
import type { LineOrderRecord } from '@/records/line-order'
import { hireDeeds, hireTitle, hireWord } from './hire-rules'

// Refund status 2 or 3 blanks the list's word only while the order is paid, and 3 still allows
// another refund. A total of 0.00 is closed instead of refunded, but an unknown total doesn't
// count as free.
it.each<[title: string, word: string, its: Partial<LineOrderRecord>, deeds: string[]]>([
  ['待付款', '待付款', { status: 0 }, ['close', 'pay']],
  ['已付款', '已付款', { status: '1', refund_status: '0' }, ['refund']],
  ['已付款', '', { status: 1, refund_status: 3 }, ['refund']],
  ['已付款', '', { status: 1, refund_status: '2' }, []],
  ['已付款', '已付款', { status: 1, totalprice: '0.00' }, ['closePaid']],
  ['已付款', '已付款', { status: 1, totalprice: undefined }, ['refund']],
  ['退款审核中', '退款审核中', { status: 1, refund_status: 1 }, []],
  ['进行中', '进行中', { status: 2 }, []],
  ['已完成', '已完成', { status: 3 }, ['remove']],
  ['已关闭', '已关闭', { status: 4, refund_status: 2 }, ['remove']],
])('%s, in a list "%s": %o', (title, word, its, deeds) => {
  const order = { id: 1, bid: 0, ordernum: '', status: 0, totalprice: '24.00', ...its }
  expect(hireTitle(order)).toBe(title)
  expect(hireWord(order)).toBe(word)
  expect(hireDeeds(order).filter(Boolean)).toEqual(deeds)
})
