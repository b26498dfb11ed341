/*
 * Checks the words, deeds and prices of hotel stays. Each row lays a few fields over one shared
 * order, as the state and the split of the payment decide the outcome.
 */
import { expect, it } from 'vitest'
import { named } from '@/components/orders/line-orders/named-for-test'
import type { StayOrder } from '@/records/hotel'
import { paidWords, roomFee, stayDeeds, stayState } from './stay-rules'

/**
 * Reviews and refunds are both allowed here, so a row has to switch them off to test their
 * absence.
 */
const order: StayOrder = {
  id: 1,
  bid: 0,
  ordernum: '',
  status: 0,
  hotel: { name: '', comment: 1 },
  isrefund: 1,
}

// A deposit of 100 can be asked back at status 4 but not at 3, and one of `0.00` brings no deed.
it.each<[state: string, its: Partial<StayOrder>, deeds: string]>([
  ['待付款', { status: 0 }, 'close pay'],
  ['待确认', { status: '1', refund_status: 3 }, '申请退款'],
  ['待入住', { status: 2, refund_status: 1 }, ''],
  ['待入住', { status: 2, isrefund: 0 }, ''],
  ['已到店', { status: 3, yajin_money: 100 }, ''],
  ['已离店', { status: 4, yajin_money: '100.00' }, '退押金 评价'],
  ['已离店', { status: 4, yajin_money: 100, yajin_refund_status: '2' }, '押金已退 评价'],
  ['已离店', { status: 4, yajin_money: '0.00', hotel: { name: '', comment: 0 } }, ''],
  ['已关闭', { status: -1 }, 'remove'],
])('%s: %j', (state, its, deeds) => {
  const stay = { ...order, ...its }
  expect(stayState(stay)).toBe(state)
  expect(named(stayDeeds(stay, () => {}))).toBe(deeds)
})

// When `use_money` covers part of the room, the rest follows as money: 60元 and ￥240.00. With
// nothing left, only the 300元 remain.
it.each<[Partial<StayOrder>, fee: string, paid: string]>([
  [{ sell_price: 300, totalprice: 420 }, '房费：￥300.00', '共2晚 实付:￥420.00'],
  [
    { use_money: 60, leftmoney: 240 },
    '房费：60元 + ￥240.00',
    '共2晚 实付: 押金￥100.00+服务费￥20.00+房费￥240.00+60元',
  ],
  [{ use_money: 300, leftmoney: 0 }, '房费：￥300.00元', '共2晚 实付: 押金￥100.00+服务费￥20.00+房费300元'],
  [
    { isbefore: 1, real_usemoney: 0, real_roomprice: 150, totalprice: 420 },
    '实付房费：￥150.00',
    '共2晚 实付:￥420.00',
  ],
])('%j: %s', (its, fee, paid) => {
  // Two nights, a deposit of 100 and a service fee of 20 are common to all rows.
  const stay = { ...order, daycount: 2, yajin_money: 100, fuwu_money: 20, ...its }
  expect(roomFee(stay, {})).toBe(fee)
  expect(paidWords(stay, {})).toBe(paid)
})
