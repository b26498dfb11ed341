import type { FoundMember } from '@/records/found-member'

export interface MemberSearchAnswers {
  'ApiSearchmember/memberdetail': {
    member: FoundMember
  }
}
