/*
 * Holds the cars for hire and the categories they are listed under, as arrays in memory. carWith
 * looks a car up by its id, and carRow turns it into the fields that lists, pages and orders show.
 * The car objects are shared: the order hooks change guests and seats on them directly, so the
 * next reader sees the change.
 */
import { oneOf, type Fields } from '../ask'

interface Car {
  id: number
  bid: number
  /** 1 to drive oneself, 2 a seat in a shared ride, 3 with its driver; these are the categories at the top. */
  kind: 1 | 2 | 3
  /**
   * The id of a child in categories, whose parent has the kind as its id: 21 lies under 2, so car
   * 4 has kind 2 and category 21.
   */
  category: number
  name: string
  sellpoint: string
  pic: string
  /**
   * For one unit of an order's num; orderOf multiplies it.
   */
  price: number
  /** Of a shared ride: the faces of who goes along, the seats left, and whether it can be booked now. */
  guests?: string[]
  /**
   * Falls by one in paid and rises by one in refunded; at 0 createOrder refuses.
   */
  seats?: number
  /**
   * Stops bookings even while seats are left, as for car 6 with its 3.
   */
  isClosed?: boolean
}

export const categories = [
  {
    id: 1,
    name: '租车',
    child: [
      { id: 11, name: '经济型' },
      { id: 12, name: '商务车' },
    ],
  },
  {
    id: 2,
    name: '拼车',
    child: [
      { id: 21, name: '机场' },
      { id: 22, name: '周边游' },
    ],
  },
  { id: 3, name: '包车', child: [{ id: 31, name: '旅游包车' }] },
]

/**
 * Cars 4 and 6 take slices, which are copies, whereas car 5 holds this very array, so guests who
 * join or leave car 5 change it.
 */
const faces = [2, 3, 4, 5, 6].map((face) => `/upload/avatar-${face}.svg`)

export const cars: Car[] = [
  {
    id: 1,
    bid: 0,
    kind: 1,
    category: 11,
    pic: 'car',
    price: 128,
    name: '小轿车 自动挡 五座',
    sellpoint: '满油取车，满油还车，每天限行 300 公里',
  },
  {
    id: 2,
    bid: 2,
    kind: 1,
    category: 11,
    pic: 'car-red',
    price: 168.5,
    name: '露营两用旅行车，后排放倒就是一张两米长的床，附带遮阳帘、车载冰箱和一套桌椅',
    sellpoint: '周末请提前三天预定',
  },
  {
    id: 3,
    bid: 0,
    kind: 1,
    category: 12,
    pic: 'van',
    price: 298,
    name: '商务车 七座',
    sellpoint: '机场接机可送车上门',
  },
  {
    id: 4,
    bid: 0,
    kind: 2,
    category: 21,
    pic: 'van',
    price: 45,
    guests: faces.slice(0, 3),
    seats: 3,
    name: '西湖到萧山机场 早班拼车',
    sellpoint: '每天 06:30 从湖滨出发，约 50 分钟',
  },
  {
    id: 5,
    bid: 0,
    kind: 2,
    category: 22,
    pic: 'van',
    price: 60,
    guests: faces,
    seats: 0,
    name: '周六去莫干山',
    sellpoint: '早上去，傍晚回',
  },
  {
    id: 6,
    bid: 0,
    kind: 2,
    category: 22,
    pic: 'car',
    price: 80,
    guests: faces.slice(0, 1),
    seats: 3,
    isClosed: true,
    name: '去乌镇看夜景',
    sellpoint: '每天 9 点到 18 点接受预约',
  },
  {
    id: 7,
    bid: 0,
    kind: 3,
    category: 31,
    pic: 'van',
    price: 680,
    name: '带司机的中巴 杭州一日包车',
    sellpoint: '含油费、过路费和停车费',
  },
]

export const carWith = (id: unknown) => oneOf(cars, id, '车辆不存在')

/**
 * cid carries the kind, not the finer category: car 4, in category 21, gets cid 2.
 */
export const carRow = ({ id, bid, kind, name, sellpoint, pic, price }: Car): Fields => ({
  id,
  bid,
  cid: kind,
  name,
  sellpoint,
  pic: `/upload/${pic}.svg`,
  sell_price: price.toFixed(2),
})
