/*
 * Types one hotel reply: a count and a list of coupons.
 */
import type { Loose } from '@/records/loose'
import type { CouponRecord } from '@/records/coupon'

export interface HotelsAnswers {
  'ApiHotel/getYajin': {
    yjcount?: Loose
    couponlist?: CouponRecord[] | ''
  }
}
