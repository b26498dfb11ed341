import type { CouponRecord } from '@/records/coupon'
import type { Loose } from '@/records/loose'

/** What a coupon is for: a product, a dish or a service, or a whole category of them. */
export interface CouponGood {
  id: Loose
  name?: string
  pic?: string
  /** How many pieces of it an exchange coupon gives. */
  give_num?: Loose
}

/** A coupon as the staff keep it. */
export interface StaffCoupon extends CouponRecord {
  /** 0: members can't take it. */
  status?: Loose
  /** The first and the last day on which they can. */
  starttime?: string
  endtime?: string
  /** How many have been taken. */
  getnum?: Loose
  /** For how many days one can be used. */
  yxqdays?: Loose
  /** It is for these; for everything when there are none. */
  products?: CouponGood[] | ''
  services?: CouponGood[] | ''
  categories?: CouponGood[] | ''
}
