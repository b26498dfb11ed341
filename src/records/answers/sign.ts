/*
 * Types the sign-in answers; one ranking extends the shared rank with picture and money.
 */
import type { Loose } from '@/records/loose'
import type { SignRank, SignAnswer } from '@/records/sign'

export interface SignAnswers {
  'ApiSign/getPaiming': {
    list?: SignRank[]
  }
  'ApiSign/index': SignAnswer
  'ApiSign/pmlist': { data: (SignRank & { headimg?: string; money?: Loose })[] | '' }
}
