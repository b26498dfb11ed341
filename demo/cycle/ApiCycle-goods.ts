/*
 * Shows the goods that are delivered in cycles and the limits within which a member can plan them.
 * Lists and details come from the shared activity goods under the name 'cycle'; `planWrite` adds
 * the rhythms, the numbers of deliveries and the first days from the plans.
 */
import type { Ask } from '../ask'
import { activityGoods } from '../activities/activity-goods'
import { offeredGood } from '../activities/offers'
import { fewest, firstDays, most, rhythms } from './plans'

const goods = activityGoods('cycle')

export { addfavorite } from '../goods/ApiShop-product'
export const { getposter } = goods

export function prolist(ask: Ask) {
  const clist = goods.categories(ask)
  return { status: 1, clist, clist2: clist, glist: [], needlocation: 0 }
}

export const getprolist = (ask: Ask) => ({ status: 1, data: goods.found(ask) })

export function product(ask: Ask) {
  const good = offeredGood('cycle', ask.data.id)
  return {
    status: 1,
    ...goods.detail(good),
    ...goods.around(good, ask),
    shopset: { comment: 1, showjd: 1 },
  }
}

/** What the member can plan. */
export function planWrite({ data }: Ask) {
  // Every good offered here needs an entry in `rhythms` under its id, or reading `pspls` below
  // throws.
  const good = offeredGood('cycle', data.id)
  return {
    status: 1,
    ...goods.detail(good),
    pspls: rhythms[good.id].pspls,
    min_qsnum: fewest,
    max_qsnum: most,
    ...firstDays(),
  }
}
