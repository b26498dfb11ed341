/*
 * Holds a fixed set of sample tours in memory and finds one by id for other modules.
 */
import { oneOf } from '../ask'

export interface Tour {
  id: number
  name: string
  pic: string
  price: number
  sales: number
  /** 0: no longer sold. */
  status: 0 | 1
  detail: string
}

export const tours: Tour[] = [
  {
    id: 1,
    name: '龙井茶山半日徒步',
    pic: '/upload/teapot.svg',
    price: 98,
    sales: 326,
    status: 1,
    detail: '<p>沿古道走五公里，中途在茶农家喝茶歇脚。</p><p>请穿防滑的鞋，带一瓶水。导游全程跟拍。</p>',
  },
  {
    id: 2,
    name: '青山湖两天一夜亲子露营：搭帐篷、看星星、清早划船，装备和三餐都已备好',
    pic: '/upload/tent.svg',
    price: 468,
    sales: 58,
    status: 1,
    detail: '<p>每份含一个大人和一个孩子。</p>',
  },
  {
    id: 3,
    name: '秋日赏桂夜游',
    pic: '/upload/lantern.svg',
    price: 39,
    sales: 902,
    status: 0,
    detail: '',
  },
]

/**
 * Searches the whole list, so a tour with status 0 is found as well; a caller that sells has to
 * look at `status` itself.
 */
export const tourWith = (id: unknown) => oneOf(tours, id, '活动不存在')
