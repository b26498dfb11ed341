import type { Loose } from '@/records/loose'

/** A questionnaire about somebody's health. */
export interface Assessment {
  id: Loose
  name: string
  /** Rich text. */
  content?: string
  desc?: string
  pic?: string
}

/** What came out of one. */
export interface AssessmentRecord {
  id: Loose
  name: string
  score?: Loose
  /** What the score means, in a word and in full. */
  result?: string
  content?: string
  createtime?: string
}
