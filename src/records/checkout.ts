import type { FormField } from './form'
import type { StoreRecord } from './store'
import type { Loose } from '@/records/loose'

/** A way to get the goods, as checkouts offer it. */
export interface DeliveryOption {
  id: Loose
  name: string
  /**
   * 0 to the address, 1 pickup at a store, 2 same-city delivery, 3 and 4 nothing is shipped, 5 by a store,
   * 10 consignment, 11 a logistics company of the member's choice.
   */
  pstype: Loose
  freight_price: Loose
  freight_price_txt?: string
  /** Free from an amount of goods, or from a number of pieces. */
  freeset?: Loose
  free_price?: Loose
  fullpieceset?: Loose
  full_piece?: Loose
  /** The least amount of goods. */
  minpriceset?: Loose
  minprice?: Loose
  /** 1: the address lies too far away. */
  isoutjuli?: Loose
  desc?: string
  /** 1: a time must be chosen. */
  pstimeset?: Loose
  pstimeArr?: TimeSlot[]
  storedata?: DeliveryStore[] | ''
  /** The place of the store that is chosen at first. */
  storekey?: Loose
  /** 1: pickup at the merchant's own stores, whichever. */
  isbusiness?: Loose
  /** 1: pickup that needs an address all the same. */
  select_address_status?: Loose
  worknum_status?: Loose | boolean
  type11pricedata?: { name: string; price: Loose }[]
  formdata?: FormField[] | ''
}

export interface TimeSlot {
  title: string
  value: string
}

export interface DeliveryStore extends StoreRecord {
  /** How far it is, in words. */
  juli?: string
  headimg?: string
  /** The community that it serves. */
  xqname?: string
}

/** A promotion that the order reaches. Its details come when it is chosen. */
export interface Promotion {
  id: Loose
  type: Loose
  name: string
  tip?: string
  /** What it takes off, where that depends on the order. */
  cuxiaomoney?: Loose
  money?: Loose
  /** Tenths of the price: 8 is 八折. */
  zhekou?: Loose
  /** 1: counts only for a dish that is ordered more than once. */
  is_one_product?: Loose
}

/** The promotions of one merchant's order, and the one or several that the server proposes. */
export interface PromotionOffer {
  cuxiaolist?: Promotion[] | ''
  cuxiaoid?: Loose | Loose[]
  /** What the proposal changes: below 0 it makes the order cheaper. */
  cuxiao_money?: Loose
}

/** What the member's points are worth for an order. */
export interface PointsOffer {
  score?: Loose
  score2money?: Loose
  scoredk_money?: Loose
  scorebdkyf?: Loose
  /** 0: at most a share in percent; 1: at most an amount. */
  scoremaxtype?: Loose
  scoredkmaxpercent?: Loose
  scoredkmaxmoney?: Loose
}
