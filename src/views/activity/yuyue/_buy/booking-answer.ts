import type { AddressRecord } from '@/records/address'
import type { BookingDay } from '@/records/booking-time'
import type { PointsOffer } from '@/records/checkout'
import type { CouponRecord } from '@/records/coupon'
import type { FormField } from '@/records/form'

type Value = number | string

/** What is booked from one merchant. */
export interface BookingPart {
  bid: Value
  business?: { name: string; province?: string; city?: string; district?: string; address?: string }
  prodata: BookingLine[]
  /** The same, as the server wants it back. */
  prodatastr: string
  /** What the services cost, and what is paid of that now. */
  product_price: Value
  sell_price: Value
  leveldk_money?: Value
  couponList?: CouponRecord[] | ''
  /** The coupon that the server proposes. */
  couponrid?: Value
  formdata?: FormField[] | ''
  /** 1 and 3: somebody is chosen for it, who then stands in `fw`. */
  fwpeople?: Value
  fw?: { realname: string } | ''
}

interface BookingLine {
  product: {
    id: Value
    name: string
    pic: string
    /** What is counted. */
    danwei?: string
    /** What is paid after the service; only a deposit is due now. */
    balance?: Value
  }
  guige?: { id: Value; name: string; pic?: string; sell_price: Value }
  num: Value
}

export interface BookingAnswer {
  /** By the merchants' `bid`. */
  allbuydata: Record<string, BookingPart>
  address?: AddressRecord | []
  linkman?: string
  tel?: string
  userinfo?: PointsOffer & { canscoredk?: Value | boolean; discount?: Value }
  yyset?: { iscoupon?: Value; yuyue_success?: string }
  /** Where it can be done: 1 at the shop, 2 at the member's address, 3 at a merchant of their choice. */
  fwtypelist?: { key: Value; name: string }[] | ''
  /** 1: it is done to a car. */
  protype?: Value
  carinfor?: { id: Value; infor: string } | ''
  /** The time is chosen here, not on the page of the service. */
  isdate?: Value | boolean
  datelist?: BookingDay[] | ''
  /** Who has been assigned. */
  fw?: { id: Value } | ''
}
