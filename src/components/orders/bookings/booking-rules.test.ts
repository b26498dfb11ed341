/*
 * Runs partial bookings through the state and button rules and compares the results as plain text.
 * `named` joins the offered buttons with spaces, by key for a shared deed and by label for a
 * booking's own button, so their order is checked too. A separate case does the same for the price
 * rows.
 */
import { expect, it } from 'vitest'
import { named } from '@/components/orders/line-orders/named-for-test'
import { amountsOf, bookingState, detailDeeds, listDeeds, type Booking } from './booking-rules'

const booking = (its: Partial<Booking>): Booking => ({ id: 7, bid: 0, ordernum: '1', status: 0, ...its })

const atWork = { status: '2', refund_status: 0, worker_orderid: 5 }
/**
 * Offered for payment only once no extra is owed: `addmoney` 20.00 with `addmoneyStatus` 0 leaves
 * 补差价 alone, and with 1 the button 支付尾款 is back.
 */
const deposit = { balance_price: '118.00', balance_pay_status: 0 }

// At status 3 the job's progress shows on the page alone, because `listDeeds` follows a job only
// while it is underway.
it.each<[Partial<Booking>, state: string, list: string, page: string]>([
  [{ status: '0' }, '待付款', 'detail close pay', 'close pay'],
  [{ status: 1, refund_status: 0 }, '派单中', 'detail refund', 'refund'],
  [
    { status: 1, refund_status: 0, worker_orderid: '5', worker: { status: '0' }, cancel: 1 },
    '待接单',
    'detail closePaid refund',
    'closePaid refund',
  ],
  [
    { status: 1, refund_status: 3, worker_orderid: 5, worker: { status: 1 } },
    '已接单',
    'detail refund',
    'refund',
  ],
  [{ status: 1, refund_status: 1, worker_orderid: 5 }, '退款审核中', 'detail', ''],
  [atWork, '服务中', 'detail refund 查看进度', 'refund 查看进度'],
  [{ ...atWork, freight_type: '3' }, '服务中', 'detail refund', 'refund'],
  [
    { ...atWork, ...deposit, addmoney: '0.00' },
    '服务中',
    'detail refund 查看进度 支付尾款',
    'refund 查看进度 支付尾款',
  ],
  [
    { ...atWork, ...deposit, addmoney: '20.00', addmoneyStatus: '0' },
    '服务中',
    'detail refund 查看进度 补差价',
    'refund 查看进度 补差价',
  ],
  [
    { ...atWork, ...deposit, addmoney: '20.00', addmoneyStatus: '1' },
    '服务中',
    'detail refund 查看进度 支付尾款',
    'refund 查看进度 支付尾款',
  ],
  [
    { status: 3, isconmement: '0', worker_orderid: 5 },
    '待评价 已完成',
    'detail remove review',
    '查看进度 remove review',
  ],
  [{ status: 3, isconmement: 1 }, '已完成', 'detail remove', 'remove reviewed'],
  [{ status: 4 }, '订单已关闭', 'detail remove', 'remove'],
])('%j is "%s" and offers "%s" in its list, "%s" on its page', (its, state, list, page) => {
  expect(bookingState(booking(its))).toBe(state)
  // `pay` is named even without a `payorderid`; `buttonsFor` is what drops it.
  expect(named(listDeeds(booking(its)))).toBe(list)
  expect(named(detailDeeds(booking(its)))).toBe(page)
})

it('tells apart what is paid and what is still owed', () => {
  // Status 2 makes the 50.00 an 实付款, and rows without an amount, such as discounts, vanish.
  const its = { status: 2, product_price: '168.00', totalprice: '50.00', addmoney: 20, addmoneyStatus: 1 }
  expect(amountsOf(booking({ ...its, ...deposit })).map((row) => row.join(' '))).toEqual([
    '服务价格 ￥168.00',
    '实付款 ￥50.00',
    '尾款 ￥118.00 待支付',
    '补差价 ￥20.00 已支付',
  ])
})
