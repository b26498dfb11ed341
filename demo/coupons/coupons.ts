import type { CouponRecord } from '@/records/coupon'
import type { GiftCoupon } from '@/records/pay-order'
import { refuse, type Fields } from '../ask'
import { pay } from '../funds'
import type { Member } from '../members'
import { sellerOf } from '../merchants/merchants'
import { ofAll, ofMember } from '../records'
import { timeText } from '../texts'

interface Coupon extends CouponRecord {
  bid: number
  minprice: number
  perlimit: number
  stock: number
  score: number
}

const common = { type: 1, type_txt: '代金券', perlimit: 1, stock: 500, score: 0, price: 0 }

/** Coupons on offer: of the operator (`bid` 0) and of the merchants. */
const coupons = ofAll<Coupon>([
  { ...common, bid: 0, name: '新朋友见面礼', money: 20, minprice: 99 },
  { ...common, bid: 0, name: '全场满减券', money: 30, minprice: 199 },
  { ...common, bid: 0, type: 10, type_txt: '折扣券', name: '居家好物九折', discount: 90, minprice: 0 },
  { ...common, bid: 0, type: 4, type_txt: '运费券', name: '包邮券', minprice: 0 },
  { ...common, bid: 1, name: '春茶尝鲜券', money: 10, minprice: 59 },
  { ...common, bid: 1, name: '老茶客回购券', money: 40, minprice: 199, score: 200 },
  { ...common, bid: 2, name: '周末出发券', money: 50, minprice: 399 },
  { ...common, bid: 3, name: '开学文具券', money: 5, minprice: 30 },
])

/** What members have taken. */
const taken = ofMember<{ id: number; coupon: Coupon; until: Date; used: boolean }>()
const lifetime = 30 * 24 * 3600 * 1000

const countOf = (member: Member, coupon: Coupon) =>
  taken.of(member).rows.filter((record) => record.coupon === coupon).length

/** What a customer can take for the goods of a merchant, and how often the member has. */
export function couponsOnOffer(wanted: number, member?: Member): Coupon[] {
  return coupons.rows
    .filter(({ bid }) => bid === wanted)
    .map((coupon) => ({ ...coupon, haveget: member ? countOf(member, coupon) : 0 }))
}

export function takeCoupon(member: Member, id: unknown) {
  const coupon = coupons.find(id, '优惠券不存在')
  if (countOf(member, coupon) >= coupon.perlimit) refuse('您已经领取过了')
  if (coupon.stock <= 0) refuse('已经被抢光了')
  pay(member, 'score', coupon.score, `兑换${coupon.name}`)
  coupon.stock--
  give(member, coupon)
}

function give(member: Member, coupon: Coupon) {
  taken.of(member).add({ coupon, until: new Date(Date.now() + lifetime), used: false })
}

/** A coupon that the member has won. */
export function giveCoupon(member: Member, id: number) {
  give(member, coupons.find(id))
}

const gifts: [id: number, count: number][] = [[4, 2], [2, 1]] // prettier-ignore

/** What a large payment brings. */
export function giftsFor(money: number): GiftCoupon[] {
  return money < 500 ? [] : gifts.map(([id, givenum]) => ({ ...coupons.find(id), givenum }))
}

export function giveGifts(member: Member, money: number) {
  for (const { id, givenum } of giftsFor(money))
    for (let given = 0; given < Number(givenum); given++) give(member, coupons.find(id))
}

/** The member's coupons for the goods of a merchant that can still be used; the `id` is the record's. */
export function couponsOf(member: Member, bid: number): Fields[] {
  return taken
    .of(member)
    .rows.filter(({ coupon, until, used }) => coupon.bid === bid && !used && until.getTime() > Date.now())
    .map(({ id, coupon, until }) => ({
      ...coupon,
      id,
      couponid: coupon.id,
      couponname: coupon.name,
      couponmoney: coupon.money ?? 0,
      bname: sellerOf(bid).name,
      yxqdate: timeText(until).slice(0, 16),
      is_multiselect: 1,
      not_select_coupon: 0,
    }))
}

/** Spends a coupon with an order, or gives it back with one that was closed unpaid. */
export function useCoupon(member: Member, id: unknown, used = true) {
  taken.of(member).change(id, { used })
}
