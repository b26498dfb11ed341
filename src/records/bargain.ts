import type { ProductRecord } from './product'
import type { Loose } from '@/records/loose'

/** A product whose price members cut together with their friends. */
export interface BargainProduct extends ProductRecord {
  /** As far down as it can go. */
  min_price: Loose
  /** How many take part now, and some of them. */
  saleing?: Loose
  joinlist?: { headimg?: string }[] | ''
}

/** The bargain of one member. */
export interface BargainRecord {
  id: Loose
  nickname?: string
  headimg?: string
  /** What friends have brought the price down to. */
  now_price: Loose
  /** 1 running, 2 bought, 3 over. */
  status?: Loose
  /** Unix seconds at which a running one is over. */
  endtime?: Loose
  /** The order that was placed at its price. */
  orderid?: Loose
}

/** Somebody who has cut the price. */
export interface BargainHelper {
  id: Loose
  nickname?: string
  headimg?: string
  cut_price: Loose
  createtime?: string
}
