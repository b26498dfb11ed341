import { refuse, type Fields } from '../ask'
import { pay } from '../funds'
import type { Member } from '../members'
import { merchants } from '../goods/goods'
import { timeText } from '../texts'

const voucher = { type: 1, type_txt: '代金券' }

/** Coupons on offer, as the server sends them: of the operator (`bid` 0) and of the merchants. */
export const coupons: Fields[] = [
  { id: 1, bid: 0, ...voucher, name: '新朋友见面礼', money: 20, minprice: 99 },
  { id: 2, bid: 0, ...voucher, name: '全场满减券', money: 30, minprice: 199 },
  { id: 3, bid: 0, type: 10, type_txt: '折扣券', name: '居家好物九折', discount: 90, minprice: 0 },
  { id: 4, bid: 0, type: 4, type_txt: '运费券', name: '包邮券', minprice: 0 },
  { id: 5, bid: 1, ...voucher, name: '春茶尝鲜券', money: 10, minprice: 59 },
  { id: 6, bid: 1, ...voucher, name: '老茶客回购券', money: 40, minprice: 199, score: 200 },
  { id: 7, bid: 2, ...voucher, name: '周末出发券', money: 50, minprice: 399 },
  { id: 8, bid: 3, ...voucher, name: '开学文具券', money: 5, minprice: 30 },
].map((coupon) => ({ perlimit: 1, stock: 500, score: 0, price: 0, ...coupon }))

/** A coupon that a member has taken. */
interface Taken {
  id: number
  mid: number
  coupon: Fields
  until: Date
  used: boolean
}

const taken: Taken[] = []
const lifetime = 30 * 24 * 3600 * 1000

/** What a customer can take for the goods of a merchant, and how often the member has. */
export function couponsOnOffer(bid: number, member?: Member): Fields[] {
  const countOf = (coupon: Fields) =>
    taken.filter((record) => record.mid === member?.id && record.coupon === coupon).length
  return coupons
    .filter((coupon) => coupon.bid === bid)
    .map((coupon) => ({ ...coupon, haveget: countOf(coupon) }))
}

export function takeCoupon(member: Member, id: unknown) {
  const coupon = coupons.find((one) => one.id === Number(id)) ?? refuse('优惠券不存在')
  const own = taken.filter((record) => record.mid === member.id && record.coupon === coupon)
  if (own.length >= coupon.perlimit) refuse('您已经领取过了')
  if (coupon.stock <= 0) refuse('已经被抢光了')
  pay(member, 'score', coupon.score, `兑换${coupon.name}`)
  coupon.stock--
  const until = new Date(Date.now() + lifetime)
  taken.push({ id: taken.length + 1, mid: member.id, coupon, until, used: false })
}

/** What a large payment brings. */
export function giftsFor(money: number): Fields[] {
  if (money < 500) return []
  return [
    { ...coupons[3], givenum: 2 },
    { ...coupons[1], givenum: 1 },
  ]
}

export function giveGifts({ id: mid }: Member, money: number) {
  const until = new Date(Date.now() + lifetime)
  for (const { id, givenum } of giftsFor(money)) {
    const coupon = coupons.find((one) => one.id === id)!
    for (let given = 0; given < givenum; given++)
      taken.push({ id: taken.length + 1, mid, coupon, until, used: false })
  }
}

/** The member's coupons for the goods of a merchant that can still be used; the `id` is the record's. */
export function couponsOf(mid: number, bid: number): Fields[] {
  return taken
    .filter((record) => record.mid === mid && record.coupon.bid === bid && !record.used)
    .filter(({ until }) => until.getTime() > Date.now())
    .map(({ id, coupon, until }) => ({
      ...coupon,
      id,
      couponid: coupon.id,
      couponname: coupon.name,
      couponmoney: coupon.money ?? 0,
      bname: merchants.find((merchant) => merchant.id === bid)?.name ?? '',
      yxqdate: timeText(until).slice(0, 16),
      is_multiselect: 1,
      not_select_coupon: 0,
    }))
}

/** With the order that it was used for. */
export function useCoupon(mid: number, id: unknown) {
  const record = taken.find((one) => one.mid === mid && one.id === Number(id) && !one.used)
  if (!record) refuse('优惠券不可用')
  else record.used = true
}

/** Its order has been closed unpaid. */
export function giveCouponBack(id: number) {
  const record = taken.find((one) => one.id === id)
  if (record) record.used = false
}
