/*
 * Checks the words for a booking at the head and in the last line of its card, for customers who
 * come and for visits at home.
 */
import { expect, it } from 'vitest'
import { headOf, lineOf, titleOf } from './job-words'

/**
 * Each row lays its kind and status over this booking.
 */
const at = { orderinfo: { yydate: '7月1日 10:00' }, useminute: '12', id: 1 }

it.each([
  [{ fwtype: '1', status: '1' }, '等待客户上门', '已接单，待顾客上门'],
  [{ fwtype: 1, status: 2 }, '服务中', '顾客已到达'],
  [{ fwtype: '2', status: '1' }, '期望上门时间7月1日 10:00', '已接单，等待上门'],
  [{ fwtype: 2, status: 2 }, '已到达，服务中', '已到达，共用时12分钟'],
  [{ fwtype: 2, status: '0' }, '', ''],
])('%j', (job, head, line) =>
  expect([headOf({ ...at, ...job }), lineOf({ ...at, ...job })]).toEqual([head, line]),
)

it('tells on its own page when a customer comes', () =>
  expect(titleOf({ ...at, fwtype: 1, status: 1 })).toBe('7月1日 10:00预计上门时间'))
