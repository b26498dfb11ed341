import type { AddressRecord } from '@/records/address'
import type { BookingDay } from '@/records/booking-time'
import type { PointsOffer } from '@/records/checkout'
import type { CouponRecord } from '@/records/coupon'
import type { FormField } from '@/records/form'
import type { Loose } from '@/records/loose'

/** What is booked from one merchant. */
export interface BookingPart {
  bid: Loose
  business?: { name: string; province?: string; city?: string; district?: string; address?: string }
  prodata: BookingLine[]
  /** The same, as the server wants it back. */
  prodatastr: string
  /** What the services cost, and what is paid of that now. */
  product_price: Loose
  sell_price: Loose
  leveldk_money?: Loose
  couponList?: CouponRecord[] | ''
  /** The coupon that the server proposes. */
  couponrid?: Loose
  formdata?: FormField[] | ''
  /** 1 and 3: somebody is chosen for it, who then stands in `fw`. */
  fwpeople?: Loose
  fw?: { realname: string } | ''
}

interface BookingLine {
  product: {
    id: Loose
    name: string
    pic: string
    /** What is counted. */
    danwei?: string
    /** What is paid after the service; only a deposit is due now. */
    balance?: Loose
  }
  guige?: { id: Loose; name: string; pic?: string; sell_price: Loose }
  num: Loose
}

export interface BookingAnswer {
  /** By the merchants' `bid`. */
  allbuydata: Record<string, BookingPart>
  address?: AddressRecord | []
  linkman?: string
  tel?: string
  userinfo?: PointsOffer & { canscoredk?: Loose | boolean; discount?: Loose }
  yyset?: { iscoupon?: Loose; yuyue_success?: string }
  /** Where it can be done: 1 at the shop, 2 at the member's address, 3 at a merchant of their choice. */
  fwtypelist?: { key: Loose; name: string }[] | ''
  /** 1: it is done to a car. */
  protype?: Loose
  carinfor?: { id: Loose; infor: string } | ''
  /** The time is chosen here, not on the page of the service. */
  isdate?: Loose | boolean
  datelist?: BookingDay[] | ''
  /** Who has been assigned. */
  fw?: { id: Loose } | ''
}
