import type { Loose } from '@/records/loose'

/** What somebody says to an article or a post. */
export interface CommentRecord {
  id: Loose
  /** Who wrote it. */
  mid?: Loose
  headimg?: string
  nickname?: string
  createtime?: string
  /** Rich text. */
  content: string
  iszan?: Loose
  zan?: Loose
  replylist?: Omit<CommentRecord, 'replylist' | 'iszan' | 'zan'>[] | ''
}

/** What can be liked. */
export interface Likable {
  id: Loose
  iszan?: Loose | boolean
  zan?: Loose
}
