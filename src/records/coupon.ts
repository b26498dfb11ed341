/**
 * A coupon on offer, or a member's record of one; the `id` is the one's or the other's.
 * Types: 1 and 5 money, 3 uses, 4 free freight, 10 a discount rate, 11 one unit of a product.
 */
export interface CouponRecord {
  id: number | string
  name: string
  type: number | string
  type_txt?: string
  money?: number | string
  /** Checkouts name a member's coupon and its worth so. */
  couponname?: string
  couponmoney?: number | string
  /** Tenths of a 折: 85 is 8.5折. */
  discount?: number | string
  limit_count?: number | string
  minprice?: number | string
  yxqdate?: string
  bid?: number | string
  bname?: string
  house_status?: boolean | number | string
  perlimit?: number | string
  haveget?: number | string
  stock?: number | string
  price?: number | string
  score?: number | string
  use_tongzheng?: number | string
  tongzheng?: number | string
  /** The products that a coupon of type 11 is for, joined by ",". */
  productids?: string | (number | string)[]
  /** What a pack holds. */
  pack?: CouponRecord[] | ''
}

/** A coupon that a member has; the `id` is the record's. */
export interface OwnCoupon extends CouponRecord {
  couponid?: number | string
  /** Whose it is. */
  mid?: number | string
  /** 0 can be used, 1 used, 2 expired. */
  status?: number | string
  /** Pictures of the codes that a store and its cash desk scan. */
  hexiaoqr?: string
  cashdesk_hexiaoqr?: string
}
