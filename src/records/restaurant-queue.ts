import type { MerchantRecord } from './merchant'

type Value = number | string

/** What every page of a restaurant's queue begins with. */
export interface QueueAnswer {
  business?: Partial<MerchantRecord> & { pic?: string }
  notice?: string
  clist?: QueueCategory[]
  /** Goes along with the messages that the page sends. */
  token?: string
}

/** Parties of a similar size wait in one queue. */
export interface QueueCategory {
  id: Value
  name: string
  seat_min?: Value
  seat_max?: Value
  /** Tables that wait in it. */
  waitnum?: Value
  /** How long one waits now. */
  need_minute?: Value
}

/** A member's number. */
export interface QueueTicket {
  id: Value
  queue_no: string
  /** The name of its queue. */
  cname?: string
  create_time?: Value
  call_time?: Value
  /** Parties ahead. */
  beforenum?: Value
  need_minute?: Value
}

/** A member's numbers: the one that waits, and the one that has been called. */
export interface OwnTickets {
  myqueue?: QueueTicket
  myjustqueue?: QueueTicket
}
