import { oneOf, type Fields } from '../ask'
import type { Good } from '../goods/goods'
import { goodWith } from '../goods/product'

/** Several goods of one merchant that are sold as one. */
export interface Meal {
  id: number
  bid: number
  name: string
  sellpoint: string
  price: number
  /** In how many packages it comes. */
  packages: number
  contents: { good: Good; num: number }[]
}

const of = (...goods: [id: number, num: number][]) => goods.map(([id, num]) => ({ good: goodWith(id)!, num }))

export const meals: Meal[] = [
  {
    id: 1,
    bid: 0,
    name: '一个人的早餐套餐 马克杯、煎锅和细嘴壶 送礼自用都合适',
    sellpoint: '从一杯热咖啡和一个太阳蛋开始。',
    price: 339,
    packages: 1,
    contents: of([1, 1], [13, 1], [42, 1]),
  },
  {
    id: 2,
    bid: 1,
    name: '茶桌入门套餐',
    sellpoint: '一罐龙井、一把小壶、两盒桂花糕，打开就能泡茶。',
    price: 428,
    packages: 2,
    contents: of([17, 1], [19, 1], [24, 2]),
  },
  {
    id: 3,
    bid: 2,
    name: '周末露营双人套餐',
    sellpoint: '一顶帐篷、两把椅子、一盏灯，两个人说走就走。',
    price: 688,
    packages: 3,
    contents: of([27, 1], [28, 2], [31, 1]),
  },
]

export const mealWith = (id: unknown): Meal => oneOf(meals, id, '套餐不存在或已下架')

const picsOf = ({ contents }: Meal) => contents.map(({ good }) => `/upload/${good.pic}`)

/** There are as many as of the scarcest part. */
const stockOf = ({ contents }: Meal) =>
  Math.min(...contents.map(({ good, num }) => Math.floor(good.stock / num)))

/** A set meal as lists show it. */
export function mealRow(meal: Meal): Fields {
  const { id, bid, name, sellpoint, price, packages } = meal
  const [pic] = picsOf(meal)
  return {
    id,
    bid,
    name,
    sellpoint,
    pic,
    pics: picsOf(meal),
    sell_price: price.toFixed(2),
    perlimit: packages,
    stock: stockOf(meal),
    status: 1,
  }
}
