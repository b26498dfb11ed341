import type { ReviewRecord } from '@/records/review'
import { goodWith } from '../goods/product'
import { reviewsOf } from '../goods/reviews'
import { dishReviewsOf } from '../restaurant/reviews'
import { dishes } from '../restaurant/dishes'

/** What customers say of a merchant's goods and dishes, the newest first. */
export function reviewsOfMerchant(bid: number): ReviewRecord[] {
  const ofDishes = dishes.filter((dish) => dish.bid === bid).flatMap(({ id }) => dishReviewsOf(id))
  return [...reviewsOf(0).filter(({ proid }) => goodWith(proid)?.bid === bid), ...ofDishes].sort((a, b) =>
    b.createtime.localeCompare(a.createtime),
  )
}
