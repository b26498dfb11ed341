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
  const { payer = buyer, share } = sourceOf(order)
  const fromBalance = Math.round(money * share * 100) / 100
  earn(payer, 'money', fromBalance, remark)
  wentBack.add({ order, money, fromBalance, time: timeText() })
  return true
}
