/*
 * Types the path through an assessment: the list on offer, one with what is needed to start it,
 * the records, and the result of one.
 */
import type { AssessmentRecord, Assessment } from '@/records/health'
import type { Loose } from '@/records/loose'
import type { StoreRecord } from '@/records/store'

export interface HealthAnswers {
  'ApiHealth/index': { datalist: Assessment[] | '' }
  'ApiHealth/main': {
    data: Assessment
    bidlist?: (StoreRecord & { logo?: string })[]
    /** What the member has entered before. */
    form?: Partial<Record<'name' | 'sex' | 'age' | 'tel' | 'address' | 'bid', Loose>>
    /**
     * Can be a boolean too, so a strict comparison with 1 would miss true.
     */
    custom?: { PSQI?: Loose | boolean }
  }
  'ApiHealth/record': { datalist: AssessmentRecord[] | '' }
  'ApiHealth/result': {
    data: AssessmentRecord
  }
}
