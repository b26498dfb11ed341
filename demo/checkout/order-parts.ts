import type { BuyCoupon } from '@/records/shop-checkout'
import { refuse, type Ask, type Fields, type Own } from '../ask'
import { levelDiscount } from '../member/levels'
import type { Member } from '../members'
import { basketsOf, type Basket, type BasketLine } from './baskets'
import { couponsOf } from '../coupons/coupons'
import { namesGood, reachOf } from '../coupons/reach'
import { hasMemberPrice } from '../goods/member-prices'
import { readDelivery, type ChosenDelivery } from './delivery-choice'
import { packagingPrice } from './packagings'
import { addedBy, changeBy, promotionsOf } from './promotions'

/** One merchant's part of an order, with all that has been found to fit; amounts in cents. */
export interface OrderPart {
  basket: Basket
  delivery: ChosenDelivery
  coupons: Fields[]
  /** Goods that promotions add. */
  added: BasketLine[]
  memberDiscount: number
  reduction: number
  promotion: number
  freight: number
  packaging: number
  invoice: number
  total: number
  entry: Fields
}

/** What merchants add for an invoice, in percent. */
export const invoiceRates: Record<number, number> = { 0: 0, 1: 6 }

/** For the operator's own goods, and those of merchants that have a price for members. */
export function memberDiscountOf(member: Member, { bid, lines }: Basket): number {
  const reduced = lines.filter(({ good }) => !bid || hasMemberPrice(good))
  const sum = reduced.reduce((all, { price, num }) => all + price * num, 0)
  return Math.round((sum * levelDiscount(member)) / 100)
}

/** The member's coupons that the order reaches. */
export function couponsFor(member: Member, basket: Basket): Own<BuyCoupon>[] {
  const { bid, sum } = basket
  const sold = basket.lines.map(({ good, price, num }) => ({ isNamed: namesGood(good), cents: price * num }))
  return reaching(couponsOf(member, bid), sum, sold)
}

/** Those that count for what is bought, each with what its discount is for. */
export function reaching<T extends Fields>(
  coupons: T[],
  sum: number,
  sold: Parameters<typeof reachOf>[2],
): T[] {
  return coupons
    .map((coupon) => ({ coupon, reach: reachOf(coupon, sum, sold) }))
    .filter(({ coupon, reach }) => reach > 0 && coupon.minprice * 100 <= reach)
    .map(({ coupon, reach }) => ({ ...coupon, thistotalprice: (reach / 100).toFixed(2) }))
}

export const couponLimit = (bid: number) => (bid === 0 ? 2 : 1)

/** Refuses whatever doesn't fit; until then nothing has been taken from anybody. */
export function readPart(ask: Ask, member: Member, entry: Fields): OrderPart {
  const [basket, other] = basketsOf(entry.prodata, {
    code: ask.data.discount_code_zc,
    agreed: entry.prodataList,
  })
  if (other || basket.bid !== Number(entry.bid)) refuse('商品与商家不符')
  const delivery = readDelivery(ask, member, entry, basket)

  const couponIds = String(entry.couponrid || '')
    .split(',')
    .filter(Boolean)
  if (new Set(couponIds).size > couponLimit(basket.bid)) refuse('优惠券超过可用张数')
  const coupons = couponIds.map((id) => found(couponsFor(member, basket), id) ?? refuse('优惠券不可用'))
  const promotions = [entry.cuxiaoid || []]
    .flat()
    .map((id) => found(promotionsOf(basket), id) ?? refuse('促销活动不可用'))

  const amounts = {
    memberDiscount: memberDiscountOf(member, basket),
    reduction: coupons.reduce((sum, coupon) => sum + worthOf(coupon, basket), 0),
    promotion: promotions.reduce((sum, promotion) => sum + changeBy(promotion), 0),
    freight: coupons.some(({ type }) => type === 4) ? 0 : delivery.price,
    packaging: packagingPrice(basket, entry.weightids),
  }
  const goods = basket.sum - amounts.memberDiscount - amounts.reduction + amounts.promotion
  const net = Math.max(0, goods) + amounts.freight + amounts.packaging
  const invoice = entry.invoice ? Math.round((net * (invoiceRates[basket.bid] ?? 0)) / 100) : 0
  return {
    basket,
    delivery,
    coupons,
    added: addedBy(promotions),
    ...amounts,
    invoice,
    total: net + invoice,
    entry,
  }
}

const found = <T extends Fields>(rows: T[], id: unknown) => rows.find((row) => row.id === Number(id))

/** The goods of which a coupon brings one piece. */
const lineFor = ({ productids }: Fields, { lines }: Basket) =>
  lines.find(({ good }) => String(productids).split(',').includes(String(good.id)))

function worthOf(coupon: Fields, basket: Basket): number {
  const { type, money = 0, discount, thistotalprice } = coupon
  if (type === 4) return 0
  if (type === 11) return lineFor(coupon, basket)?.price ?? 0
  return type === 10 ? Math.round(thistotalprice * (100 - discount)) : money * 100
}
