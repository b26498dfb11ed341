import type { CouponRecord, OwnCoupon } from '@/records/coupon'

export interface CouponsAnswers {
  'ApiCoupon/coupondetail': {
    coupon?: CouponRecord
    /** The member's own, or one that a friend hands over. */
    record?: OwnCoupon | [] | ''
  }
  'ApiCoupon/coupongive': {
    data?: OwnCoupon[]
    giver?: { nickname: string; headimg: string }
  }
  'ApiCoupon/couponlist': { data: CouponRecord[] | '' }
  'ApiCoupon/mycoupon': {
    data: OwnCoupon[] | ''
    givecheckbox?: unknown
  }
}
