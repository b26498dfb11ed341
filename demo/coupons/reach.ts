import type { Fields } from '../ask'
import { isIn } from '../goods/catalogue'
import type { Good } from '../goods/goods'
import { isForAll } from './coupons'

/** Something that is bought, and whether a coupon names it. */
interface Sold {
  isNamed: (coupon: Fields) => boolean
  cents: number
}

const has = (named: Fields[] = [], wanted: number) => named.some(({ id }) => Number(id) === wanted)

export const namesGood = (good: Good) => (coupon: Fields) =>
  !coupon.forMeals &&
  (has(coupon.products, good.id) || (coupon.categories ?? []).some(({ id }: Fields) => isIn(good, id)))

export const namesDish = (dish: { id: number; cid: number }) => (coupon: Fields) =>
  !!coupon.forMeals && (has(coupon.products, dish.id) || has(coupon.categories, dish.cid))

export const namesService = (id: number) => (coupon: Fields) => has(coupon.services, id)

/** How much of what is bought a coupon counts for, in cents. */
export const reachOf = (coupon: Fields, sum: number, sold: Sold[]) =>
  isForAll(coupon)
    ? sum
    : sold.filter(({ isNamed }) => isNamed(coupon)).reduce((all, { cents }) => all + cents, 0)
