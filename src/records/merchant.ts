import type { ProductRecord } from './product'
import type { Loose } from '@/records/loose'

/** A merchant of the platform; `id` 0 is the operator's own shop. */
export interface MerchantRecord {
  id: Loose
  name: string
  logo?: string
  desc?: string
  tel?: string
  address?: string
  latitude?: Loose
  longitude?: Loose
  /** The distance as the server words it. */
  juli?: string
  /** 0 to 5. */
  comment_score?: Loose
  sales?: Loose
  /** Replaces the merchant's home as the target of its card. */
  tourl?: string
  /** A few of its goods. */
  prolist?: ProductRecord[]
}
