import type { DishDetail, DishRecord } from '@/records/dish'
import { dishes, type Dish } from './dishes'
import { oneOf } from '../ask'
import { promisedFor } from '../orders/promises'

/** One specification that a dish is sold in. */
export interface DishSpec {
  id: number
  /** The chosen item of every dimension: "0,0"; "" for a dish without any. */
  ks: string
  name: string
  price: number
}

/** What eating it brings. */
export const promisedByDish = ({ price }: Dish) => promisedFor(price, 0.03)

/** The portions of a day. */
export const ordinary = 99

export const dishWith = (id: unknown) => dishes.find((dish) => dish.id === Number(id))

/** The same, refused where there is none. */
export const askedDish = (id: unknown) => oneOf(dishes, id, '菜品不存在或已下架')

export function specsOfDish({ id, price, specs = {} }: Dish): DishSpec[] {
  const whole: Omit<DishSpec, 'id'>[] = [{ ks: '', name: '', price }]
  const all = Object.values(specs).reduce(
    (chosen, items) =>
      chosen.flatMap((spec) =>
        Object.entries(items).map(([name, more], place) => ({
          ks: spec.ks ? `${spec.ks},${place}` : `${place}`,
          name: `${spec.name} ${name}`.trim(),
          price: spec.price + more,
        })),
      ),
    whole,
  )
  return all.map((spec, place) => ({ ...spec, id: id * 100 + place + 1 }))
}

export const stockOfDish = ({ stock = ordinary, isOff }: Dish) => (isOff ? 0 : stock)

/** A dish as menus, searches and merchant lists show it. */
export function dishRow(dish: Dish): DishRecord {
  const { id, bid, name, sellpoint, pic, price, sales } = dish
  const specs = specsOfDish(dish)
  return {
    id,
    bid,
    name,
    sellpoint,
    pic: `/upload/${pic}`,
    sell_price: price.toFixed(2),
    sales,
    stock: stockOfDish(dish),
    stock_daily: stockOfDish(dish),
    sales_daily: 0,
    product_type: dish.byWeight ? 1 : dish.meal ? 2 : 0,
    // What leaves no choice goes into the cart at a tap.
    ggid: specs.length === 1 && !dish.ticked && !dish.counted ? specs[0].id : '',
  }
}

/** What the dish dialog asks for. */
export function dishDetail(dish: Dish): DishDetail {
  const { specs = {}, ticked = {}, counted = {} } = dish
  const stock = stockOfDish(dish)
  return {
    product: dishRow(dish),
    guigedata: Object.entries(specs).map(([title, items], k) => ({
      k,
      title,
      items: Object.keys(items).map((title, k) => ({ k, title })),
    })),
    guigelist: Object.fromEntries(
      specsOfDish(dish).map(({ id, ks, name, price }) => [
        ks,
        { id, name, sell_price: price.toFixed(2), stock },
      ]),
    ),
    jialiaodata: Object.entries(ticked).map(([jltitle, price]) => ({ jltitle, price: price.toFixed(2) })),
    jldata: Object.entries(counted).map(([title, price], place) => ({
      id: dish.id * 100 + place + 1,
      title,
      limit_num: 3,
      price: price.toFixed(2),
    })),
  }
}
