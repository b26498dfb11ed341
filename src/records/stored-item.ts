import type { Loose } from '@/records/loose'

/** What a restaurant keeps for a guest. */
export interface StoredItem {
  id: Loose
  pic?: string
  name: string
  /** How many are there now. */
  num?: Loose
  createtime?: Loose
  /** 0 under review, 1 stored, 2 taken out, 3 refused, 4 expired. */
  status?: Loose
  /** Who has stored it, as the staff see it. */
  linkman?: string
  tel?: string
}

export interface StoredItemRecord extends StoredItem {
  /** 0 is the operator's own restaurant. */
  bid?: Loose
  binfo?: { logo?: string; name: string }
  message?: string
  /** The status in the server's words. */
  statusLabel?: string
  /** What was stored and taken out, as the server orders it. */
  log?: { createtime: Loose; remark?: string; num?: Loose }[]
}
