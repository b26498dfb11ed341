import type { Fields } from '../ask'
import { earn } from '../funds'
import type { Member } from '../members'
import { timeText } from '../texts'
import { sourceOf, wentBack } from './books'

/** Who pays on delivery hasn't paid before. */
export const isUnpaid = ({ paytype, collect_time }: Fields) => paytype === '货到付款' && !collect_time

/**
 * Money goes back the way it came: to the balance what the balance has paid, and to whoever has paid for somebody else.
 * What an app or the bank has paid leaves the demo. Answers whether any has gone back.
 */
export function payBack(buyer: Member, order: Fields, money: number, remark: string): boolean {
  if (!money || isUnpaid(order)) return false
  // The deposit goes back first, then what was paid after it.
  const { balance_pay_status, balance_pay_orderid, totalprice } = order
  const rest = balance_pay_status ? Math.max(0, money - Number(totalprice)) : 0
  const fromBalance =
    giveBack(buyer, order, money - rest, remark) +
    giveBack(buyer, { payorderid: balance_pay_orderid }, rest, remark)
  wentBack.add({ order, money, fromBalance, time: timeText() })
  return true
}

/** Answers how much of it goes to a balance. */
function giveBack(buyer: Member, payment: Fields, money: number, remark: string): number {
  const { payer = buyer, share } = sourceOf(payment)
  const fromBalance = Math.round(money * share * 100) / 100
  earn(payer, 'money', fromBalance, remark)
  return fromBalance
}
