import type { Loose } from '@/records/loose'
import type { StoreRecord, KeptStore } from '@/records/store'

export interface StoreCentreAnswers {
  'ApiMendianCenter/my': {
    mendian: StoreRecord
    /** Commission that can be withdrawn, and how many orders wait to be fetched. */
    money?: Loose
    count?: Loose
  }
  'ApiMendianup/apply': {
    info?: KeptStore
    /** Each store serves a community. */
    mendian_upgrade?: unknown
  }
}
