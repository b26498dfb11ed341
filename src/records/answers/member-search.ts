import type { FormRecord } from '@/records/form-record'
import type { FoundMember } from '@/records/found-member'
import type { Loose } from '@/records/loose'

export interface MemberSearchAnswers {
  'ApiSxpay/myapply': { datalist: Application[] | '' }
  'ApiSearchmember/searchmember': { datalist: FoundMember[] | ''; count?: Loose }
  'ApiSearchmember/formlog': { datalist: FormRecord[] | '' }
  'ApiSearchmember/couponrecord': { datalist: CountCard[] | '' }
  'ApiSearchmember/memberdetail': {
    member: FoundMember
  }
}

export interface CountCard {
  couponname?: string
  limit_count?: Loose
  used_count?: Loose
  endtime?: string
}

export interface Application {
  id: Loose
  name?: string
  createtime?: string
  status?: Loose
  reason?: string
}
