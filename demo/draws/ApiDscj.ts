/*
 * Lets members take part in prize draws, each of them once, and lists what they have joined. The
 * draws and prizes are fixed, while parts are kept per member. Joining a free draw is recorded at
 * once; for one that costs something the same step is handed over with a request for payment.
 */
import { memberOf, oneOf, pageOf, refuse, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { askToPay } from '../payment/pay-orders'
import { ofMember } from '../records'
import { inDays, timeText } from '../texts'

/**
 * The day is an offset in days, not a date: below 0 the draw is over and can't be joined any more.
 */
const draws = [
  { id: 1, title: '周五茶礼抽奖', pic: '/upload/banner-tea.svg', totalprice: 0, day: 2 },
  { id: 2, title: '一元抽帐篷', pic: '/upload/banner-camp.svg', totalprice: 1, day: 5 },
  { id: 3, title: '开春抽奖', pic: '/upload/banner-home.svg', totalprice: 0, day: -20 },
]
const prizes = [
  { id: 1, jxmc: '明前龙井一罐', num: 1 },
  { id: 2, jxmc: '手作茶杯', num: 10 },
]

interface Part {
  id: number
  hid: number
  bid: number
  title: string
  createtime: string
  totalprice: number
  is_done: 0 | 1
  jxid: number
  jxmc: string
}

/**
 * A part begins undecided, with no prize. Title and price are copied, so the record can be listed
 * without looking up its draw.
 */
const partIn = ({ id, title, totalprice }: (typeof draws)[number]) => ({
  hid: id,
  bid: 0,
  title,
  createtime: timeText(new Date()),
  totalprice,
  is_done: 0 as const,
  jxid: 0,
  jxmc: '',
})

/** The member has won once before. */
const parts = ofMember<Part>(() => [{ ...partIn(draws[2]), is_done: 1, jxid: 2, jxmc: prizes[1].jxmc }])

const drawOf = ({ data }: Ask) => oneOf(draws, data.id, '活动不存在')

export const index: Endpoint = {
  get(ask): AnswerOf<'ApiDscj/index'> {
    const { day, ...draw } = drawOf(ask)
    // Guests may look at a draw too, and simply count as not having joined.
    const mine = ask.session.member ? parts.of(ask).rows : []
    const isjoin = mine.some(({ hid }) => hid === draw.id) ? 1 : 0
    const drawtime = timeText(inDays(day))
    const guize = '<p>每人参加一次，到时间由系统开奖。</p>'
    return {
      status: 1,
      info: { ...draw, drawtime, count: 128 + isjoin, is_done: day < 0 ? 1 : 0, guize },
      prizes,
      isjoin,
    }
  },
  post(ask) {
    const member = memberOf(ask)
    const draw = drawOf(ask)
    const own = parts.of(member)
    if (draw.day < 0) refuse('活动已结束')
    if (own.rows.some(({ hid }) => hid === draw.id)) refuse('您已参加过')
    // Kept as a function because a paid draw must not be recorded yet: it travels with the pay
    // order as then, while a free one calls it below.
    const then = () => void own.add(partIn(draw))
    if (draw.totalprice) {
      const order = { title: draw.title, money: draw.totalprice, tourl: '/pagesA/dscj/myrecord', then }
      return { status: 1, payorderid: askToPay(member, order) }
    }
    then()
    return { status: 1, msg: '参加成功，等待开奖' }
  },
}

export function myrecord(ask: Ask): AnswerOf<'ApiDscj/myrecord'> {
  const { keyword = '' } = ask.data
  const found = parts.of(ask).rows.filter(({ title }) => title.includes(keyword))
  return { status: 1, data: pageOf(found, ask) }
}
