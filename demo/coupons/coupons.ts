import type { CouponRecord, OwnCoupon } from '@/records/coupon'
import type { GiftCoupon } from '@/records/pay-order'
import { refuse, type Fields, type Own } from '../ask'
import { staffCode } from '../drawings/qr'
import { pay } from '../funds'
import { members, type Member } from '../members'
import { sellerOf } from '../merchants/merchants'
import { ofAll, ofMember } from '../records'
import { dayText, timeText } from '../texts'

export interface Coupon extends CouponRecord {
  id: number
  bid: number
  type: number
  minprice: number
  perlimit: number
  stock: number
  score: number
  price: number
  /** What a pack holds, by ids. */
  holds?: number[]
  /** The first and the last day on which members can take it, unless the staff have taken it off sale. */
  starttime: string
  endtime: string
  isOff?: boolean
  /** Who has taken it keeps it. */
  isGone?: boolean
  /** For how many days it can be used, and how many were taken. */
  yxqdays: number
  getnum: number
  /** What it is for: everything where nothing is named. */
  products?: Named[]
  services?: Named[]
  categories?: Named[]
  /** The products and categories are those of a restaurant. */
  forMeals?: boolean
}

/** `give_num`: how many pieces it gives. */
interface Named {
  id: number
  give_num?: number
}

const common = {
  type: 1,
  type_txt: '代金券',
  minprice: 0,
  perlimit: 1,
  stock: 500,
  score: 0,
  price: 0,
  starttime: dayText(-20),
  endtime: dayText(60),
  yxqdays: 30,
  getnum: 0,
}

/** Coupons on offer: of the operator (`bid` 0) and of the merchants. */
export const coupons = ofAll<Coupon>([
  { ...common, bid: 0, name: '新朋友见面礼', money: 20, minprice: 99 },
  { ...common, bid: 0, name: '全场满减券', money: 30, minprice: 199 },
  { ...common, bid: 0, type: 10, type_txt: '折扣券', name: '居家好物九折', discount: 90 },
  { ...common, bid: 0, type: 4, type_txt: '运费券', name: '包邮券' },
  { ...common, bid: 1, name: '春茶尝鲜券', money: 10, minprice: 59 },
  { ...common, bid: 1, name: '老茶客回购券', money: 40, minprice: 199, score: 200 },
  { ...common, bid: 2, name: '周末出发券', money: 50, minprice: 399 },
  { ...common, bid: 3, name: '开学文具券', money: 5, minprice: 30 },
  { ...common, bid: 0, type: 10, type_txt: '折扣券', name: '会员日八五折', discount: 85, minprice: 100, price: 9.9 },
  { ...common, bid: 0, type: 3, type_txt: '计次券', name: '手冲咖啡卡，湖滨、运河、滨江三家门店通用', limit_count: 5, price: 88, perlimit: 0 },
  { ...common, bid: 0, type: 11, type_txt: '兑换券', name: '换一只马克杯', products: [{ id: 1 }], use_tongzheng: 1, tongzheng: 10 },
  { ...common, bid: 0, type: 51, type_txt: '收银券', name: '门店收银立减 10 元', money: 10, perlimit: 3 },
  { ...common, bid: 0, type: 20, type_txt: '券包', name: '四月生活券包', score: 100, holds: [1, 2, 4] },
  { ...common, bid: 0, type: 5, type_txt: '现金券', name: '老邻居感恩回馈，每户一张', money: 66, house_status: 1, stock: 0 },
  { ...common, bid: 4, name: '街坊常来券', money: 6, minprice: 40, forMeals: true },
]) // prettier-ignore

interface Taken {
  id: number
  coupon: Coupon
  until: Date
  used: boolean
  /** How often a coupon for several uses has been used. */
  uses?: number
  /** Its id with the friend who has handed it over. */
  from?: number
}

const day = 24 * 3600 * 1000
const sample = (id: number, days: number, used = false) => ({
  coupon: coupons.find(id),
  until: new Date(Date.now() + days * day),
  used,
})

/** What members have taken. */
const taken = ofMember<Taken>(() => [sample(10, 20), sample(12, 3), sample(12, 9, true), sample(9, -2)])

const countOf = (member: Member, coupon: Coupon) =>
  taken.of(member).rows.filter((record) => record.coupon === coupon).length

/** Kinds that pay for goods; a store takes the others. */
const isForGoods = ({ type }: Coupon) => [1, 4, 5, 10, 11].includes(type)

