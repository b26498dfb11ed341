import { filled, same, toNumber, yuan } from '@/app'
import type { CouponRecord } from '@/records/coupon'

/** What a coupon is worth, in large type. */
export function worthOf({ type, money, discount, limit_count, type_txt = '' }: CouponRecord): string {
  if (same(type, 1) || same(type, 5)) return `￥${yuan(money)}`
  if (same(type, 10)) return `${toNumber(discount) / 10}折`
  if (same(type, 3)) return filled`${limit_count}次`
  return type_txt
}

/** From which amount it counts; nothing for kinds without a threshold. */
export function thresholdOf({ type, minprice }: CouponRecord): string {
  if (![1, 4, 5, 10].some((kind) => same(type, kind))) return ''
  return toNumber(minprice) > 0 ? `满${toNumber(minprice)}元可用` : '无门槛'
}

/** A member's coupon under the names of a coupon on offer: checkouts and lists call name and worth otherwise. */
export function asCoupon<T extends CouponRecord>(record: T): T {
  return {
    ...record,
    name: record.couponname ?? record.name,
    money: record.money ?? record.couponmoney,
  }
}

/** The goods that a coupon on offer can be used for; nothing for kinds that a store takes. */
export function goodsLink({ id, type, bid }: CouponRecord): string | undefined {
  if (![1, 4, 5, 10, 11].some((kind) => same(type, kind))) return undefined
  return `/pages/shop/prolist?cpid=${id}${toNumber(bid) > 0 ? `&bid=${bid}` : ''}`
}
