import type { Loose } from './loose'

/** A member whom the staff have looked up. */
export interface FoundMember {
  id: Loose
  headimg?: string
  nickname?: string
  /** 1 male, 2 female. */
  sex?: Loose
  realname?: string
  tel?: string
  createtime?: string
  remark?: string
}
