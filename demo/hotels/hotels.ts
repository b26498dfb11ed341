/*
 * Holds the hotels and rooms and works out prices and vacancies for a stay. A request becomes a
 * list of nights, and that list is what the price and vacancy functions work on. Bookings live
 * only in the `taken` map, which starts empty with each run of the program: `take` writes it and
 * `freeRooms` reads it. Amounts are whole cents until `fromCents` formats them for an answer.
 */
import { oneOf, refuse, type Fields } from '../ask'
import { textPage } from '../pages/blocks'
import { fromCents } from '../texts'

interface Hotel extends Fields {
  id: number
  name: string
  /** How much of each room the member's balance may pay, in percent; the last one holds for all further rooms. */
  tiers: number[]
}

interface Room extends Fields {
  id: number
  hotelid: number
  name: string
  /** Yuan for a night from Sunday to Thursday; Fridays and Saturdays cost more. */
  price: number
  /** How many there are. */
  count: number
}

/**
 * Each line becomes a paragraph: 'a\nb' gives <p>a</p><p>b</p>.
 */
const rules = (text: string) => `<p>${text.replaceAll('\n', '</p><p>')}</p>`

export const hotels: Hotel[] = [
  {
    id: 1,
    name: '湖滨听雨酒店',
    pics: ['/upload/hotel-lake.svg', '/upload/room-suite.svg'],
    tag: '湖景 · 含早餐',
    address: '浙江省杭州市上城区湖滨路 28 号',
    tel: '0571-00000201',
    latitude: 30.2559,
    longitude: 120.1612,
    desc: '出门三十步就是湖边。14:00 后入住，12:00 前离店，早餐供应到 10:00。',
    tiers: [20, 10],
    money_dikou: 1,
    money_dikou_type: 0,
    isyajin: 1,
    yajin_money: '100.00',
    isqianzi: 0,
    xystatus: 0,
    formdata: [{ key: 'selector', val1: '到店时间', val2: ['18:00 前', '18:00 后'], val3: 0 }],
  },
  {
    id: 2,
    name: '青芝坞山间小院（植物园店）',
    pics: ['/upload/hotel-hill.svg', '/upload/room-tatami.svg'],
    tag: '山景 · 可带宠物',
    address: '浙江省杭州市西湖区青芝坞 77 号',
    tel: '0571-00000202',
    latitude: 30.2603,
    longitude: 120.1189,
    desc: '老茶农的院子改的，一共十来间房。晚上很安静，十点后请轻声。',
    tiers: [],
    money_dikou: 0,
    money_dikou_type: 0,
    isyajin: 2,
    yajin_money: '200.00',
    isqianzi: 1,
    xystatus: 1,
    xyname: '《入住协议》',
    xycontent: rules(
      '请勿在房间内吸烟。\n带宠物入住请提前告知，并自备牵引绳。\n如有损坏，按价从押金中扣除。',
    ),
    ysname: '《个人信息说明》',
    yscontent: rules('姓名和电话只用于办理入住，离店三十天后删除。'),
    formdata: [],
  },
]

/**
 * Spread into the rooms that charge for service; the others have neither field.
 */
const fee = { isservice_money: 1, service_money: '8.00' }

export const rooms: Room[] = [
  { id: 1, hotelid: 1, name: '湖景大床房', pic: 'room-queen', price: 368, count: 6, guests: 2, bed: '1.8米大床', area: 32, isyajin: 0, ...fee },
  { id: 2, hotelid: 1, name: '花园双床房', pic: 'room-twin', price: 328, count: 3, guests: 2, bed: '两张1.2米床', area: 30, isyajin: 0, ...fee },
  { id: 3, hotelid: 1, name: '转角湖景套房，带客厅和双人浴缸', pic: 'room-suite', price: 688, count: 1, guests: 3, bed: '2米大床', area: 58, isyajin: 2, yajin_money: '300.00', ...fee },
  { id: 6, hotelid: 1, name: '阁楼单人间', pic: 'room-tatami', price: 88, count: 4, guests: 1, bed: '1米床', area: 9, isyajin: 1, yajin_money: '20.00' },
  { id: 4, hotelid: 2, name: '竹影榻榻米', pic: 'room-tatami', price: 268, count: 2, guests: 2, bed: '榻榻米', area: 24, isyajin: 0 },
  { id: 5, hotelid: 2, name: '山景双床房', pic: 'room-twin', price: 298, count: 4, guests: 2, bed: '两张1.2米床', area: 28, isyajin: -1 },
] // prettier-ignore

