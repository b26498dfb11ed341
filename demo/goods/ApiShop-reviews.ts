/*
 * Lists a good's reviews and lets a member write one for each good. `ownReview` decides both
 * halves of `productComment`: reading shows what it finds, and posting is refused if it finds
 * anything.
 */
import { memberOf, pageOf, refuse, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { goodWith, productRow } from './product'
import { addReview, reviews, reviewsOf } from './reviews'

export function commentlist(ask: Ask): AnswerOf<'ApiShop/commentlist'> {
  return { status: 1, data: pageOf(reviewsOf(Number(ask.data.proid) || 0), ask), addcommentbtn: 1 }
}

/** The product and the member's own review of it. */
export const productComment: Endpoint = {
  get(ask) {
    const good = goodWith(ask.data.proid) ?? refuse('商品不存在')
    return { status: 1, product: productRow(good), comment: ownReview(ask) ?? '' }
  },
  post(ask) {
    const good = goodWith(ask.data.proid) ?? refuse('商品不存在')
    if (ownReview(ask)) refuse('您已经评价过该商品')
    addReview(ask, good.id)
    return { status: 1, msg: '评价成功' }
  },
}

/**
 * Searches the reviews of all members, so both the member and the good must match.
 */
function ownReview(ask: Ask) {
  const { id } = memberOf(ask)
  return reviews.rows.find(({ mid, proid }) => mid === id && proid === Number(ask.data.proid))
}
