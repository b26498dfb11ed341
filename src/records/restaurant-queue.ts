import type { MerchantRecord } from './merchant'
import type { Loose } from '@/records/loose'

/** What every page of a restaurant's queue begins with. */
export interface QueueAnswer {
  business?: Partial<MerchantRecord> & { pic?: string }
  notice?: string
  clist?: QueueCategory[]
  /** Goes along with the messages that the page sends. */
  token?: string
}

/** Parties of a similar size wait in one queue. */
interface QueueCategory {
  id: Loose
  name: string
  seat_min?: Loose
  seat_max?: Loose
  /** Tables that wait in it. */
  waitnum?: Loose
  /** How long one waits now. */
  need_minute?: Loose
}

/** A member's number. */
export interface QueueTicket {
  id: Loose
  queue_no: string
  /** The name of its queue. */
  cname?: string
  create_time?: Loose
  call_time?: Loose
  /** Parties ahead. */
  beforenum?: Loose
  need_minute?: Loose
}

/** A member's numbers: the one that waits, and the one that has been called. */
export interface OwnTickets {
  myqueue?: QueueTicket
  myjustqueue?: QueueTicket
}

/** A number with its guests, as the staff see it. */
export interface GuestTicket extends QueueTicket {
  renshu?: Loose
  linkman?: string
  tel?: string
}

/** A queue with the party that comes next, and those that have been called and aren't there yet. */
export interface StaffQueue extends QueueCategory {
  next?: GuestTicket | ''
  called?: GuestTicket[] | ''
}
