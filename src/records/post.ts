import type { Likable } from './discussion'

type Loose = number | string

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

export interface ForumCategory {
  id: Loose
  name: string
  pic?: string
  display_type?: Loose
  /** Some of its posts. */
  childlist?: { id: Loose; pic?: string; content: string }[]
}
