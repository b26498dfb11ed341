import { cents, isOn, toNumber } from '@/app'
import type { PointsOffer } from '@/records/checkout'

/** How much of an amount a deduction may pay: a share in percent (type 0) or a sum of money (type 1). */
interface Limit {
  type: unknown
  percent: unknown
  money: unknown
}

/** A share of an amount, in whole cents: half a cent stays to be paid. */
const shareOf = (cents: number, percent: number) => Math.ceil((cents * percent) / 100 - 0.5)

/** How much points may pay, as the server says it. */
export const limitOf = (offer: PointsOffer): Limit => ({
  type: offer.scoremaxtype,
  percent: offer.scoredkmaxpercent,
  money: offer.scoredkmaxmoney,
})

/** The deduction within its limit. `base` is what the share is taken of, where it differs from what it is held to. */
export function limited(deduction: number, amount: number, { type, percent, money }: Limit, base = amount) {
  const share = toNumber(percent)
  if (toNumber(type) === 1) return Math.min(deduction, cents(money))
  if (toNumber(type) !== 0 || share <= 0 || share >= 100 || deduction <= shareOf(amount, share))
    return deduction
  return shareOf(base, share)
}

/** What points pay of an order in cents; some operators take none for its freight. */
export function pointsPrice(due: number, freight: number, offer: PointsOffer = {}): number {
  const worth = cents(offer.scoredk_money)
  const most = isOn(offer.scorebdkyf) ? due - freight : due
  return limited(Math.min(worth, most), due, limitOf(offer))
}
