import { oneOf, refuse, type Fields } from '../ask'
import { useCoupon } from '../coupons/coupons'
import { earn, pay } from '../funds'
import type { Member } from '../members'

const pointsPerCent = 1
/** How much of an order points may pay. */
export const pointsPercent = 50

/** The points that each member's newest checkout has reckoned with. */
const toldPoints = new Map<Member, number>()

export function worthOfPoints(member: Member): Fields {
  const { score } = member.funds
  toldPoints.set(member, score)
  return {
    score2money: 0.01 / pointsPerCent,
    scoredk_money: (score / pointsPerCent / 100).toFixed(2),
    scoremaxtype: 0,
    scoredkmaxpercent: pointsPercent,
  }
}

/** The coupon that is asked for, if any; refuses one that doesn't fit. */
export const chosenCoupon = (fitting: Fields[], id: unknown) =>
  Number(id) ? oneOf(fitting, id, '优惠券不可用') : undefined

/** What a coupon takes off this amount; cents, as all amounts here. */
export function worthOfCoupon(coupon: Fields | undefined, due: number): number {
  const { type, money = 0, discount } = coupon ?? {}
  return Math.min(due, type === 10 ? Math.round((due * (100 - discount)) / 100) : money * 100)
}

/** How much of this amount is paid by points, where the member wants that. */
export function paidByPoints(member: Member, due: number, wanted: unknown): number {
  if (!Number(wanted)) return 0
  const { score } = member.funds
  const paidBy = (points: number) =>
    Math.min(Math.floor(points / pointsPerCent), Math.round((due * pointsPercent) / 100))
  // Nobody pays another total than the one they have seen.
  if (paidBy(toldPoints.get(member) ?? score) !== paidBy(score)) refuse('积分已变化，请重新核对金额')
  return paidBy(score)
}

/** What balance and points had taken off an order comes back by the same share as the rest of its money. */
export function returnShare(member: Member, { dec_money = 0, scoredk_money = 0 }: Fields, share: number) {
  const cents = (amount: unknown) => Math.round(Number(amount) * share * 100)
  earn(member, 'money', cents(dec_money) / 100, '退款')
  earn(member, 'score', cents(scoredk_money) * pointsPerCent, '退款')
}

interface Spent {
  points?: number
  balance?: number
  coupons?: (Fields | undefined)[]
}

/** Takes from the member what makes an order cheaper. The answer gives it back, for an order that is closed. */
export function spend(member: Member, { points = 0, balance = 0, coupons = [] }: Spent, remark = '购物抵扣') {
  const use = (used: boolean) => coupons.forEach((coupon) => coupon && useCoupon(member, coupon.id, used))
  pay(member, 'score', points * pointsPerCent, remark)
  pay(member, 'money', balance / 100, remark)
  use(true)
  return () => {
    use(false)
    earn(member, 'score', points * pointsPerCent, '订单关闭退回')
    earn(member, 'money', balance / 100, '订单关闭退回')
  }
}
