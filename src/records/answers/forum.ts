/*
 * Types the forum's replies: categories, one post with its comments, what a new post needs, and
 * four lists of posts. Those four mix their rows with ForumAnswer, so what they share is declared
 * once; ltlist adds a banner.
 */
import type { Flag, Loose } from '@/records/loose'
import type { CommentRecord } from '@/records/discussion'
import type { ForumPost, ForumCategory, ForumAnswer } from '@/records/post'

export interface ForumAnswers {
  'ApiLuntan/class': { clist: ForumCategory[] | '' }
  'ApiLuntan/class2': { clist: ForumCategory[] | '' }
  'ApiLuntan/detail': {
    /**
     * Holds comments here, whereas the list replies keep posts under this name; the post itself is
     * detail.
     */
    datalist: CommentRecord[] | ''
    detail: ForumPost
    /** The member who looks. */
    mid?: Loose
    plcount?: Loose
    iszan?: Flag
    need_call?: Flag
  }
  'ApiLuntan/fatie': {
    clist?: ForumCategory[]
    needphone?: Loose
  }
  'ApiLuntan/fatielog': { datalist: ForumPost[] | '' } & ForumAnswer
  'ApiLuntan/index': { datalist: ForumPost[] | '' } & ForumAnswer
  'ApiLuntan/list': { datalist: ForumPost[] | '' } & ForumAnswer
  'ApiLuntan/ltlist': { datalist: ForumPost[] | '' } & ForumAnswer & { banner?: string }
}
