import type { CouponRecord } from '@/records/coupon'

/** What makes a product cheaper or safer to buy, as product pages receive it. */
export interface Promotions {
  cuxiaolist?: { tip: string; name: string }[] | ''
  couponlist?: CouponRecord[] | ''
  fuwulist?: { name: string; desc?: string }[] | ''
}
