/*
 * Answers the catalogue and product pages of the group purchase. Lists and details come from the
 * shared activity goods; the product page adds a table of prices by quantity and the end of the
 * current round.
 */
import type { Ask } from '../ask'
import { activityGoods } from './activity-goods'
import { cut, offeredGood } from './offers'
import { now } from '../texts'

const goods = activityGoods('tuangou')

export { addfavorite } from '../goods/ApiShop-product'
export const { getposter } = goods

export function prolist(ask: Ask) {
  const pics = ['/upload/banner-home.svg', '/upload/banner-tea.svg']
  return { status: 1, clist: goods.categories(ask), sysset: { pics } }
}

export const getprolist = (ask: Ask) => ({ status: 1, data: goods.found(ask) })

/** The more are bought, the less each costs, as a part of the usual price. */
const tiers = [
  [1, 0.95],
  [50, 0.9],
  [200, 0.8],
  [500, 0.7],
]

/**
 * In seconds. Rounds are counted in whole multiples of this from the Unix epoch, so all products
 * end together, and at the very moment one round ends the next end is already three days ahead.
 */
const days = 3 * 24 * 3600

export function product(ask: Ask) {
  const good = offeredGood('tuangou', ask.data.id)
  // `cut` rounds up to tenths of a yuan: 19.9 at 0.95 is 18.905, which becomes "19.00".
  const tierlist = tiers.map(([num, rate]) => ({ num, price: cut(good.price, rate).toFixed(2) }))
  return {
    status: 1,
    ...goods.detail(good),
    ...goods.around(good, ask),
    tierlist,
    // Each purchase goes on for three days.
    endtime: (Math.floor(now() / days) + 1) * days,
    tuangouset: { comment: 1, showjd: 1 },
  }
}

export function getproductdetail({ data }: Ask) {
  return { status: 1, product: goods.detail(offeredGood('tuangou', data.id)).product }
}
