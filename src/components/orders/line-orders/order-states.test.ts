/*
 * Checks the wording that customers read for an order, by tables. Each row of the first lays a few
 * fields over one base order and names the state word, the heading, the next step and the times
 * that must come out. The second does the same for the two ways of telling a refund.
 */
import { expect, it } from 'vitest'
import type { LineOrderDetail } from '@/records/line-order'
import { nextWords, refundStatus, refundWords, stateTitle, stateWord, timesOf } from './order-states'

/** The server names all times, also those that are still to come. */
const order: LineOrderDetail = {
  id: 7,
  bid: 0,
  ordernum: '1',
  status: '',
  createtime: '9:00',
  paytime: '9:05',
  send_time: '15:00',
  collect_time: '18:00',
  express_com: '顺丰',
  express_no: '123',
}

it.each<[Partial<LineOrderDetail>, word: string, title: string, next: string, times: string]>([
  [{}, '', '', '', '9:00'],
  [{ status: '0' }, '待付款', '等待买家付款', '', '9:00'],
  [{ status: 1 }, '待发货', '已成功付款', '我们会尽快为您发货', '9:00 9:05'],
  [{ status: 1, freight_type: 1 }, '待提货', '已成功付款', '请尽快前往自提地点取货', '9:00 9:05'],
  [{ status: 1, refund_status: 1 }, '待发货', '已成功付款', '退款申请正在审核', '9:00 9:05'],
  [{ status: 2 }, '待收货', '订单已发货', '发货信息：顺丰 123', '9:00 9:05 15:00'],
  [{ status: 2, freight_type: 3 }, '待收货', '订单已发货', '', '9:00 9:05 15:00'],
  [{ status: 4 }, '已关闭', '订单已取消', '', '9:00 9:05 15:00'],
  [
    { status: 4, refund_status: 2, refund_money: '5.00', refund_reason: '未中' },
    '已关闭',
    '已退款￥5.00',
    '订单已取消：未中',
    '9:00 9:05 15:00',
  ],
  [{ status: '3' }, '已完成', '订单已完成', '', '9:00 9:05 15:00 18:00'],
])('%j reads %s, %s, %s; times: %s', (its, word, title, next, times) => {
  // The row's fields win over the base, so a row names just what makes its case.
  const one = { ...order, ...its }
  expect([stateWord(one), stateTitle(one), nextWords(one)]).toEqual([word, title, next])
  const told = timesOf(one).map(([, time]) => time)
  // A time that the state doesn't allow yet comes as false and drops out here: status 2 leaves
  // three of the four.
  expect(told.filter(Boolean).join(' ')).toBe(times)
})

// An amount of "0.00" is left out of both wordings, while a refused refund keeps its amount only
// in the second.
it.each([
  [0, 5, '', ''],
  [1, 5, '退款中￥5.00', '审核中,￥5.00'],
  ['2', '0.00', '已退款', '已退款'],
  [3, 5, '退款申请已驳回', '已驳回,￥5.00'],
])('a refund at %s of %s reads "%s" or "%s"', (refund_status, refund_money, words, status) => {
  const refund = { refund_status, refund_money }
  expect([refundWords(refund), refundStatus(refund)]).toEqual([words, status])
})
