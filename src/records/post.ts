import type { Likable } from './discussion'
import type { Loose } from '@/records/loose'

/** What a member has posted in the forum. */
export interface ForumPost extends Likable {
  mid?: Loose
  headimg?: string
  nickname?: string
  showtime?: string
  content: string
  pics?: string[] | ''
  video?: string
  /** The poster can be reached: by this name and number. */
  isshowphone?: Loose | boolean
  name?: string
  mobile?: string
  readcount?: Loose
  plcount?: Loose
}

/** What a list of posts says beside them. */
export interface ForumAnswer {
  title?: string
  /** The subjects, or those below the chosen one. */
  clist?: ForumCategory[]
  sysset?: {
    /** A picture over the posts, and where it leads. */
    pic?: string
    picurl?: string
    /** Text and pictures of a post can be taken along. */
    cansave?: Loose | boolean
    /** 2: members don't write here. */
    sendcheck?: Loose
  }
  /** Posters can be called. */
  need_call?: Loose | boolean
}

export interface ForumCategory {
  id: Loose
  name: string
  pic?: string
  display_type?: Loose
  /** Some of its posts. */
  childlist?: { id: Loose; pic?: string; content: string }[]
}
