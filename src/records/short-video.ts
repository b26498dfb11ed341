import type { CommentRecord } from './discussion'
import type { Loose } from '@/records/loose'

export interface ShortVideo {
  id: Loose
  name?: string
  description?: string
  coverimg?: string
  src?: string
  /** Its merchant; 0 is the operator's own shop. */
  bid?: Loose
  logo?: string
  /** The same merchant where a page or the designer shows several videos. */
  binfo?: { logo?: string; name?: string }
  /** Whom to call about it. */
  tel?: string
  view_num?: Loose
  zan_num?: Loose
  iszan?: Loose | boolean
  share_num?: Loose
  /** 1: it can be commented. */
  comment?: Loose
  commentnum?: Loose
  linkurl?: string
  linkname?: string
  /** How many products it shows, and the one that stands out. */
  pronum?: Loose
  proid?: Loose
  protype?: 'shop' | 'gift_bag'
  /** The merchant of that product. */
  probid?: Loose
  proname?: string
  propic?: string
  prosell_price?: Loose
  prosales?: Loose
}

/** One of the member's own, on its way past the operator. */
export interface OwnVideo extends ShortVideo {
  /** 0 waits for review, 1 approved, 2 rejected. */
  status?: Loose
  /** Why it was rejected. */
  reason?: string
}

/** A word or a small picture of a comment. */
export interface CommentPart {
  type: 'text' | 'image'
  content: string
}

type InParts<T> = Omit<T, 'content'> & { content: CommentPart[] | string }

export interface VideoComment extends InParts<Omit<CommentRecord, 'replylist'>> {
  replylist?: InParts<CommentRecord>[] | ''
}

/** What a video offers to buy: a product of the shop, or a bag of gifts. */
export interface VideoProduct {
  id: Loose
  type: 'shop' | 'gift_bag'
  pic?: string
  name?: string
  sales?: Loose
  sell_price?: Loose
  /** Of a bag: its activity and merchant. */
  gbid?: Loose
  bid?: Loose
  shortdesc?: string
  /** What the whole bag costs; the first of its gifts tells it. */
  pirce?: Loose
}

/** What somebody gets who has watched a video to its end. */
export interface VideoAward {
  id: Loose
  type?: Loose
  /** Its figure, such as an amount. */
  value?: Loose
  title?: string
  sec_title?: string
}

export interface Sharer {
  headimg?: string
  nickname?: string
}

export interface VideoMerchant {
  bid?: number | string
  name?: string
  latitude?: number | string
  longitude?: number | string
  address?: string
}
