/*
 * Types the server's answers about booking, keyed by the path of the request; nothing here runs or
 * checks them. The two families of paths are not interchangeable: `peodetail` gives a `Person` in
 * one and a `Master` in the other, and `peocategory` differs likewise. Where a list may also be
 * `''`, rule that out before calling array methods on it.
 */
import type { AddressRecord } from '@/records/address'
import type { BookingDay } from '@/records/booking-time'
import type { Category } from '@/records/category'
import type { FollowedShop, MerchantRecord } from '@/records/merchant'
import type { Loose } from '@/records/loose'
import type { ReviewRecord } from '@/records/review'
import type { StaffRecord, ServiceRecord, MasterRecord } from '@/records/service'
import type { VehicleRecord } from '@/records/book'

/**
 * `getdlist` mixes two kinds of record without a field here that tells them apart, so the caller
 * must know which it asked for.
 */
export interface BookingAnswers {
  'ApiYuyue/getdlist': { data: (ServiceRecord | ReviewRecord)[] | '' }
  'ApiYuyue/peocategory': {
    data?: Category[] | ''
  }
  'ApiYuyue/peodetail': {
    data: Person
  }
  'ApiYuyue/selectbusiness': { datalist: MerchantRecord[] | '' }
  'ApiYuyue/selectpeople': { data: StaffRecord[] | '' }
  'ApiYuyue2/buy': {
    allbuydata: {
      skillId: Loose
      name: string
      pic: string
      price: Loose
      unit?: string
      num: Loose
      serviceType?: string
      freight_price?: Loose
    }
    master?: { name: string; juli?: Loose }
    /** 1: the member comes to the master, and says who that is. */
    sindex?: Loose
    /**
     * An empty array means no address, and it is truthy: test for a field or the length, not for
     * the value itself.
     */
    address?: AddressRecord | []
    linkman?: string
    tel?: string
    totalprice: Loose
  }
  'ApiYuyue2/peocategory': {
    data?: Trade[] | ''
  }
  'ApiYuyue2/peodetail': {
    data: Master
  }
  'ApiYuyue2/product': {
    product: { id: Loose; bid?: Loose; name: string; pic?: string; price: Loose; unit?: string }
    sysset?: FollowedShop & { pic?: string; detailpic?: string }
    datelist?: BookingDay[] | ''
  }
  'ApiYuyue2/selectpeople': { data: MasterRecord[] | '' }
  'ApiYuyuecar/caradd': {
    typedata: string[]
    data?: VehicleRecord
  }
}

export interface Person extends StaffRecord {
  desc?: string
  /** How many services they offer. */
  count?: Loose
  showdesc?: unknown
  citys?: string
  fuwu_juli?: Loose
  sex?: string
  age?: Loose
}

interface Master extends MasterRecord {
  desc?: string
  skillApiVOList?: { id: Loose; name: string; pic?: string; price?: Loose; unit?: string }[] | ''
}

/** `appid` is what the list is asked for by. */
export interface Trade {
  id: Loose
  appid: Loose
  name: string
  /**
   * Trades nest to any depth; a branch ends where this is missing, `''` or empty.
   */
  child?: Trade[] | ''
}
