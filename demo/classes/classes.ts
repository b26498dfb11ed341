/*
 * Holds the demo's coaches and classes and turns a class into the row that lists, its own page and
 * orders read. Prices are kept in yuan as numbers and leave as text with two decimals. A class
 * sold by the day has a date and places left, one sold by lessons has kinds. Requests share these
 * records: createOrder lowers leftnum on them.
 */
import type { ClassRecord } from '@/records/class'
import { oneOf, type Own } from '../ask'
import { dayText } from '../texts'
import { oneDimension } from '../goods/specs'

interface Class {
  id: number
  /** The merchant that offers it. */
  bid: number
  /**
   * The id of one of the coaches; without a match the row's workerinfo is undefined.
   */
  coach: number
  name: string
  sellpoint: string
  pic: string
  price: number
  /** 1: a day, with so many places. 2: lessons of one's own, in several kinds with their prices. */
  yuyue_model: 1 | 2
  /** In how many days it takes place, and when. */
  day?: [inDays: number, from: string, to: string]
  /**
   * At 0 a day class counts as full and can't be ordered.
   */
  leftnum?: number
  /**
   * Yuan for one lesson, by name. Ids come from the place, counted from 1, so a kind put in front
   * changes what an id means.
   */
  kinds?: Record<string, number>
  about: string
}

export const coaches = [
  {
    id: 1,
    realname: '沈知行',
    dengji: '高级教练',
    headimg: '/upload/avatar-2.svg',
    desc: '十二年教龄，擅长核心与体态调整。课前请告诉我有没有旧伤。',
  },
  {
    id: 2,
    realname: '欧阳听澜',
    dengji: '',
    headimg: '/upload/avatar-5.svg',
    desc: '在龙泉学了六年陶艺，带过三百多个家庭做出第一只碗。',
  },
]

export const classes: Class[] = [
  {
    id: 1,
    bid: 0,
    coach: 1,
    name: '清晨流瑜伽小班课',
    sellpoint: '八人小班，垫子和毛巾都备好了',
    pic: 'towel.svg',
    price: 68,
    yuyue_model: 1,
    day: [2, '07:00', '08:15'],
    leftnum: 5,
    about: '从呼吸和肩颈开始，慢慢进入流动的体式。零基础也能跟上，课前两小时请不要吃得太饱。',
  },
  {
    id: 2,
    bid: 0,
    coach: 1,
    name: '一对一私教：核心力量与体态',
    sellpoint: '时间和教练商量，没上的课随时可退',
    pic: 'bottle.svg',
    price: 180,
    yuyue_model: 2,
    kinds: { 一对一: 180, 一对二: 260 },
    about: '第一节课做体态评估，之后按您的目标安排。每节 60 分钟，付款后教练会和您约定上课时间。',
  },
  {
    id: 3,
    bid: 2,
    coach: 2,
    name: '周末亲子陶艺课：一起做一只自己的碗，烧好之后送到家里',
    sellpoint: '一位家长带一个孩子，材料和烧制都包含在内',
    pic: 'bowls.svg',
    price: 128,
    yuyue_model: 1,
    day: [4, '14:00', '16:30'],
    leftnum: 0,
    about: '揉泥、拉坯、修坯，最后画上自己喜欢的图案。作品烧制需要两周。',
  },
  {
    id: 4,
    bid: 0,
    coach: 2,
    name: '手冲咖啡入门',
    sellpoint: '',
    pic: 'coffee.svg',
    price: 99,
    yuyue_model: 1,
    day: [-1, '19:00', '20:30'],
    leftnum: 2,
    about: '从磨豆到注水，喝三种不同产地的豆子。',
  },
]

export const classWith = (id: unknown) => oneOf(classes, id, '课程不存在')

/** A class as lists and its own page get it. */
export function classRow(one: Class): Own<ClassRecord> {
  const { id, bid, name, sellpoint, yuyue_model, leftnum, coach, price, pic, day } = one
  // Days are counted from today at each call, so the dates move along: -1 is over, 2 is still to
  // come. Lessons have no day, fall back to 0 and don't count as ended.
  const [inDays = 0, starttime = '', endtime = ''] = day ?? []
  return {
    id,
    bid,
    name,
    sellpoint,
    yuyue_model,
    leftnum,
    status: 1,
    pic: `/upload/${pic}`,
    sell_price: price.toFixed(2),
    workerinfo: coaches.find((other) => other.id === coach),
    yy_date: day ? dayText(inDays) : '',
    starttime,
    endtime,
    isend: inDays < 0,
  }
}

/** The kinds of lessons as the purchase dialog gets them. */
export const kindsOf = ({ kinds = {} }: Class) =>
  oneDimension(
    '上课方式',
    Object.entries(kinds).map(([name, price], place) => ({
      id: place + 1,
      name,
      sell_price: price.toFixed(2),
      stock: 99,
    })),
  )
