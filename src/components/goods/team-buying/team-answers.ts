import type { ProductDetail } from '@/records/product'
import type { Teammate, TeamProduct, TeamRecord } from '@/records/team'
import type { Loose } from '@/records/loose'
import type { LineProductAnswer } from '@/records/line-product'
import type { Promotions } from '@/records/product-page'

/** What the page of a product in teams receives. */
export interface TeamProductAnswer extends LineProductAnswer, ProductDetail, Promotions {
  product: TeamProduct
  /** The server's clock, in Unix seconds. */
  nowtime?: Loose
  teamList?: TeamRecord[] | ''
  teamCount?: Loose
  shopset?: ProductDetail['shopset'] & { comment?: Loose; showjd?: Loose }
}

/** What the page of a team receives. */
export interface BuyingTeam extends ProductDetail {
  product: TeamProduct
  nowtime?: Loose
  team: TeamRecord
  userlist: Teammate[] | ''
  /** 1: the viewer is a member. */
  haveme?: Loose
  /** The time left in words, where `endtime` doesn't come. */
  rtimeformat?: string
}
