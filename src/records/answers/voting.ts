/*
 * Types the answers of a voting contest. Entry form and entrant list both carry the contest's own
 * fields beside theirs.
 */
import type { Loose } from '@/records/loose'
import type { EntrantAnswer, ContestAnswer, OwnEntry, EntrantRecord } from '@/records/vote'

export interface VotingAnswers {
  'ApiToupiao/baoming': ContestAnswer & { toupiao_type?: Loose; entry?: OwnEntry | '' }
  'ApiToupiao/detail': EntrantAnswer
  'ApiToupiao/index': { datalist: EntrantRecord[] | '' } & ContestAnswer
  'ApiToupiao/phb': { datalist: EntrantRecord[] | '' }
  'ApiToupiao/shuoming': {
    guize?: string
  }
}
