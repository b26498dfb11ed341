import type { Loose } from './loose'

/** Another member whom the member knows, or may get to know. */
export interface FriendRecord {
  id: Loose
  nickname?: string
  headimg?: string
  tel?: string
}