export const hotelOf = (id: unknown) => oneOf(hotels, id, '酒店不存在')
/**
 * Searches the rooms of all hotels, so a caller that cares which hotel a room belongs to must
 * compare `hotelid` itself.
 */
export const roomOf = (id: unknown) => oneOf(rooms, id, '房型不存在')

/** The nights of a stay: "2026-05-01", "2026-05-02" ... */
export function nightsOf({ startdate, startDate, dayCount }: Fields): string[] {
  // A date without a time is read as midnight UTC, which the UTC calls below rely on.
  const start = Date.parse(startdate ?? startDate)
  const count = Number(dayCount)
  // Number gives NaN for a missing count. The range is tested positively and then negated, because
  // NaN fails both comparisons and is refused with the rest.
  if (!start || !(count >= 1 && count <= 60)) refuse('请选择入住和离店日期')
  // Steps in whole UTC days, so neither the server's time zone nor summer time can shift a date.
  // Three nights from 2026-02-28 give 02-28, 03-01 and 03-02; the day of departure isn't in the
  // list.
  return Array.from({ length: count }, (_, night) =>
    new Date(start + night * 86_400_000).toISOString().slice(0, 10),
  )
}

/** What a night costs, in cents. */
export function priceOf({ price }: Room, night: string): number {
  // Days count from Sunday as 0, so 5 and 6 are Friday and Saturday.
  const isWeekend = [5, 6].includes(new Date(night).getUTCDay())
  // Rounds to whole yuan before turning them into cents: 298 on a Friday is 372.5, then 373, then
  // 37300.
  return Math.round(price * (isWeekend ? 1.25 : 1)) * 100
}

/** How many rooms are taken, by room and night. */
const taken = new Map<string, number>()

/**
 * Adds to each night by itself, under keys such as '3 2026-05-01'. It checks nothing, so
 * `checkFree` has to come first.
 */
export function take({ id }: Room, nights: string[], count: number) {
  for (const night of nights) taken.set(`${id} ${night}`, (taken.get(`${id} ${night}`) ?? 0) + count)
}

/** How many are free in every one of these nights. */
export function freeRooms({ id, count }: Room, nights: string[]): number {
  // The busiest night decides, since a guest needs the room for the whole stay: of 3 rooms with 1
  // taken on the first night and 2 on the second, 1 is free. `nights` must not be empty, as
  // Math.max of nothing is -Infinity and the result would be Infinity.
  return Math.max(0, count - Math.max(...nights.map((night) => taken.get(`${id} ${night}`) ?? 0)))
}

/** How many rooms a member may book for these nights. */
export function checkFree(room: Room, nights: string[], count: number) {
  const free = freeRooms(room, nights)
  // Needed before the comparison below, which NaN, zero, negative numbers and fractions could
  // pass.
  if (!(Number.isInteger(count) && count > 0)) refuse('请选择房间数量')
  if (count > free) refuse(free ? `该房型只剩${free}间` : '该房型已订满')
}

/** A hotel in a list, with its cheapest free room. */
export function cardOf({ id, name, pics, tag, address }: Hotel, nights: string[]): Fields {
  // A vacancy of 0 is falsy, so rooms that are booked out on any of the nights don't count towards
  // the price.
  const free = rooms.filter((room) => room.hotelid === id && freeRooms(room, nights))
  // Compares averages over the stay, not single nights. With no free room the hotel stays in the
  // list and its price is empty.
  const prices = free.map((room) => averageOf(room, nights))
  return {
    id,
    name,
    pic: pics[0],
    tag,
    address,
    min_price: prices.length ? fromCents(Math.min(...prices)) : '',
  }
}

/**
 * In cents, rounded to a whole one. Room 1 from Thursday to Saturday costs 36800 + 46000 + 46000 =
 * 128800, which over three nights makes 42933.
 */
const averageOf = (room: Room, nights: string[]) =>
  Math.round(nights.reduce((sum, night) => sum + priceOf(room, night), 0) / nights.length)

/**
 * Unlike `cardOf`, it keeps a room that is booked out and shows it with a stock of 0.
 */
export function roomCard(room: Room, nights: string[]): Fields {
  const { id, name, bed, area, guests } = room
  return {
    id,
    name,
    pic: `/upload/${room.pic}.svg`,
    tags: [bed, `${area}㎡`, `可住${guests}人`],
    sell_price: fromCents(averageOf(room, nights)),
    stock: freeRooms(room, nights),
    content: '免费无线网络、热水淋浴、吹风机和两瓶饮用水。房间内禁止吸烟。',
  }
}

export const contentOf = ({ desc }: Hotel) => textPage(desc)
