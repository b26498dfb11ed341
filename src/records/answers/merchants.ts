/*
 * Types replies about merchants and their stores: lists, a home page, reviews, a map and a poster.
 * MerchantRecord and StoreRecord recur in them, and OpenMerchant adds opening hours to the former.
 * Some endpoints promise their record and others don't: agentCard always has an info, cardEdit may
 * have none.
 */
import type { MerchantHomeAnswer } from '@/records/merchant-home'
import type { Loose } from '@/records/loose'
import type { MerchantRecord } from '@/records/merchant'
import type { PageBlock } from '@/records/page-block'
import type { ReviewRecord } from '@/records/review'
import type { MapMarker, StoreRecord } from '@/records/store'

export interface MerchantsAnswers {
  'ApiAgent/cardEdit': {
    /**
     * Any key is allowed here, so a misspelt one gives undefined instead of a compile error.
     */
    info?: Record<string, string | undefined>
  }
  'ApiBusiness/clist': {
    data: MerchantRecord[] | ''
    /** Without a category they are told in place of merchants. */
    clist?: { id: Loose; name: string }[]
    show_business_tel?: Loose
  }
  'ApiBusiness/clist2': { datalist: OpenMerchant[] | '' }
  'ApiBusiness/commentlist': {
    data: ReviewRecord[] | ''
    business?: MerchantRecord
  }
  'ApiBusiness/index': MerchantHomeAnswer
  'ApiBusiness/mendian': {
    /** The middle of the map, and how close it is seen. */
    latitude?: Loose
    /**
     * A map needs this and latitude, and either can be missing. Test for undefined, not for truth,
     * since 0 is a valid coordinate.
     */
    longitude?: Loose
    mapScale?: Loose
    /** Set: the map is seen from above. */
    maptype?: Loose
    markers?: MapMarker[] | ''
    mendianlist?: StoreRecord[] | ''
  }
  'ApiBusiness/poster': {
    poster: string
    business?: MerchantRecord
  }
  'ApiIndex/agentCard': {
    info: { shopname?: string; latitude?: Loose; longitude?: Loose; address?: string; tel?: string }
    pagecontent?: PageBlock[]
  }
  'ApiMendian/getMendianCategory': { data?: { id: Loose; name: string }[] }
  'ApiMendian/mendianlist': { data: StoreRecord[] | '' }
  'ApiMendianup/getmendian': {
    mendian?: StoreRecord
  }
  'ApiShop/mendian': {
    info: StoreRecord
    pics: string[] | ''
  }
}

export interface OpenMerchant extends MerchantRecord {
  /**
   * Up to three spans, paired by their suffix: start_hours goes with end_hours, start_hours3 with
   * end_hours3.
   */
  start_hours?: string
  end_hours?: string
  /** "00:00" where the merchant doesn't open again. */
  start_hours2?: string
  end_hours2?: string
  start_hours3?: string
  end_hours3?: string
}
