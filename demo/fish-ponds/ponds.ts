/*
 * Holds the ponds with their tickets and places, and the lookups that orders use to get from ids
 * back to places. Places are changed where they stand: `use` sets the mark on the objects it is
 * given, so it needs the pond's own ones and not copies.
 */
import { oneOf } from '../ask'

interface Place {
  id: number
  name: string
  isused: 0 | 1
}

/**
 * The id carries the pond, which keeps it unique among ponds as long as none has more than 99
 * places: number 4 of pond 2 is 204, named 夜04.
 */
const place = (pond: number, name: string, number: number, isused: 0 | 1 = 0): Place => ({
  id: pond * 100 + number,
  name: `${name}${String(number).padStart(2, '0')}`,
  isused,
})

/** So many places in a row, some of them taken. */
const places = (pond: number, name: string, count: number, ...taken: number[]) =>
  Array.from({ length: count }, (_, index) => place(pond, name, index + 1, taken.includes(index + 1) ? 1 : 0))

/**
 * With two prices `night` is undefined and there is no third ticket, as at the third pond.
 */
const tickets = (...[half, whole, night]: number[]) => [
  { id: 1, name: '半天（4 小时）', sell_price: half.toFixed(2) },
  { id: 2, name: '全天（9 小时）', sell_price: whole.toFixed(2) },
  ...(night ? [{ id: 3, name: '夜钓（18:00-24:00）', sell_price: night.toFixed(2) }] : []),
]

/**
 * The third pond has status 0, no coordinates and an empty address, so whoever reads a pond must
 * cope with those.
 */
export const ponds = [
  {
    id: 1,
    bid: 0,
    status: 1,
    pic: '/upload/pond.svg',
    name: '青山湖休闲鱼塘',
    address: '杭州市临安区青山湖街道环湖路 12 号',
    latitude: 30.2486,
    longitude: 119.7862,
    tel: '0571-00000201',
    guigelist: tickets(80, 150, 100),
    basanlist: places(1, 'A', 12, 2, 3, 8),
    detail: '<p>鲫鱼、鲤鱼为主，每周三放鱼。</p><p>限一人一竿，钓到的鱼可以按市价带走。</p>',
  },
  {
    id: 2,
    bid: 2,
    status: 1,
    pic: '/upload/pond-night.svg',
    name: '岭北野营社夜钓基地（带灯光、雨棚和二十四小时热水，可以搭帐篷过夜）',
    address: '杭州市余杭区径山镇岭北村水库东侧，过桥后左转第二个路口',
    latitude: 30.3821,
    longitude: 119.8204,
    tel: '0571-00000202',
    guigelist: tickets(120, 220, 160),
    basanlist: places(2, '夜', 6, 1),
    detail: '<p>提供钓箱和竿架，饵料自备。</p>',
  },
  {
    id: 3,
    bid: 0,
    status: 0,
    pic: '/upload/pond.svg',
    name: '小河塘',
    address: '',
    tel: '0571-00000203',
    guigelist: tickets(50, 90),
    basanlist: places(3, 'C', 4),
    detail: '<p>冬季休塘，开春再来。</p>',
  },
]

/**
 * Taken from the data, so a field that some pond lacks is optional here.
 */
export type DemoPond = (typeof ponds)[number]

/**
 * Takes an unknown, since ids come from links as well as from orders.
 */
export const pondWith = (id: unknown) => oneOf(ponds, id, '鱼塘不存在')

/** The places that a link or an order names by their ids: "101,104". */
export const placesOf = ({ basanlist }: DemoPond, ids: unknown) =>
  String(ids)
    .split(',')
    .map((id) => oneOf(basanlist, id, '请选择钓位'))

/**
 * Makes one text of the names, such as 夜04、夜05, for orders and refusals alike.
 */
export const namesOf = (places: Place[]) => places.map(({ name }) => name).join('、')

/** Somebody sits down there, or leaves. */
export const use = (places: Place[], isused: 0 | 1) => places.forEach((one) => (one.isused = isused))
