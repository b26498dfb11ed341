/*
 * Connects coupon requests to the functions that hold the rules. Lists and details work without a
 * signed-in member, while taking, buying and opening need one. Those functions refuse by throwing,
 * so a success message is reached only when the change was made.
 */
import { memberOf, pageOf, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { members } from '../members'
import { askToPay } from '../payment/pay-orders'
import {
  allCoupons,
  couponWith,
  handOver,
  openPack,
  ownerOf,
  ownCoupons,
  recordFor,
  saleOf,
  takeCoupon,
} from './coupons'

export function couponlist(ask: Ask): AnswerOf<'ApiCoupon/couponlist'> {
  return { status: 1, data: pageOf(allCoupons(ask.data.bid, ask.session.member), ask) }
}

/** A coupon with the record that is asked for: the member's own, or one that a friend hands over. */
export function coupondetail({ data, session: { member } }: Ask): AnswerOf<'ApiCoupon/coupondetail'> {
  // A rid of 0 or none means that just the coupon is wanted; the record is then an empty text.
  const record = Number(data.rid) ? recordFor(data.rid, member) : undefined
  return { status: 1, coupon: couponWith(data.id, member), record: record ?? '' }
}

export function getcoupon(ask: Ask) {
  takeCoupon(memberOf(ask), ask.data.id)
  return { status: 1, msg: '领取成功' }
}

export function buycoupon(ask: Ask) {
  const member = memberOf(ask)
  // One piece leaves the stock here, before payment; the member gets the coupon when the sale's
  // then runs.
  const sale = saleOf(member, ask.data.id)
  return { status: 1, payorderid: askToPay(member, { ...sale, tourl: '/pagesExt/coupon/mycoupon' }) }
}

export function getcouponpack(ask: Ask) {
  // The id is that of the member's record, not of the coupon. A pack holding 1, 2 and 4 is marked
  // used and adds three records.
  openPack(memberOf(ask), ask.data.id)
  return { status: 1, msg: '已放入您的账户' }
}

export function mycoupon(ask: Ask): AnswerOf<'ApiCoupon/mycoupon'> {
  return { status: 1, data: pageOf(ownCoupons(memberOf(ask), ask.data), ask), givecheckbox: 1 }
}

export function receiveCoupon(ask: Ask) {
  const { rid } = ask.data
  // The friend's record gets a new id, so the same link finds no owner a second time and is
  // refused.
  handOver(ownerOf(rid), [rid], memberOf(ask))
  return { status: 1, msg: '领取成功' }
}

const memberWithId = (id: unknown) => members.find((member) => member.id === Number(id))
/**
 * Drops empty parts: "3,,5" gives 3 and 5, and no rids give an empty list, which handOver refuses.
 */
const ridsOf = ({ data }: Ask) =>
  String(data.rids ?? '')
    .split(',')
    .filter(Boolean)

/** Several coupons that a member hands over by one link. */
export const coupongive: Endpoint = {
  get(ask): AnswerOf<'ApiCoupon/coupongive'> {
    const giver = memberWithId(ask.data.pid)
    // Without a viewer the records come back with their codes blanked.
    const records = ridsOf(ask).map((rid) => recordFor(rid))
    return {
      status: 1,
      giver: giver && { nickname: giver.nickname, headimg: giver.headimg },
      data: records
        .flatMap((record) => record ?? [])
        .filter((record) => record.mid === giver?.id && !record.status),
    }
  },
  post(ask) {
    const friend = memberOf(ask)
    // One unusable record refuses them all, and none moves.
    handOver(memberWithId(ask.data.pid), ridsOf(ask), friend)
    return { status: 1, msg: '领取成功' }
  },
}
