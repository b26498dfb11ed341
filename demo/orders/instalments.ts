/*
 * Splits an order's price into three periods and asks the member to pay one or all of them. The
 * periods live on the order, and a payment's callback marks them as paid.
 */
import type { InstalmentPeriod } from '@/records/order'
import { refuse } from '../ask'
import type { Member } from '../members'
import type { Order } from './order'
import { askToPay } from '../payment/pay-orders'
import { dayText } from '../texts'

/** Three parts; the last one takes the odd cents. */
export function periodsOf(order: Order): InstalmentPeriod[] {
  // Counting in whole cents keeps the sum exact: 100.00 gives 33.33, 33.33 and 33.34.
  const total = Math.round(Number(order.totalprice) * 100)
  const part = Math.floor(total / 3)
  // Made once and then kept, as making them anew would lose which are paid.
  order.periods ??= [part, part, total - 2 * part].map((cents, place) => ({
    fenqi_num: place + 1,
    status: 0,
    fenqi_money: (cents / 100).toFixed(2),
    fenqi_give_num: 1,
    end_paytime: dayText(30 * place + 7),
  }))
  return order.periods
}

/** The next period, or all that are left. The first one paid gets the order going. */
export function payPeriods(member: Member, order: Order, isAll: boolean): number {
  const open = periodsOf(order).filter(({ status }) => status === 0)
  const chosen = isAll ? open : open.slice(0, 1)
  if (!chosen.length) refuse('没有待支付的分期')
  return askToPay(member, {
    title: '分期付款',
    restOf: order.ordernum,
    money: chosen.reduce((cents, { fenqi_money }) => cents + Math.round(Number(fenqi_money) * 100), 0) / 100,
    tourl: `/pagesExt/order/detail?id=${order.id}`,
    // Runs once the money is paid. Only an order of status 0 takes over the payment's fields, so a
    // later period doesn't set back one that has moved on.
    then(payment) {
      for (const period of chosen) period.status = 1
      if (order.status === 0) Object.assign(order, payment)
    },
  })
}
