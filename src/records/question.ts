import type { Loose } from '@/records/loose'

/** A question with the answers to choose from. */
export interface Question {
  id: Loose
  title: string
  options: { id: Loose; name: string }[]
}
