/** Something that a master does, by the hour or by the piece. */
interface Skill {
  /**
   * Becomes the `proid` of a booking. It must differ from the numbers in `services`, or staffing
   * would take the booking for one of those and apply its trade and extra charge.
   */
  id: number
  /** The sub-category. */
  appid: number
  name: string
  pic: string
  /**
   * Yuan as text: lists show it as it is, and the checkout turns it into cents.
   */
  price: string
  /**
   * Follows the quantity in the booking's `ggname`, as in '2小时'.
   */
  unit: string
}

/** The people of the second catalogue: each offers skills of their own. */
export interface Master {
  /**
   * Must not equal the number of one of the `helpers`, because `helperFor` looks among those
   * first.
   */
  id: number
  name: string
  avatar: string
  desc: string
  statusDesc: string
  acceptOrderTotal: number
  comment_score: string
  latitude: number
  longitude: number
  /**
   * The order matters: `selectpeople` shows the price of the first one that matches.
   */
  skills: Skill[]
}

/** `appid` is the number by which masters are asked for. */
export const masterCategories = [
  {
    id: 1,
    appid: 7100,
    name: '家电维修',
    child: [
      { id: 11, appid: 7101, name: '空调' },
      { id: 12, appid: 7102, name: '洗衣机' },
    ],
  },
  {
    id: 2,
    appid: 7200,
    name: '教学陪练',
    child: [
      { id: 21, appid: 7201, name: '茶艺' },
      { id: 22, appid: 7202, name: '书法' },
    ],
  },
  { id: 3, appid: 7300, name: '收纳整理', child: [] },
]

/** Somebody of them as the one who does a job. */
export function masterAtWork(wanted: unknown) {
  // The comparison is strict, so the text '501' or undefined finds nobody, and `helperFor` then
  // falls back to somebody of the trade.
  const master = masters.find(({ id }) => id === wanted)
  // Three digits of `id` complete the eight fixed ones to a phone number of eleven. No position is
  // given; `sampleJob` adds the customer's.
  return master && { id: master.id, realname: master.name, tel: `13700000${master.id}`, desc: master.desc }
}

/**
 * Each `appid` of a skill is one from `masterCategories`, which is how customers reach it. A
 * category without children is used directly, as 7300 is for skill 605.
 */
export const masters: Master[] = [
  {
    id: 501,
    name: '何建平',
    avatar: '/upload/avatar-2.svg',
    desc: '原厂售后出身，配件都带齐，当场修好。',
    statusDesc: '可接单',
    acceptOrderTotal: 832,
    comment_score: '4.9',
    latitude: 30.2592,
    longitude: 120.1713,
    skills: [
      { id: 601, appid: 7101, name: '空调检修', pic: '/upload/fan.svg', price: '80.00', unit: '小时' },
      { id: 602, appid: 7102, name: '洗衣机拆洗', pic: '/upload/towel.svg', price: '120.00', unit: '台' },
    ],
  },
  {
    id: 502,
    name: '沈墨',
    avatar: '/upload/avatar-6.svg',
    desc: '教过三百多位学员，零基础也能写出一幅像样的字。',
    statusDesc: '服务中',
    acceptOrderTotal: 317,
    comment_score: '5.0',
    latitude: 30.2711,
    longitude: 120.1429,
    skills: [
      { id: 603, appid: 7202, name: '硬笔书法一对一', pic: '/upload/pen.svg', price: '150.00', unit: '小时' },
      { id: 604, appid: 7201, name: '家庭茶艺课', pic: '/upload/teapot.svg', price: '180.00', unit: '小时' },
    ],
  },
  {
    id: 503,
    name: '欧阳慕容婉清（高级整理收纳师）',
    avatar: '/upload/avatar-5.svg',
    desc: '',
    statusDesc: '可接单',
    acceptOrderTotal: 45,
    comment_score: '4.8',
    latitude: 30.2284,
    longitude: 120.2107,
    skills: [
      {
        id: 605,
        appid: 7300,
        name: '全屋衣橱规划与换季整理（含拍照归档）',
        pic: '/upload/basket.svg',
        price: '99.00',
        unit: '小时',
      },
    ],
  },
]
