/*
 * Checks that money which several books show is counted once in each. The books of the operator
 * and two merchants are read before and after a top-up, two purchases and two refunds, and the
 * differences are compared, so other records of the day don't disturb the numbers.
 */
import { expect, test } from 'vitest'
import { asking } from '../ask-for-test'
import { earn } from '../funds'
import { newOrder } from '../orders/order'
import { orders } from '../orders/orders'
import { payBack } from '../payment/pay-back'
import { askToPay, payOrders, settle } from '../payment/pay-orders'
import '../staff/ApiAdminOrder-lists'
import { index } from './ApiAdminFinance'

const booksOf = (account: string) => index(asking('13900000000', account)()).today!

/** What has come and gone since; `money` is all of it. */
function since(account: string) {
  // Read once, when `since` is called, so that has to happen before any money moves; the function
  // it returns reads the books anew.
  const before = booksOf(account)
  return () =>
    Object.fromEntries(
      Object.entries(booksOf(account)).map(([name, now]) => [
        name,
        Math.round((Number(now) - Number(before[name as 'money'])) * 100) / 100,
      ]),
    )
}

test('what came in once is counted once, for the operator and for its merchant', () => {
  const { member } = asking('13100000041')().session
  orders.of(member!)
  const [operator, tea, noodles] = ['admin', 'tea', 'noodles'].map(since)
  const bought = (totalprice: string, fromBalance: number) => {
    const order = orders.of(member!).add(newOrder({ bid: 1, totalprice, prolist: [] }))
    settle(payOrders.find(askToPay(member!, { orders: [order] })), member!, [2, '微信支付'], fromBalance)
    return order
  }
  earn(member!, 'money', 100, '充值')
  const [paid, mixed] = [bought('40.00', 40), bought('30.00', 10)]
  // The balance paid 40 of the 40 and 10 of the 30, so the sales bring the operator only 20 beside
  // the top-up of 100.
  expect(operator()).toEqual({ money: 120, order: 20, maidan: 0, recharge: 100, refund: 0 })
  expect(tea()).toEqual({ money: 70, order: 70, maidan: 0, refund: 0 })

  payBack(member!, paid, 40, '退款')
  payBack(member!, mixed, 15, '退款')
  // The 40 came wholly from the balance and costs the operator nothing; of the 15, a third (10 of
  // 30) did too, which leaves 10.
  expect(operator()).toMatchObject({ money: 110, refund: -10 })
  expect(tea()).toMatchObject({ money: 15, refund: -55 })
  expect(noodles()).toMatchObject({ money: 0 })
})