function offered(coupon: Coupon, member?: Member): Coupon {
  return {
    ...coupon,
    bname: sellerOf(coupon.bid).name,
    productids: coupon.forMeals ? undefined : coupon.products?.map(({ id }) => id).join(),
    yxqdate: dayText(coupon.yxqdays),
    haveget: member ? countOf(member, coupon) : 0,
    pack: coupon.holds?.map((id) => coupons.find(id)),
  }
}

/** 1 not yet, 2 now, 3 no longer. */
export function stageOf({ starttime, endtime }: Coupon) {
  const today = dayText()
  return starttime > today ? 1 : endtime < today ? 3 : 2
}

const isOnOffer = (coupon: Coupon) => !coupon.isOff && !coupon.isGone && stageOf(coupon) === 2

/** All that members can take, of one merchant or of all. */
export function allCoupons(bid: unknown, member?: Member): Coupon[] {
  return coupons.rows
    .filter((coupon) => isOnOffer(coupon) && (!Number(bid) || coupon.bid === Number(bid)))
    .map((coupon) => offered(coupon, member))
}

export function couponWith(id: unknown, member?: Member): Coupon | undefined {
  const coupon = coupons.rows.find((row) => row.id === Number(id) && !row.isGone)
  return coupon && offered(coupon, member)
}

/** What a customer can take for the goods of a merchant, and how often the member has. */
export function couponsOnOffer(wanted: number, member?: Member): Coupon[] {
  return coupons.rows
    .filter((coupon) => isOnOffer(coupon) && coupon.bid === wanted && isForGoods(coupon) && coupon.stock)
    .map((coupon) => offered(coupon, member))
}

/** A coupon that may be taken: refuses when the member has enough of it, or there are none left. */
function available(member: Member, id: unknown): Coupon {
  const coupon = coupons.find(id, '优惠券不存在')
  if (!isOnOffer(coupon)) refuse('现在不能领取')
  if (coupon.perlimit && countOf(member, coupon) >= coupon.perlimit) refuse('您已经领取过了')
  if (coupon.stock <= 0) refuse('已经被抢光了')
  return coupon
}

export function takeCoupon(member: Member, id: unknown) {
  const coupon = available(member, id)
  const { name, price, score, use_tongzheng, tongzheng } = coupon
  if (use_tongzheng) pay(member, 'tongzheng', Number(tongzheng), `兑换${name}`)
  else if (price) refuse('请先购买')
  else pay(member, 'score', score, `兑换${name}`)
  coupon.stock--
  give(member, coupon)
}

/** What a coupon costs, and what its payment brings. */
export function saleOf(member: Member, id: unknown) {
  const coupon = available(member, id)
  if (!coupon.price) refuse('无需购买')
  coupon.stock--
  return { title: coupon.name, money: coupon.price, then: () => give(member, coupon) }
}

/** The coupons of a pack take its place. */
export function openPack(member: Member, rid: unknown) {
  const { coupon } = usable(member, rid)
  if (!coupon.holds) refuse('这不是券包')
  taken.of(member).change(rid, { used: true })
  for (const id of coupon.holds) give(member, coupons.find(id))
}

const statusOf = ({ used, until }: Taken) => (used ? 1 : until.getTime() > Date.now() ? 0 : 2)

function usable(member: Member, rid: unknown): Taken {
  const record = taken.of(member).find(rid, '优惠券已被领取')
  if (statusOf(record)) refuse('优惠券已失效')
  return record
}

/** A record as its member, and a friend who is to have it, see it. */
function shown(record: Taken, member: Member): Own<OwnCoupon> {
  const { id, coupon, until } = record
  const code = (kind: string) => staffCode(kind, id)
  return {
    ...offered(coupon),
    id,
    mid: member.id,
    couponid: coupon.id,
    yxqdate: timeText(until).slice(0, 16),
    status: statusOf(record),
    hexiaoqr: isForGoods(coupon) || coupon.holds ? '' : code('coupon'),
    cashdesk_hexiaoqr: coupon.type === 51 ? code('cashdesk') : '',
  }
}

export function ownCoupons(member: Member, { st, bid }: Fields): Own<OwnCoupon>[] {
  return taken
    .of(member)
    .rows.filter(
      (record) => statusOf(record) === Number(st) && (!Number(bid) || record.coupon.bid === Number(bid)),
    )
    .map((record) => shown(record, member))
}

