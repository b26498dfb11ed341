/*
 * Types the help list, whose rows are topics themselves, with two levels of topics beside it to
 * choose from.
 */
import type { Loose } from '@/records/loose'

export interface HelpAnswers {
  'ApiHelpnew/lists': {
    datalist: (Topic & { is_hot?: Loose })[] | ''
    pic?: string
    clist?: Topic[]
    /** Those below the chosen topic. */
    cidlist?: Topic[]
  }
}

export interface Topic {
  id: Loose
  name: string
}
