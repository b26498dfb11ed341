import type { LineOrderDetail } from './line-order'
import type { ProductRecord } from './product'
import type { Loose } from '@/records/loose'

/** Somebody who gives classes. */
export interface CoachRecord {
  id: Loose
  headimg?: string
  realname: string
  /** How far they have come, in a word. */
  dengji?: string
  desc?: string
}

/** A class that can be booked. */
export interface ClassRecord extends ProductRecord {
  /** When it takes place: a day, and two times of it. */
  yy_date?: string
  starttime?: string
  endtime?: string
  /** 2: lessons of one's own, in several kinds; otherwise it has so many places, of which `leftnum` are free. */
  yuyue_model?: Loose
  leftnum?: Loose
  /** It is over. */
  isend?: Loose | boolean
}

export interface ClassOrder extends LineOrderDetail {
  workerinfo?: Partial<CoachRecord>
  yy_time?: string
  yuyue_model?: Loose
  /** How many lessons were booked, and how many of them are still to come. */
  kechengnum?: Loose
  surpluskechengnum?: Loose
  /** Who has booked it, as the coach sees them. */
  member?: { nickname?: string; headimg?: string }
  mid?: Loose
}

/** One lesson of an order. */
export interface LessonRecord {
  id: Loose
  date: string
  time: string
  /** 1: it has taken place. */
  status?: Loose
}
