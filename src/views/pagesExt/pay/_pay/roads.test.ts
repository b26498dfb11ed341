/*
 * Checks how a payment runs for each typeid: the question asked first, the fields sent, what the
 * answer's status means and what is shown afterwards. `roadOf` finds the road, whose outcomes and
 * extras then go through `outcomeOf` and `extrasOf`. Later cases copy the shared record and alter
 * it.
 */
import { expect, it } from 'vitest'
import type { CashierRecord } from '@/records/pay-order'
import { extrasOf, outcomeOf, roadOf } from './roads'

const record: CashierRecord = {
  payorder: { id: 7, money: 59, ictips: '邀请好友返现10元' },
  userinfo: {},
  codtxt: '货到付款',
  pay_month_txt: '月结',
  give_coupon_list: [{ id: 1, name: '券', type: 1 }],
}
/**
 * The balance takes part and `pay_type` is empty, so `parts` passes on `paypwd` but drops
 * `pay_type`, while the wallets send all four keys as they are.
 */
const sent = { is_maidan: 1, paypwd: '123456', pay_type: '', combines: { moneypay: 1, wxpay: 2 } }
const wallet = 'is_maidan paypwd pay_type combines'

// Outcomes are read by position: for way 2, status 0 is refused, 1 falls to `else` and gives app,
// 2 is paid and 3 is told.
it.each([
  // way, question, keys sent, outcome of status 0 to 3, what follows a payment
  ['1', '确定用余额支付￥59吗?', wallet, 'refused unclear paid unclear', 'cashback gifts'],
  ['71', '确定用冻结佣金支付￥59吗?', wallet, 'refused unclear paid unclear', 'cashback gifts'],
  ['38', '确定用信用额度支付￥59吗?', wallet, 'refused unclear paid unclear', 'cashback gifts'],
  ['2', undefined, 'is_maidan combines paypwd', 'refused app paid told', 'cashback gifts'],
  ['3', undefined, 'alipayPluginOrder sourceId combines paypwd', 'refused app paid app', 'gifts'],
  ['330', undefined, 'alipayPluginOrder sourceId combines paypwd', 'refused app paid app', 'gifts'],
  ['51', undefined, '', 'refused page refused refused', 'gifts'],
  ['4', '确定要货到付款吗?', '', 'refused unclear paid unclear', ''],
  ['41', '确定要月结支付吗?', '', 'refused unclear paid unclear', ''],
  ['5', '确定要转账汇款吗?', '', 'refused paid paid refused', ''],
])('the road of %s', (typeid, question, keys, outcomes, extras) => {
  const road = roadOf(typeid)!
  expect(road.asks?.(record, '￥59')).toBe(question)
  expect(Object.keys(road.sends?.(sent) ?? {}).join(' ')).toBe(keys)
  expect([0, '1', 2, 3].map((status) => outcomeOf(road, status)).join(' ')).toBe(outcomes)
  expect(extrasOf(road.extras, record).join(' ')).toBe(extras)
})

// 301 and 331 lie just outside the range 302 to 330 that `partOf` counts as `alipay`.
it('has no road for other platforms’ ways', () => {
  expect(['22', '11', '12', '61', '301', '331', ''].map(roadOf)).toEqual(Array(7).fill(undefined))
})

// `ictips` is still set here, but `extrasOf` takes only the first of invitation and cashback that
// the record has.
it('invites to a free order in place of the cashback', () => {
  const invited = { ...record, invite_free: { pic: 'a.png' }, give_coupon_list: [] }
  expect(extrasOf(roadOf('1')!.extras, invited)).toEqual(['invitation'])
})

it('asks for points where only they pay, whatever the wallet', () => {
  const points = { ...record, payorder: { id: 1, money: 0, score: 300 } }
  expect(roadOf('71')!.asks!(points, '300积分')).toBe('确定支付300积分吗?')
})

// `target` turns the status into a number, so the string '2' leads to the voucher just as 2 would.
it('leads a bank transfer to its voucher or the orders', () => {
  const target = roadOf('5')!.target!
  expect([target(record, 1), target(record, '2')]).toEqual([
    '/pagesExt/order/orderlist',
    '/pagesExt/pay/transfer?id=7',
  ])
})
