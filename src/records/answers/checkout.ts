/*
 * Types the replies of the checkout and of three lookups beside it, for a level's text and for
 * members.
 */
import type { Checkout } from '@/records/shop-checkout'
import type { FoundMember } from '@/records/found-member'

export interface CheckoutAnswers {
  'ApiShop/buy': Checkout
  'ApiShop/getmemberuplvinfo': {
    info?: { levelname?: string; content?: string }
  }
  'ApiShop/getTeamMemberList': {
    /**
     * data and memberList have the same type and are both optional, so neither can be relied on
     * alone.
     */
    data?: FoundMember[]
    memberList?: FoundMember[]
  }
  'ApiShop/memberSearch': {
    data?: FoundMember[]
    memberList?: FoundMember[]
  }
}
