import { same, toNumber } from '@/app/values'
import type { CouponRecord } from '@/records/coupon'

/** What a coupon is worth, in large type. */
export function worthOf({ type, money, discount, limit_count, type_txt = '' }: CouponRecord): string {
  if (same(type, 1) || same(type, 5)) return `￥${toNumber(money)}`
  if (same(type, 10)) return `${toNumber(discount) / 10}折`
  if (same(type, 3)) return `${limit_count}次`
  return type_txt
}

/** From which amount it counts; nothing for kinds without a threshold. */
export function thresholdOf({ type, minprice }: CouponRecord): string {
  if (![1, 4, 5, 10].some((kind) => same(type, kind))) return ''
  return toNumber(minprice) > 0 ? `满${toNumber(minprice)}元可用` : '无门槛'
}
