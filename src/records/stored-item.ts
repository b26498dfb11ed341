type Value = number | string

/** What a restaurant keeps for a guest. */
export interface StoredItem {
  id: Value
  pic?: string
  name: string
  /** How many are there now. */
  num?: Value
  createtime?: Value
  /** 0 under review, 1 stored, 2 taken out, 3 refused, 4 expired. */
  status?: Value
}

export interface StoredItemRecord extends StoredItem {
  /** 0 is the operator's own restaurant. */
  bid?: Value
  binfo?: { logo: string; name: string }
  message?: string
  /** What was stored and taken out, as the server orders it. */
  log?: { createtime: Value; remark?: string; num?: Value }[]
}
