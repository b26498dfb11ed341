/*
 * Lets staff list, add and change the categories of tables in the restaurants they look after.
 * Reading and saving go through the same selection, so categories of other restaurants count as
 * missing.
 */
import { oneOf, pageOf, refuse, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { categoriesOf, tableCategories } from './categories'
import { restaurantAt } from './floor'

/** The boards ask for all at once. */
export const index: Endpoint = {
  get: (ask): AnswerOf<'ApiAdminRestaurantTableCategory/index'> => ({
    status: 1,
    datalist: categoriesOf(ask),
  }),
  // The same list, but only the page asked for.
  post: (ask) => ({ status: 1, datalist: pageOf(categoriesOf(ask), ask) }),
}

const categoryIn = (ask: Ask) => oneOf(categoriesOf(ask), ask.data.id, '分类不存在')

export const edit: Endpoint = {
  get: (ask) => ({ status: 1, data: Number(ask.data.id) ? categoryIn(ask) : { status: 1 } }),
  post(ask) {
    const { name, booking_fee, limit_fee, seat, status } = ask.data
    if (!name) refuse('请输入分类名称')
    // Amounts are kept as text with two decimals: '50' becomes '50.00', and an empty or unreadable
    // one '0.00'.
    const money = (value: unknown) => (Number(value) || 0).toFixed(2)
    const entered = {
      name,
      seat: Number(seat) || 0,
      status: Number(status),
      booking_fee: money(booking_fee),
      limit_fee: money(limit_fee),
    }
    // Only a new category is given a restaurant; editing never moves one.
    if (Number(ask.data.id)) Object.assign(categoryIn(ask), entered)
    else tableCategories.add({ ...entered, bid: restaurantAt(ask) })
    return { status: 1, msg: '保存成功' }
  },
}
