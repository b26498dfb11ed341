import type { ProductRecord } from './product'
import type { Loose, Flag } from '@/records/loose'

/** A merchant of the platform; `id` 0 is the operator's own shop. */
export interface MerchantRecord {
  id: Loose
  name: string
  logo?: string
  desc?: string
  /** Rich text. */
  content?: string
  tel?: string
  address?: string
  latitude?: Loose
  longitude?: Loose
  /** The distance as the server words it. */
  juli?: string
  /** 0 to 5. */
  comment_score?: Loose
  comment_num?: Loose
  /** How many of a hundred reviews are good. */
  comment_haopercent?: Loose
  sales?: Loose
  viewnum?: Loose
  /** Told where `turnover_show` is 1. */
  turnover?: Loose
  turnover_show?: Loose
  /** 1: members get something back, so much as the server words it. */
  reward_member?: Loose
  reward_member_bili?: string
  /** 1: who buys gets money back in turn, at most so many of a hundred. */
  queue_free_set?: Loose
  queue_free_rate_back?: Loose
  /** What points are worth at its counter. */
  maidanscoredk_text?: string
  /** 1: it takes payments at its counter. */
  show_maidan?: Loose
  /** Replaces the merchant's home as the target of its card. */
  tourl?: string
  /** A few of its goods, and of the dishes that it delivers. */
  prolist?: ProductRecord[]
  restaurantProlist?: ProductRecord[]
}

/** The shop as its own account presents it. */
export interface FollowedShop {
  /** 1: visitors are invited to follow it. */
  showgzts?: Flag
  logo?: string
  name?: string
  qrcode?: string
}
