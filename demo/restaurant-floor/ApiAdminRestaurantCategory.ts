/*
 * Lets staff list, add and change the categories of dishes. What they reach is narrowed to their
 * own restaurant, and by `bid` if one is sent; changes go straight into the shared
 * `dishCategories`.
 */
import { oneOf, pageOf, refuse, type Ask, type Endpoint } from '../ask'
import { dishCategories, type DishCategory } from '../restaurant/dishes'
import { isTheirs, staffOf } from '../staff/staff'
import { restaurantAt } from './floor'

/**
 * Serves three ends: values for fields that a category lacks, the form for a new one, and the list
 * of fields that `edit` reads from a post.
 */
const usual = { status: 1, is_shop: 1, is_takeaway: 1, is_booking: 1, sort: 0 }
const row = (category: DishCategory) => ({ ...usual, ...category })

function categoriesFor(ask: Ask) {
  const own = staffOf(ask, 'restaurant')
  const bid = Number(ask.data.bid)
  return dishCategories.filter((category) => isTheirs(own, category) && (!bid || category.bid === bid))
}

export const index = (ask: Ask) => ({ status: 1, datalist: pageOf(categoriesFor(ask), ask).map(row) })

const categoryIn = (ask: Ask) => oneOf(categoriesFor(ask), ask.data.id, '分类不存在')

export const edit: Endpoint = {
  get: (ask) => ({ status: 1, data: Number(ask.data.id) ? row(categoryIn(ask)) : usual }),
  post(ask) {
    const { id, name } = ask.data
    if (!name) refuse('请输入分类名称')
    // A field that isn't sent becomes 0, not its usual value: a post without `is_shop` saves 0,
    // though `usual` has 1.
    const entered = Object.keys(usual).map((field) => [field, Number(ask.data[field]) || 0])
    const set = { name, ...(Object.fromEntries(entered) as typeof usual) }
    if (Number(id)) Object.assign(categoryIn(ask), set)
    else {
      // New ids follow the highest one, wherever it stands in the list.
      const newest = Math.max(...dishCategories.map((category) => category.id))
      dishCategories.unshift({ ...set, id: newest + 1, bid: restaurantAt(ask) })
    }
    return { status: 1, msg: '保存成功' }
  },
}
