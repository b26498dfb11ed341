import type { AddressRecord } from './address'
import type { DeliveryOption, PointsOffer } from './checkout'
import type { CouponRecord } from './coupon'
import type { Loose } from '@/records/loose'

/** What a checkout of one merchant's goods gets from the server, whichever line sells them. */
export interface LineCheckoutAnswer {
  product: { id: Loose; bid?: Loose; name: string; pic: string; freighttype?: Loose; contact_require?: Loose }
  business?: { name: string }
  address?: AddressRecord | []
  /** The contact that the member has used before. */
  linkman?: string
  tel?: string
  freightList: DeliveryOption[]
  couponList?: CouponRecord[] | ''
  userinfo?: PointsOffer & { discount?: Loose }
  /** 1: addresses are points on a map. */
  havetongcheng?: Loose
  /** 1: the stores want to know how far the member is. */
  needLocation?: Loose
}
