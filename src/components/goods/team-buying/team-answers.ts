import type { Promotions } from '@/components/goods/promotions/promotion'
import type { MerchantRecord } from '@/records/merchant'
import type { PageBlock } from '@/records/page-block'
import type { ProductDetail } from '@/records/product'
import type { ReviewRecord } from '@/records/review'
import type { TeamMember, TeamProduct, TeamRecord } from '@/records/team'

type Value = number | string

/** What the page of a product in teams receives. */
export interface TeamProductAnswer extends ProductDetail, Promotions {
  product: TeamProduct
  /** The server's clock, in Unix seconds. */
  nowtime?: Value
  teamList?: TeamRecord[] | ''
  teamCount?: Value
  shopset?: ProductDetail['shopset'] & { comment?: Value; showjd?: Value }
  commentcount?: Value
  commentlist?: ReviewRecord[] | ''
  business?: Partial<MerchantRecord>
  pagecontent?: PageBlock[] | string
  kfurl?: string
  isfavorite?: Value | boolean
}

/** What the page of a team receives. */
export interface TeamAnswer extends ProductDetail {
  product: TeamProduct
  nowtime?: Value
  team: TeamRecord
  userlist: TeamMember[] | ''
  /** 1: the viewer is a member. */
  haveme?: Value
  /** The time left in words, where the team's end isn't told. */
  rtimeformat?: string
}