/** A record as `viewer` sees it: their own, also by the link it came by, or one that a friend hands over. */
export function recordFor(rid: unknown, viewer?: Member): Own<OwnCoupon> | undefined {
  const id = Number(rid)
  const own = viewer && taken.of(viewer).rows.find((record) => record.id === id || record.from === id)
  if (own) return shown(own, viewer)
  const owner = ownerOf(rid)
  return owner && { ...shown(taken.of(owner).find(rid), owner), hexiaoqr: '', cashdesk_hexiaoqr: '' }
}

/** Who has the record now. */
export function ownerOf(rid: unknown): Member | undefined {
  return members.find((member) => taken.of(member).rows.some(({ id }) => id === Number(rid)))
}

/** A record whose code the staff have scanned, and how it is used so often. */
export function couponForStaff(code: string) {
  const member = ownerOf(code)
  if (!member) return undefined
  const record = taken.of(member).find(code)
  const { coupon, until, uses = 0 } = record
  const left = Number(coupon.limit_count ?? 1) - uses
  return {
    member,
    bid: coupon.bid,
    record: {
      type: coupon.type,
      type_txt: coupon.type_txt,
      couponname: coupon.name,
      money: coupon.money,
      minprice: coupon.minprice,
      limit_count: coupon.limit_count,
      used_count: uses,
      limit_perday: 2,
      show_addnum: coupon.type === 3 ? 1 : 0,
      status: statusOf(record),
      starttime: timeText(new Date(until.getTime() - coupon.yxqdays * day)).slice(0, 10),
      endtime: timeText(until).slice(0, 10),
      usetips: '请在结账前出示，不与其他优惠同享。',
    },
    fault: ['', '该优惠券已使用', '该优惠券已过期'][statusOf(record)] || undefined,
    use(count: number) {
      if (count > left) refuse(`只剩${left}次可用`)
      Object.assign(record, { uses: uses + count, used: count === left })
    },
  }
}

/** The cards for several uses that a member has. */
export const countCardsOf = (member: Member): Fields[] =>
  taken
    .of(member)
    .rows.filter(({ coupon }) => coupon.type === 3)
    .map(({ id, coupon, uses = 0, until }) => ({
      id,
      couponname: coupon.name,
      limit_count: coupon.limit_count,
      used_count: uses,
      endtime: timeText(until).slice(0, 10),
    }))

/** A friend takes what the giver hands over; all of it, or nothing. */
export function handOver(giver: Member | undefined, rids: unknown[], friend: Member) {
  if (!giver || !rids.length) refuse('优惠券不存在')
  if (giver === friend) refuse('不能领取自己送出的优惠券')
  const records = rids.map((rid) => usable(giver, rid))
  for (const { id, ...record } of records) {
    taken.of(giver).remove(id)
    taken.of(friend).add({ ...record, from: id })
  }
}

function give(member: Member, coupon: Coupon) {
  coupon.getnum++
  taken.of(member).add({ coupon, until: new Date(Date.now() + coupon.yxqdays * day), used: false })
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

/** A coupon that names nothing is for everything. */
export const isForAll = ({ products = [], services = [], categories = [] }: Fields) =>
  ![products, services, categories].flat().length

/** Kinds that pay an amount at a till. */
const isForTill = ({ type }: Coupon) => [1, 5, 10, 51].includes(type)

/** The member's coupons for the goods of a merchant, or its till, that can still be used; the `id` is the record's. */
export function couponsOf(member: Member, bid: number, isMeant = isForGoods): Own<OwnCoupon>[] {
  return taken
    .of(member)
    .rows.filter((record) => record.coupon.bid === bid && isMeant(record.coupon) && !statusOf(record))
    .map((record) => ({
      ...shown(record, member),
      couponname: record.coupon.name,
      couponmoney: record.coupon.money ?? 0,
      is_multiselect: 1,
      not_select_coupon: 0,
    }))
}

export const tillCouponsOf = (member: Member, bid: number) =>
  couponsOf(member, bid, isForTill).filter(isForAll)

/** Those of the operator that take something off whatever costs as much as this. */
export const amountCoupons = (member: Member, sum = Infinity) =>
  couponsOf(member, 0).filter(
    (coupon) => isForAll(coupon) && coupon.type === 1 && coupon.money && sum >= coupon.minprice,
  )

/** Spends a coupon with an order, or gives it back with one that was closed unpaid. Each order gets one piece. */
export function useCoupon(member: Member, id: unknown, used = true) {
  const record = taken.of(member).find(id)
  const { products = [], type } = record.coupon
  const pieces = type === 11 ? Math.max(1, ...products.map(({ give_num = 1 }) => give_num)) : 1
  record.uses = (record.uses ?? 0) + (used ? 1 : -1)
  record.used = record.uses >= pieces
}
