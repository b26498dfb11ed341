import type { Loose } from './loose'

/** What the operator does with or for a member. */
export interface ProjectRecord {
  id: Loose
  name?: string
  createtime?: string
  /** Rich text. */
  content?: string
}
