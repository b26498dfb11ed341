import type { KnownMember } from '@/records/known-member'
import type { Loose } from '@/records/loose'

/** A member with what they own. */
export interface MemberDetail extends KnownMember {
  money?: Loose
  score?: Loose
  levelname?: string
  ordercount?: Loose
  /** 1: the member has introduced themselves. */
  showrichinfo?: Loose
}
