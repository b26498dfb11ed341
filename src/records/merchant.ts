import type { ProductRecord } from './product'

type Value = number | string

/** A merchant of the platform; `id` 0 is the operator's own shop. */
export interface MerchantRecord {
  id: Value
  name: string
  logo?: string
  desc?: string
  tel?: string
  address?: string
  latitude?: Value
  longitude?: Value
  /** The distance as the server words it. */
  juli?: string
  /** 0 to 5. */
  comment_score?: Value
  sales?: Value
  /** Replaces the merchant's home as the target of its card. */
  tourl?: string
  /** A few of its goods. */
  prolist?: ProductRecord[]
}
