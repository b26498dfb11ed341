/*
 * Offers the menu for takeaway, made by `menuEndpoints(false)`, and adds the list of restaurants.
 * That list is narrowed by name and kind, put nearest first, sorted as asked and cut to a page at
 * the end.
 */
import { pageOf, sortedAs, type Ask } from '../ask'
import { nearestFirst } from '../merchants/distance'
import { restaurants } from '../merchants/merchants'
import { dishRow } from './dish'
import { dishes } from './dishes'
import { menuEndpoints } from './menu'

const menu = menuEndpoints(false)
export const { index, addcart, cartclear, getdatalist, getprolist } = menu
export const { getproductdetail, product, addfavorite, getposter } = menu

/**
 * Each kind names one restaurant by `bid`; a restaurant without a row here can't be found by
 * `cid`.
 */
const kinds = [
  { id: 1, name: '家常菜', bid: 4 },
  { id: 2, name: '面馆', bid: 5 },
]

/** The restaurants that deliver, with a few of their dishes. */
export function blist(ask: Ask) {
  const { keyword = '', cid } = ask.data
  const found = nearestFirst(
    restaurants
      .filter(({ name }) => name.includes(keyword))
      .filter(({ id }) => !cid || kinds.some((kind) => kind.id === Number(cid) && kind.bid === id)),
    ask,
  )
  // `distance` goes out as `juli`. Each restaurant shows at most four dishes, without set meals
  // and those whose stock is exactly 0.
  const datalist = sortedAs(found, ask, ['sales', 'comment_score']).map(({ distance, ...restaurant }) => ({
    ...restaurant,
    juli: distance,
    prolist: dishes
      .filter(({ bid, stock, meal }) => bid === restaurant.id && stock !== 0 && !meal)
      .slice(0, 4)
      .map(dishRow),
  }))
  return { status: 1, datalist: pageOf(datalist, ask), clist: kinds }
}
