/*
 * Types what a search for members leads to: the members found, one in detail, lists of coupon and
 * form records, and a list of applications.
 */
import type { FormRecord } from '@/records/form-record'
import type { FoundMember } from '@/records/found-member'
import type { Loose } from '@/records/loose'

export interface MemberSearchAnswers {
  'ApiSearchmember/couponrecord': { datalist: CountCard[] | '' }
  'ApiSearchmember/formlog': { datalist: FormRecord[] | '' }
  'ApiSearchmember/memberdetail': {
    member: FoundMember
  }
  'ApiSearchmember/searchmember': { datalist: FoundMember[] | ''; count?: Loose }
  'ApiSxpay/myapply': { datalist: Application[] | '' }
}

export interface CountCard {
  couponname?: string
  /**
   * What is left isn't sent: a limit of 10 with 3 used leaves 7, and either count can be missing.
   */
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
