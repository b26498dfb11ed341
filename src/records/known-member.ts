import type { Loose } from './loose'

/** A member as the staff know them. */
export interface KnownMember {
  id: Loose
  headimg?: string
  nickname?: string
  realname?: string
  /** 1 is a man, 2 a woman. */
  sex?: Loose
  tel?: string
  last_visittime?: string
  createtime?: string
  province?: string
  city?: string
  /** Of the staff, for the staff. */
  remark?: string
  /** 1: whoever is at work may log in as this member. */
  can_login?: Loose
}
