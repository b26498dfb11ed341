import { cents, same, toList, toNumber } from '@/app'
import { chosenPromotions } from '@/components/checkout/promotions'
import type { Promotion } from '@/records/checkout'
import type { CouponRecord } from '@/records/coupon'
import type { DishOrder } from '@/records/dish-checkout'

/** What the member has chosen for one restaurant's dishes, by ids, so that it outlives a new answer. */
export interface DishChoice {
  /** 0 for none; nothing is as the server proposes. */
  coupon?: number | string
  promotions?: Promotion[]
  /** By the field of the order: "message", "field1" ... */
  texts: Record<string, string>
}

/** What one restaurant's order comes to, in cents. */
export interface DishPrices {
  goods: number
  member: number
  reduction: number
  coupon: number
  /** Below 0 it makes the order cheaper. */
  promotion: number
  /** What a coupon takes off the freight. */
  freeFreight?: number
  total: number
}

export function couponOf({ couponList, couponrid }: DishOrder, choice: DishChoice): CouponRecord | undefined {
  return toList(couponList).find(({ id }) => same(id, choice.coupon ?? couponrid))
}

/** What the dishes cost before coupon and promotion, in cents. */
export function pricesBefore({ product_price, leveldk_money, manjian_money }: DishOrder) {
  return { goods: cents(product_price), member: cents(leveldk_money), reduction: cents(manjian_money) }
}

/** What a promotion changes, in cents: below 0 it makes the order cheaper. */
export function promotionPrice(order: DishOrder, promotion: Promotion): number {
  const { type, money } = promotion
  if (same(type, 1) || same(type, 6)) return 0 - cents(money)
  if (same(type, 3)) return cents(money)
  if (!same(type, 4) && !same(type, 5)) return 0
  const { goods, member, reduction } = pricesBefore(order)
  const left = cents(order.not_cuxiao_price)
  return 0 - saved(Math.max(0, goods - member - reduction - left), promotion)
}

/** What a rate in tenths takes off an amount in cents: 8 takes a fifth. */
export const saved = (amount: number, { zhekou }: Promotion) =>
  cents((amount * (10 - toNumber(zhekou))) / 1000)

const unwritten = { message: '', field1: '', field2: '', field3: '', field4: '', field5: '' }

/** One restaurant's order as the server takes it: choices by their ids, and never an amount. */
export function dishBody(order: DishOrder, choice: DishChoice, texts = choice.texts) {
  return {
    bid: order.bid,
    prodata: order.prodatastr,
    cuxiaoid: chosenPromotions(order, choice)[0]?.id ?? '',
    couponrid: couponOf(order, choice)?.id ?? 0,
    ...unwritten,
    ...texts,
  }
}
