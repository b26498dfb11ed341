/*
 * Lists what a member has kept or looked at, across goods, bookings, courses, meals and more.
 * `favorite` and `history` differ only in the rows they hand to `listed`, which looks up each
 * row's thing by its type and makes a card of it. `getShopFavorite` works the other way round: it
 * searches the goods first and then drops those not kept, so the search's filters and order hold
 * there.
 */
import { isActivity, offerRow } from '../activities/offers'
import { pageOf, type Ask, type Fields } from '../ask'
import { carRow, carWith } from '../car-hire/cars'
import { searchGoods } from './catalogue'
import { classRow, classWith } from '../classes/classes'
import { serviceRecord, serviceWith } from '../booking/service-page'
import { courseWith } from '../courses/courses'
import { favouritesOf, visitsOf } from './favourites'
import { goodWith, productRow } from './product'
import { dishRow, dishWith } from '../restaurant/dish'
import { mealRow, mealWith } from '../set-meals/meals'

/** The shop's goods that the member keeps, as the price block of the page names them. */
export function getShopFavorite(ask: Ask) {
  const kept = new Set(
    favouritesOf(ask)
      .filter(({ type }) => type === 'shop')
      .map(({ proid }) => proid),
  )
  const found = searchGoods(ask.data).filter(({ id }) => kept.has(id))
  const data = pageOf(found, ask).map((good) => ({ ...productRow(good), sellprice_name: '￥' }))
  return { status: 1, data, shopset: { classify_show_stock: 1 } }
}

/**
 * Paging comes before the lookups, so only one page of rows is looked up, and a page gets shorter
 * when a row yields no card.
 */
const listed = (rows: { id: number; type: string; proid: number }[], ask: Ask) => ({
  status: 1,
  datalist: pageOf(rows, ask).flatMap(({ id, type, proid }): Fields[] => {
    // `id`, `type` and `proid` come after the spread here and below, so that `id` is that of the
    // kept row and not the thing's own.
    if (type === 'yuyue') return [{ ...serviceRecord(serviceWith(proid)), id, type, proid }]
    if (type === 'carhailing') return [{ ...carRow(carWith(proid)), id, type, proid }]
    if (type === 'yueke') return [{ ...classRow(classWith(proid)), id, type, proid }]
    if (type === 'taocan') return [{ ...mealRow(mealWith(proid)), id, type, proid }]
    if (type === 'kecheng') {
      const { name, pic, price } = courseWith(proid)
      return [{ id, type, proid, name, pic, sell_price: price }]
    }
    if (isActivity(type)) return [{ ...offerRow(type, goodWith(proid)!), id, type, proid }]
    // What is left is a good or, if no good has that id, a dish. A row that finds neither is left
    // out.
    const good = goodWith(proid)
    const dish = dishWith(proid)
    const row = good ? productRow(good) : dish && dishRow(dish)
    return row ? [{ ...row, id, type, proid }] : []
  }),
})

export function favorite(ask: Ask) {
  return listed(favouritesOf(ask), ask)
}

export function history(ask: Ask) {
  return listed(visitsOf(ask), ask)
}
