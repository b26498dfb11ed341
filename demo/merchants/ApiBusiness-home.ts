/*
 * Answers a merchant's home, its stores, its reviews and its poster. The merchant is looked up
 * through `merchantWith`, and stores come from `storesOf`, which sorts them by distance when the
 * request tells a place.
 */
import { oneOf, pageOf, type AnswerOf, type Ask } from '../ask'
import { happyPercent } from '../goods/reviews'
import { nearestFirst } from './distance'
import { homeOf } from './merchant-home'
import { reviewsOfMerchant } from './merchant-reviews'
import { allMerchants } from './merchants'
import { stores } from './stores'
import { posterOf } from '../drawings/poster'

const merchantWith = (id: unknown) => oneOf(allMerchants, id, '商家不存在')

export function index(ask: Ask): AnswerOf<'ApiBusiness/index'> {
  const { id, mendian_id } = ask.data
  const merchant = merchantWith(id)
  const own = storesOf(merchant.id, ask)
  // Without a `mendian_id` the number is NaN, which equals no id, so no store is chosen. For a
  // chosen one, "1.2km" is sent as the number 1.2, and an unknown distance stays an empty string.
  const chosen = own.find((store) => store.id === Number(mendian_id))
  return {
    status: 1,
    ...homeOf(merchant),
    countcomment: reviewsOfMerchant(merchant.id).length,
    show_mendian: own.length > 1 ? 1 : 0,
    mendian: chosen ? { ...chosen, distance: parseFloat(chosen.distance) || '' } : '',
    mendianlist: own,
  }
}

const storesOf = (bid: number, ask: Ask) =>
  nearestFirst(
    stores.filter((store) => store.bid === bid),
    ask,
  )

/** The stores of a merchant, or of the operator's own shop. */
export function mendian(ask: Ask): AnswerOf<'ApiBusiness/mendian'> {
  // A missing or unreadable `bid` counts as 0, the operator's own shop.
  const mendianlist = storesOf(Number(ask.data.bid) || 0, ask)
  // With no stores, both coordinates are undefined instead of the destructuring failing.
  const { latitude, longitude } = mendianlist[0] ?? {}
  return { status: 1, latitude, longitude, mapScale: 13, maptype: 0, mendianlist }
}

export function commentlist(ask: Ask): AnswerOf<'ApiBusiness/commentlist'> {
  const merchant = merchantWith(ask.data.bid)
  // The count and the percentage are taken from all reviews, and only `data` is cut to a page.
  const reviews = reviewsOfMerchant(merchant.id)
  return {
    status: 1,
    business: { ...merchant, comment_num: reviews.length, comment_haopercent: happyPercent(reviews) },
    data: pageOf(reviews, ask),
  }
}

/** The picture with which the member shows others the way. */
export function poster(ask: Ask): AnswerOf<'ApiBusiness/poster'> {
  const business = merchantWith(ask.data.bid)
  return { status: 1, business, poster: posterOf(ask, 'business', business.id) }
}
