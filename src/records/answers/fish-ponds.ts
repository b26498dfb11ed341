import type { Loose } from '@/records/loose'
import type { Pond, PondPlace } from '@/records/pond'

export interface FishPondsAnswers {
  'ApiFishPond/getlist': { data: Pond[] | '' }
  'ApiFishPond/savebasan': {
    /** Those of the order count as free. */
    basanlist: PondPlace[] | ''
    /** Which these are. */
    basan_data?: PondPlace[] | ''
    basan_sum?: Loose
  }
}
