/*
 * Checks which buttons, amounts and facts the orders of each activity get. Each case lays a few
 * fields over one basic order, so that a row names just what matters to it. The buttons are
 * compared as one line of names, which makes their order part of the check.
 */
import { isSet } from '@/app'
import { expect, it } from 'vitest'
import type { ActivityLine } from '@/components/goods/selling-lines/lines'
import { named } from '@/components/orders/line-orders/named-for-test'
import type { LineOrderDetail } from '@/records/line-order'
import { amountsOf, detailDeeds, factsOf, listDeeds, reviewDeed, type ActivityAnswer } from './activity-rules'

const order = (its: Partial<LineOrderDetail>): LineOrderDetail => ({
  id: 7,
  bid: 0,
  ordernum: '1',
  status: 0,
  ...its,
})
const answer = (its: Partial<ActivityAnswer> = {}) => ({ detail: order({}), ...its })

/**
 * Only kanjia has a rule for payment on delivery; the same fields leave a collage order
 * refundable, as the last row below shows.
 */
const later = { paytypeid: '4', paytype: '货到付款' }

// List and page differ on purpose in these rows: a completed seckill order can be tracked from its
// page only, and the pickup code is offered there alone. For a bargain paid on delivery the list
// tells the way of payment where the refund would stand, and neither place offers to confirm
// receipt.
it.each<[ActivityLine, Partial<LineOrderDetail>, list: string, page: string]>([
  ['seckill', { status: '0' }, 'detail close pay', 'close pay'],
  ['seckill', { status: 1, refund_status: '0', invoice: 1 }, 'invoice detail refund', 'invoice refund'],
  ['seckill', { status: 1, refund_status: 1 }, 'detail', ''],
  ['seckill', { status: 2, refund_status: 3 }, 'detail refund track receive', 'track refund receive'],
  ['seckill', { status: 2, refund_status: 2, freight_type: '3' }, 'detail receive', 'receive'],
  ['seckill', { status: 3 }, 'detail', 'track'],
  ['tuangou', { status: 4 }, 'detail remove', 'remove'],
  ['kanjia', { status: 1, freight_type: 1 }, 'detail refund', 'refund code'],
  ['kanjia', { status: 1, ...later }, 'detail 货到付款', ''],
  ['kanjia', { status: 2, ...later }, 'detail 货到付款 track', 'track'],
  ['kanjia', { status: 3 }, 'detail remove', 'track remove'],
  ['collage', { status: 1, teamid: '5' }, 'detail 查看拼团 refund', '查看拼团 refund'],
  ['collage', { status: 1, ...later }, 'detail refund', 'refund'],
])('%s %j offers "%s" in its list, "%s" on its page', (line, its, list, page) => {
  // The list reads the invoice from the order, the page from the answer, so it is handed over both
  // ways.
  expect(named(listDeeds(line, order(its)))).toBe(list)
  expect(named(detailDeeds(line, order(its), answer({ invoice: its.invoice })))).toBe(page)
})

// An order that has been reviewed stays readable even when the activity's setting is 0. Without
// any setting, only activities with teams allow a review, hence collage does.
it.each<[ActivityLine, Partial<LineOrderDetail>, Partial<ActivityAnswer>, string]>([
  ['seckill', { status: 3 }, { seckillset: { comment: '1' } }, 'review'],
  ['seckill', { status: 3 }, { seckillset: { comment: 0 } }, ''],
  ['tuangou', { status: 3, iscomment: 1 }, { tuangouset: { comment: 0 } }, 'reviewed'],
  ['tuangou', { status: 2 }, { tuangouset: { comment: 1 } }, ''],
  ['collage', { status: 3 }, {}, 'review'],
  ['kanjia', { status: 3 }, {}, ''],
])('%s %j %j: %s', (line, its, set, deed) => {
  expect(named(reviewDeed(line, order(its), answer(set)))).toBe(deed)
})

// Of 90.00 paid in advance 10.00 came back, which leaves a real price of 80.00.
it('tells what a tiered purchase has cost after its price fell', () => {
  const its = {
    status: 1,
    product_price: '90.00',
    usd_productprice: '12.68',
    freight_type: 1,
    freight_price: '3.00',
    totalprice: '90.00',
    tuimoney: '10.00',
    real_price: '80.00',
    refund_status: 3,
    refund_money: '5.00',
    refund_reason: '太大',
  }
  const told = (line: ActivityLine) =>
    amountsOf(line, order(its), answer({ showprice_dollar: 1 })).map((row) => row.join(' '))
  expect(told('tuangou')).toEqual([
    '商品金额 $12.68 ￥90.00',
    '服务费 +￥3.00',
    '预付款 ￥90.00',
    '已退款 ￥10.00',
    '实付金额 ￥80.00',
    '订单状态 待提货',
    '退款状态 已驳回,￥5.00',
  ])
  // The same order under the rules of a bargain: nothing is prepaid, so the rows of 10.00 and
  // 80.00 are absent, while the reason of the refund is told.
  expect(told('kanjia')).toEqual([
    '商品金额 ￥90.00',
    '服务费 +￥3.00',
    '实付款 ￥90.00',
    '订单状态 已付款',
    '退款状态 已驳回,￥5.00',
    '退款原因 太大',
  ])
})

// The order has a paytime, yet its row is left out because of the paytypeid. The way of payment
// still needs that paytime, and a status above 0, to be told.
it('knows no payment yet of a bargain that is paid on delivery', () => {
  const its = { status: 1, createtime: '9:00', paytime: '9:01', ...later }
  // Rows without a value are still in what factsOf returns, so they are taken out before
  // comparing.
  const told = factsOf('kanjia', order(its)).filter(([, value]) => isSet(value))
  expect(told).toEqual([
    ['下单时间', '9:00'],
    ['支付方式', '货到付款'],
  ])
})
