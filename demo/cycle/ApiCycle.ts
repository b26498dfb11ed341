import { pageOf, type Ask } from '../ask'
import { reviewsOf } from '../goods/reviews'

export function commentlist(ask: Ask) {
  return { status: 1, data: pageOf(reviewsOf(Number(ask.data.proid) || 0), ask) }
}
