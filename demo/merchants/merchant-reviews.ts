/*
 * Gathers the reviews of a merchant from three sources and sorts them together.
 */
import type { ReviewRecord } from '@/records/review'
import { goodWith } from '../goods/product'
import { reviewsOf } from '../goods/reviews'
import { dishReviewsOf } from '../restaurant/reviews'
import { dishes } from '../restaurant/dishes'
import { saidOf } from './said-of-merchants'

/** What customers say of a merchant, its goods and dishes, the newest first. */
export function reviewsOfMerchant(bid: number): ReviewRecord[] {
  const ofDishes = dishes.filter((dish) => dish.bid === bid).flatMap(({ id }) => dishReviewsOf(id))
  // A review whose good can't be found has no `bid` to match and drops out.
  const ofGoods = reviewsOf(0).filter(({ proid }) => goodWith(proid)?.bid === bid)
  // Sorts a fresh array, so the sources keep their order. Times are compared as text, so they need
  // a format that sorts by date.
  return [...saidOf(bid), ...ofGoods, ...ofDishes].sort((a, b) => b.createtime.localeCompare(a.createtime))
}
