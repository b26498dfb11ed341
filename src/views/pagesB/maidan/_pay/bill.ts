import { cents, isOn, same, toList, toNumber } from '@/app'
import { asCoupon } from '@/components/goods/couponlist/coupon-words'
import type { CouponRecord } from '@/records/coupon'
import type { TillRecord } from '@/records/till'
import type { Loose } from '@/records/loose'

/** What the customer has entered and switched on. */
export interface Entry {
  money: string
  coupon: Loose
  points: boolean
  balance: boolean
  fund: boolean
}

/** The amount due and what is taken off before, in cents. The server has the last word on it. */
export interface Bill {
  discount: number
  coupon: number
  points: number
  balance: number
  fund: number
  due: number
}

const share = (amount: number, percent: number) => cents((amount * percent) / 10_000)

/** The chosen coupon, if the amount is large enough for it. */
export function usedCoupon({ couponList }: TillRecord, { coupon, money }: Entry): CouponRecord | undefined {
  const chosen = toList(couponList).find(({ id }) => same(id, coupon))
  return chosen && cents(money) >= cents(chosen.minprice) ? chosen : undefined
}

/** One deduction after the other, each from what the ones before have left. */
export function billOf(till: TillRecord, entry: Entry): Bill {
  const { userinfo: member = {}, moneydec, money_dec_rate } = till
  let due = cents(entry.money)
  const take = (amount: number) => {
    const taken = Math.max(0, Math.min(amount, due))
    due -= taken
    return taken
  }
  const level = toNumber(member.discount)
  const discount = take(level > 0 && level < 10 ? share(due, 100 - 10 * level) : 0)

  const used = usedCoupon(till, entry)
  const coupon = take(used ? worthOf(used, due) : 0)

  // A share of 0 takes no points, a missing one as many as there are.
  const percent = Number(member.scoredkmaxpercent ?? 100)
  const most = percent >= 0 && percent < 100 ? due - share(due, 100 - percent) : due
  const points = take(entry.points ? Math.min(cents(member.dkmoney), most) : 0)

  const isShared = isOn(moneydec) && entry.balance
  const balance = take(isShared ? Math.min(share(due, toNumber(money_dec_rate)), cents(member.money)) : 0)

  const wanted = share(due, toNumber(member.dedamount_maxdkpercent))
  const fund = take(entry.fund ? Math.min(wanted, cents(member.dedamount)) : 0)
  return { discount, coupon, points, balance, fund, due }
}

function worthOf(coupon: CouponRecord, due: number): number {
  if (!same(coupon.type, 10)) return cents(asCoupon(coupon).money)
  return due - share(due, toNumber(coupon.discount) || 100)
}
