import type { FormField } from './form'
import type { StoreRecord } from './store'

type Value = number | string

/** A way to get the goods, as checkouts offer it. */
export interface DeliveryOption {
  id: Value
  name: string
  /**
   * 0 to the address, 1 pickup at a store, 2 same-city delivery, 3 and 4 nothing is shipped, 5 by a store,
   * 10 consignment, 11 a logistics company of the member's choice.
   */
  pstype: Value
  freight_price: Value
  freight_price_txt?: string
  /** Free from an amount of goods, or from a number of pieces. */
  freeset?: Value
  free_price?: Value
  fullpieceset?: Value
  full_piece?: Value
  /** The least amount of goods. */
  minpriceset?: Value
  minprice?: Value
  /** 1: the address lies too far away. */
  isoutjuli?: Value
  desc?: string
  /** 1: a time must be chosen. */
  pstimeset?: Value
  pstimeArr?: TimeSlot[]
  storedata?: DeliveryStore[] | ''
  /** The place of the store that is chosen at first. */
  storekey?: Value
  /** 1: pickup at the merchant's own stores, whichever. */
  isbusiness?: Value
  /** 1: pickup that needs an address all the same. */
  select_address_status?: Value
  worknum_status?: Value | boolean
  type11pricedata?: { name: string; price: Value }[]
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
  id: Value
  type: Value
  name: string
  tip?: string
  /** What it takes off, where that depends on the order. */
  cuxiaomoney?: Value
  money?: Value
  /** Tenths of the price: 8 is 八折. */
  zhekou?: Value
  /** 1: counts only for a dish that is ordered more than once. */
  is_one_product?: Value
}

/** What the member's points are worth for an order. */
export interface PointsOffer {
  score?: Value
  score2money?: Value
  scoredk_money?: Value
  scorebdkyf?: Value
  /** 0: at most a share in percent; 1: at most an amount. */
  scoremaxtype?: Value
  scoredkmaxpercent?: Value
  scoredkmaxmoney?: Value
}
