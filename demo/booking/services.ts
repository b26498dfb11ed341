/** What can be booked at the demo's merchants. */
export interface Service {
  id: number
  /** The merchant, 0 for the operator's own shop. */
  bid: number
  cid: number
  name: string
  pic: string
  /** What is counted: 次, 小时 ... */
  unit: string
  /** The first one is what lists show. */
  specs: { id: number; name: string; price: number }[]
  market: number
  sales: number
  detail: string[]
  /** Somebody has to be chosen for it. */
  withStaff?: boolean
  /** It takes at least so many time slots, one after the other. */
  slots?: number
  /** This much is paid when it is booked, the rest when it is done. */
  deposit?: number
  /** What the demo's own staff asks for on top. */
  extra?: number
  /** It is done to a car. */
  car?: boolean
}

export const serviceCategories = [
  {
    id: 1,
    name: '家政保洁',
    child: [
      { id: 11, name: '日常保洁' },
      { id: 12, name: '深度清洁' },
    ],
  },
  {
    id: 2,
    name: '上门维修',
    child: [
      { id: 21, name: '家电维修' },
      { id: 22, name: '水电安装' },
    ],
  },
  { id: 3, name: '茶会布置', child: [] },
  { id: 4, name: '汽车养护', child: [{ id: 41, name: '洗车' }] },
]

/** Whether a category is this one, or lies below it. */
export function isUnderCategory(cid: number, wanted: number): boolean {
  const below = serviceCategories.find(({ id }) => id === wanted)?.child ?? []
  return cid === wanted || below.some(({ id }) => id === cid)
}

export const services: Service[] = [
  {
    id: 1,
    bid: 0,
    cid: 11,
    name: '日常保洁',
    pic: '/upload/towel.svg',
    unit: '次',
    specs: [
      { id: 101, name: '2 小时', price: 88 },
      { id: 102, name: '4 小时', price: 168 },
    ],
    market: 108,
    sales: 3260,
    detail: ['自带清洁工具，不用您准备。', '厨房、卫生间、地面和台面都打扫干净。'],
    withStaff: true,
  },
  {
    id: 2,
    bid: 0,
    cid: 12,
    name: '新居开荒深度清洁（含玻璃、橱柜内部与卫生间除垢）',
    pic: '/upload/fan.svg',
    unit: '小时',
    specs: [{ id: 201, name: '两人一组', price: 120 }],
    market: 150,
    sales: 418,
    detail: ['按小时预约，连续选两个时间段起。'],
    slots: 2,
  },
  {
    id: 3,
    bid: 1,
    cid: 3,
    name: '上门茶席布置',
    pic: '/upload/teapot.svg',
    unit: '次',
    specs: [
      { id: 301, name: '两小时', price: 168 },
      { id: 302, name: '半天', price: 398 },
    ],
    market: 198,
    sales: 96,
    detail: ['茶艺师带茶具上门，布置茶席并冲泡三款茶。'],
    deposit: 50,
    extra: 20,
  },
  {
    id: 4,
    bid: 0,
    cid: 21,
    name: '空调清洗加氟',
    pic: '/upload/fan.svg',
    unit: '台',
    specs: [
      { id: 401, name: '挂机', price: 99 },
      { id: 402, name: '柜机', price: 139 },
    ],
    market: 129,
    sales: 1204,
    detail: ['拆洗滤网与蒸发器，测压后按需加氟。'],
  },
  {
    id: 5,
    bid: 2,
    cid: 41,
    name: '上门洗车',
    pic: '/upload/bike.svg',
    unit: '次',
    specs: [
      { id: 501, name: '外观清洗', price: 39 },
      { id: 502, name: '内外精洗', price: 128 },
    ],
    market: 59,
    sales: 876,
    detail: ['告诉我们车停在哪里，洗好后拍照给您。'],
    car: true,
  },
]

/** A service in a list. One that is done to a car begins with the checkout. */
export function serviceRow({ id, name, pic, specs, market, sales, unit, car }: Service) {
  const sell_price = specs[0].price.toFixed(2)
  return {
    id,
    type: car ? 1 : 0,
    name,
    pic,
    sell_price,
    market_price: market.toFixed(2),
    danwei: unit,
    sales,
  }
}

/** Who does it. */
export interface Helper {
  id: number
  realname: string
  tel: string
  headimg: string
  /** The category of services. */
  cid: number
  jineng: string
  desc: string
  totalnum: number
  comment_score: string
  sex: string
  age: number
}

export const helpers: Helper[] = [
  {
    id: 1,
    realname: '周小兰',
    tel: '13700000301',
    headimg: '/upload/avatar-3.svg',
    cid: 1,
    jineng: '日常保洁、收纳整理',
    desc: '做事细，话不多，家里有宠物也没关系。',
    totalnum: 1286,
    comment_score: '4.9',
    sex: '女',
    age: 42,
  },
  {
    id: 2,
    realname: '陈师傅',
    tel: '13700000302',
    headimg: '/upload/avatar-2.svg',
    cid: 2,
    jineng: '空调、冰箱、洗衣机维修，水电安装',
    desc: '二十年家电维修经验，修不好不收费。',
    totalnum: 2051,
    comment_score: '4.8',
    sex: '男',
    age: 48,
  },
  {
    id: 3,
    realname: '林知秋',
    tel: '13700000303',
    headimg: '/upload/avatar-4.svg',
    cid: 3,
    jineng: '茶席布置、茶艺讲解',
    desc: '',
    totalnum: 96,
    comment_score: '5.0',
    sex: '女',
    age: 31,
  },
  {
    id: 4,
    realname: '欧阳慕容婉清',
    tel: '13700000304',
    headimg: '/upload/avatar-5.svg',
    cid: 1,
    jineng: '新居开荒、玻璃清洗、地板打蜡、衣橱整理、宠物家庭深度除味',
    desc: '带两人小组，周末也可以预约。',
    totalnum: 12,
    comment_score: '4.7',
    sex: '女',
    age: 36,
  },
  {
    id: 5,
    realname: '吴海峰',
    tel: '13700000305',
    headimg: '/upload/avatar-6.svg',
    cid: 4,
    jineng: '上门洗车、内饰清洁、打蜡',
    desc: '自带水箱和电源，洗完地面不留水。',
    totalnum: 640,
    comment_score: '4.8',
    sex: '男',
    age: 33,
  },
  {
    id: 6,
    realname: '赵永年',
    tel: '13700000306',
    headimg: '/upload/avatar-1.svg',
    cid: 2,
    jineng: '空调清洗加氟、灯具与卫浴安装',
    desc: '高空作业证、电工证齐全。',
    totalnum: 873,
    comment_score: '4.9',
    sex: '男',
    age: 39,
  },
]

/** Who can do it. */
export const helpersFor = ({ cid }: Pick<Service, 'cid'>) =>
  helpers.filter((helper) => isUnderCategory(cid, helper.cid))

/** Where they come from. */
export const depot = { latitude: 30.2636, longitude: 120.1588 }
