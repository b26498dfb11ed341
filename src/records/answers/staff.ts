import type { MerchantRecord } from '@/records/merchant'
import type { AddressRecord } from '@/records/address'
import type { EntryCart } from '@/records/entry-cart'
import type { Loose } from '@/records/loose'
import type { MemberDetail, KnownMember } from '@/records/known-member'
import type { OrderLineRecord } from '@/records/order'
import type { StaffAccount, StaffRights } from '@/records/staff'
import type { StaffRecord } from '@/records/service'
import type { StaffCoupon } from '@/records/staff-coupon'
import type { StaffRefund, DepositRefund } from '@/records/refund'

export interface StaffAnswers {
  'ApiAdminBusiness/index': { datalist: Quota[] | '' }
  'ApiAdminHotelOrder/refundyajinOrder': { datalist: DepositRefund[] | '' }
  'ApiAdminIndex/index': Home
  'ApiAdminIndex/recharge': {
    money: Loose
  }
  'ApiAdminIndex/setinfo': { data?: Partial<MerchantRecord> }
  'ApiAdminIndex/setpage': StaffAccount & { showrecharge?: unknown }
  'ApiAdminMember/addmember': { data?: Partial<KnownMember> }
  'ApiAdminMember/detail': {
    member: MemberDetail
    ordershow?: Loose
    levelList?: { id: Loose; name: string }[] | ''
  }
  'ApiAdminMember/index': {
    datalist?: KnownMember[] | ''
    count?: Loose
    is_add_member?: Loose
    auth_data?: StaffRights
    /** The coupon that is sent to members. */
    couponRes?: (Pick<StaffCoupon, 'name' | 'getnum'> & { id?: Loose }) | ''
  }
  'ApiAdminOrder/getpeisonguser': {
    peisonguser?: Rider[] | ''
    /** 1: the staff choose a rider; otherwise whoever is first takes it. */
    paidantype?: Loose
    /** What a merchant pays for it, and what a rider of the operator's own gets. */
    psfee?: Loose
    ticheng?: Loose
  }
  'ApiAdminOrder/selectworker': { data: Candidate[] | '' }
  'ApiAdminOrder/shopRefundOrder': { datalist: StaffRefund[] | '' }
  'ApiAdminOrder/shopRefundOrderDetail': {
    detail: StaffRefund
    prolist?: OrderLineRecord[] | ''
  }
  'ApiAdminOrderlr/address': { data: AddressRecord[] | '' }
  'ApiAdminOrderlr/cart': EntryCart
  'ApiAdminOrderlr/getpaytype': {
    datalist?: Record<string, string> | ''
  }
  'ApiAdminQueueFree/index': { datalist: Place[] | '' }
}

export interface Rider {
  id: Loose
  realname?: string
  tel?: string
  /** How many orders they have with them. */
  dan?: Loose
  /** All of it in one text. */
  title?: string
}

interface Home extends StaffAccount {
  auth_data?: StaffRights
  todo?: {
    ship?: Loose
    /** Requests for the money of a shop order, and how many orders of other kinds wait for that, by their kind. */
    refund?: Loose
    refunds?: Record<string, Loose>
    unpaid?: Loose
    /** Of a restaurant: what its kitchen hasn't taken on yet. */
    takeaway?: Loose
    dinein?: Loose
  }
}

export interface Candidate extends StaffRecord {
  citys?: string
  age?: Loose
  juli?: Loose
  juli_unit?: string
}

export interface Quota {
  id: Loose
  logo?: string
  name?: string
  sales_quota?: Loose
  total_sales_quota?: Loose
  syquota?: Loose
}

export interface Place {
  id: Loose
  ordernum?: string
  /** 0: still waiting. */
  status?: Loose
  statusLabel?: string
  bname?: string
  mid?: Loose
  nickname?: string
  tel?: string
  money?: Loose
  money_give?: Loose
  queue_no?: Loose
  queue_noLabel?: string
  createtimeFormat?: string
  show_changeno?: unknown
}
