import type { BargainHelper, BargainProduct, BargainRecord } from '@/records/bargain'
import type { LineProductAnswer } from '@/records/line-product'
import type { Loose } from '@/records/loose'

/** What the page of a product receives that is bargained for. */
export interface BargainProductAnswer extends LineProductAnswer {
  product: BargainProduct
  /** The member's own bargain for it, while it runs. */
  joininfo?: BargainRecord | ''
}

/** What the page of one bargain receives. */
export interface BargainAnswer {
  product: BargainProduct
  joininfo: BargainRecord
  /** The server's clock, in Unix seconds. */
  nowtime?: Loose
  /** 1: the viewer has begun it. */
  isme?: Loose
  /** 1: the viewer has cut the price already. */
  ishelp?: Loose
  helpcount?: Loose
  /** The newest ones. */
  helplist?: BargainHelper[] | ''
}
