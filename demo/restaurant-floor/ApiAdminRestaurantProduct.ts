/*
 * Lets staff manage the dishes of their restaurant: find them, put them on or off the menu, edit
 * and delete them. Every change to a known dish goes through `dishIn`, which finds only dishes
 * that the asker may see, and alters the shared `dishes` directly.
 */
import { oneOf, pageOf, refuse, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { dishRow, ordinary } from '../restaurant/dish'
import { dishCategories, dishes, type Dish } from '../restaurant/dishes'
import { isTheirs, staffOf } from '../staff/staff'
import { fileOf } from '../texts'
import { restaurantAt } from './floor'

function dishesFor(ask: Ask) {
  const own = staffOf(ask, 'restaurant')
  const bid = Number(ask.data.bid)
  // Without a `bid`, or with 0, all dishes open to the asker stay.
  return dishes.filter((dish) => isTheirs(own, dish) && (!bid || dish.bid === bid))
}

const dishIn = (ask: Ask) => oneOf(dishesFor(ask), ask.data.id, '菜品不存在')

/** Off the menu or not is one thing, how many are left another. */
const row = (dish: Dish) => ({ ...dishRow(dish), status: dish.isOff ? 0 : 1, stock: dish.stock ?? ordinary })

export function index(ask: Ask) {
  const { st = 'all', keyword = '' } = ask.data
  const found = dishesFor(ask).filter(({ name }) => name.includes(keyword))
  // Compares two booleans: is the tab 0, and is the dish off? For tab 1 and a dish whose `isOff`
  // was never set, that is false === false, so it is shown.
  const under = (st: unknown) => found.filter(({ isOff }) => st === 'all' || (Number(st) === 0) === !!isOff)
  // The counts heed the restaurant and the keyword but neither the chosen tab nor the page, so
  // they stay the same while somebody switches tabs.
  const [countall, count0, count1] = ['all', 0, 1].map((st) => under(st).length)
  return { status: 1, datalist: pageOf(under(st), ask).map(row), countall, count0, count1 }
}

export function setst(ask: Ask) {
  const dish = dishIn(ask)
  dish.isOff = Number(ask.data.st) === 0
  return { status: 1, msg: dish.isOff ? '已下架' : '已上架' }
}

export function del(ask: Ask) {
  // Works because filtering keeps the objects themselves: the dish found is the one that `indexOf`
  // looks for.
  dishes.splice(dishes.indexOf(dishIn(ask)), 1)
  return { status: 1, msg: '删除成功' }
}

export const edit: Endpoint = {
  get(ask): AnswerOf<'ApiAdminRestaurantProduct/edit'> {
    const own = staffOf(ask, 'restaurant')
    const clist = dishCategories
      .filter((category) => isTheirs(own, category))
      .map(({ id, name }) => ({ id, name }))
    const dish = Number(ask.data.id) ? dishIn(ask) : undefined
    // `cid` is added for the form to choose the category. A new dish starts on the menu with the
    // ordinary stock.
    return { status: 1, data: dish ? { ...row(dish), cid: dish.cid } : { status: 1, stock: ordinary }, clist }
  },
  post(ask) {
    const { id, name, cid, sell_price, stock, pic, sellpoint = '', status } = ask.data
    const category = oneOf(dishCategories, cid, '请选择菜品分类')
    if (!name) refuse('请输入菜品名称')
    // Written as a negation so that text which is no number is refused too: NaN >= 0 is false.
    if (!(Number(sell_price) >= 0)) refuse('请输入正确的价格')
    const entered = {
      name,
      cid: category.id,
      price: Number(sell_price),
      stock: Number(stock),
      sellpoint,
      pic: fileOf(pic),
      isOff: Number(status) === 0,
    }
    // `entered` has no `id`, `bid` or `sales`, so a known dish keeps its own.
    if (Number(id)) Object.assign(dishIn(ask), entered)
    else {
      const newest = Math.max(...dishes.map((dish) => dish.id))
      // New dishes go to the front of the list and belong to the restaurant where the asker works.
      dishes.unshift({ ...entered, id: newest + 1, bid: restaurantAt(ask), sales: 0 })
    }
    return { status: 1, msg: '保存成功' }
  },
}
