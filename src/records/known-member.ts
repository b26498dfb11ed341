import type { Loose } from '@/records/loose'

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

/** A member with what they own. */
export interface MemberDetail extends KnownMember {
  money?: Loose
  score?: Loose
  levelname?: string
  ordercount?: Loose
  /** 1: the member has introduced themselves. */
  showrichinfo?: Loose
}
