/*
 * Offers the menu for eating in, made by `menuEndpoints(true)`, and adds the overview of a shared
 * table and the choices of a set meal. `table-messages` is imported without a name, just for what
 * it does on loading.
 */
import { refuse, type AnswerOf, type Ask, type Fields } from '../ask'
import { askedDish, dishRow } from './dish'
import { chosenDish, chosenDishes } from './dish-carts'
import { menuEndpoints } from './menu'
import './table-messages'
import { ordersAt, tableOf, tableRecord } from './tables'

const menu = menuEndpoints(true)
export const { index, addcart, cartclear, getdatalist, getprolist } = menu
export const { getproductdetail, product, addfavorite, getposter } = menu

/** What a shared table is about to order, and what it has ordered. */
export function getTableOrder(ask: Ask): AnswerOf<'ApiRestaurantShop/getTableOrder'> {
  const table = tableOf(ask) ?? refuse('请扫描桌台二维码')
  const waiting = chosenDishes(ask)
  return {
    status: 1,
    tableinfo: tableRecord(table),
    allbuydata: waiting.length ? { [table.bid]: { prodata: waiting.map(chosenDish) } } : [],
    oglist: ordersAt(table).map(({ order }) => ({ prodata: order.prolist.map(servedDish) })),
  }
}

/**
 * Order lines hold all add-ons in one title that starts with a comma, which is cut here:
 * ",加蛋,煎蛋×2" becomes "加蛋,煎蛋×2". Title and price also get the names that cart lines use for counted
 * add-ons or the client expects here.
 */
const servedDish = ({ jltitle, jlprice, product_type, ...dish }: Fields) => ({
  ...dish,
  njltitle: String(jltitle ?? '').replace(/^,/, ''),
  njlprice: jlprice,
  product: { product_type },
})

/** A set meal with the dishes to choose from. */
export function taocan({ data }: Ask): AnswerOf<'ApiRestaurantShop/taocan'> {
  const dish = askedDish(data.id)
  // A dish that isn't a set meal has no `meal` and gets an empty list of groups. Surcharges go out
  // as text with two decimals, 3 as "3.00".
  const groups = Object.entries(dish.meal ?? {}).map(([title, items]) => ({
    title,
    items: Object.entries(items).map(([name, price]) => ({ name, add_price: price.toFixed(2) })),
  }))
  return { status: 1, product: dishRow(dish), groups }
}
