import { cents, fromCents, toNumber } from '@/app'
import { entryFault } from './refund-entry'
import type { Loose } from '@/records/loose'
import type { RefundBase, RefundLine } from '@/records/refund'

/** Whether so many units of a line may be chosen. */
export function isOffered({ num, refund_num }: RefundLine, wanted: number): boolean {
  return Number.isInteger(wanted) && wanted >= 0 && wanted <= toNumber(num) - toNumber(refund_num)
}

/** The largest amount for the chosen units: what was paid for them, never more than what is left to refund. */
export function amountFor(lines: RefundLine[], chosen: number[], base: RefundBase): string {
  const units = chosen.reduce((sum, num) => sum + num, 0)
  const most = cents(base.returnTotalprice)
  // The server knows what a line has cost that came without its price.
  if (lines.some(({ real_totalprice }, place) => chosen[place] && real_totalprice == null))
    return fromCents(most)
  if (units === toNumber(base.totalNum) || units === toNumber(base.canRefundNum)) return fromCents(most)
  return fromCents(Math.min(paidFor(lines, chosen), most))
}

/** What was paid for the chosen units, in cents: rounded once, and a whole line to its cent. */
export function paidFor(lines: RefundLine[], chosen: number[]): number {
  const paid = lines.reduce((sum, { real_totalprice, num }, place) => {
    const share = chosen[place] === toNumber(num) ? 1 : chosen[place] / toNumber(num)
    return sum + toNumber(real_totalprice) * share
  }, 0)
  return cents(paid)
}

/** The first thing that keeps the request from being sent. */
export function refundFault(chosen: number[], reason: string, money: Loose, most: Loose): string | undefined {
  if (!chosen.some((num) => num > 0)) return '请选择要退款的商品'
  return entryFault(reason, money, most)
}
