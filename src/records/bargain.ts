import type { ProductRecord } from './product'

type Value = number | string

/** A product whose price members cut together with their friends. */
export interface BargainProduct extends ProductRecord {
  /** As far down as it can go. */
  min_price: Value
  /** How many take part now, and some of them. */
  saleing?: Value
  joinlist?: { headimg?: string }[] | ''
}

/** The bargain of one member. */
export interface BargainRecord {
  id: Value
  nickname?: string
  headimg?: string
  /** What friends have brought the price down to. */
  now_price: Value
  /** 1 running, 2 bought, 3 over. */
  status?: Value
  /** Unix seconds at which a running one is over. */
  endtime?: Value
  /** The order that was placed at its price. */
  orderid?: Value
}

/** Somebody who has cut the price. */
export interface BargainHelper {
  id: Value
  nickname?: string
  headimg?: string
  cut_price: Value
  createtime?: string
}
