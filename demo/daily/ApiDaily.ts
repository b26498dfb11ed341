/*
 * Serves a daily reading on which members can check in, write a thought and star the thoughts of
 * others. Readings are fixed, thoughts are shared by all members, and each member has sets of
 * starred thoughts and checked-in readings. The page combines the three, so that a guest sees the
 * same reading and thoughts without marks of their own.
 */
import type { Thought } from '@/records/reading'
import { memberOf, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { ofAll, oneOfMember } from '../records'
import { timeText } from '../texts'
import { posterOf } from '../drawings/poster'

const day = 86_400_000
/**
 * Newest first: ages 0, 1 and 2 give the ids 3, 2 and 1. Other code relies on this order, as it
 * takes the first entry for today's. Only that one has a sound and a link to a product.
 */
const readings = ['慢下来喝一杯茶', '给书桌留一块空白', '走路去菜市场'].map((name, age) => ({
  id: 3 - age,
  name,
  voice_url: age ? '' : '/sound/60.wav',
  voice_duration: '01:00',
  content: `<p>${name}。一件小事做得用心，一天就有了着落。</p><p>今天，试着只做这一件事五分钟。</p>`,
  fabutime: timeText(new Date(Date.now() - age * day)).slice(0, 10),
  tourldata: age ? [] : [{ tourl: '/pages/shop/product?id=17', tourlpic: '/upload/teacan.svg' }],
}))

const thoughts = ofAll<Thought & { id: number; reading: number }>([
  {
    reading: 3,
    mid: 0,
    headimg: '/upload/avatar-2.svg',
    nickname: '阿青',
    createtime: '08:12',
    ganwu: '水开的那一会儿，什么都不想。',
    share_num: 2,
    star_num: 5,
  },
])
const own = oneOfMember(() => ({ stars: new Set<number>(), days: new Set<number>() }))

/**
 * Without an id the newest reading is meant. An id that matches none is refused rather than
 * replaced by the newest.
 */
const readingOf = (id: unknown) =>
  (id ? readings.find((one) => one.id === Number(id)) : readings[0]) ?? refuse('内容不存在')

export function daily(ask: Ask): AnswerOf<'ApiDaily/daily'> {
  const detail = readingOf(ask.data.id)
  const { member } = ask.session
  // Stays undefined for a guest, which turns the marks for checking in and for stars into 0 below.
  const mine = member && own.of(member)
  const found = thoughts.rows.filter(({ reading }) => reading === detail.id)
  return {
    status: 1,
    sysset: { name: '小满早读', logo: '/upload/banner-tea.svg' },
    detail: {
      ...detail,
      is_ganwu: found.some(({ mid }) => member && mid === member.id),
      can_daka: detail === readings[0],
      is_daka: mine?.days.has(detail.id) ? 1 : 0,
    },
    datalist: pageOf(found, ask).map((one) => ({ ...one, is_star: mine?.stars.has(one.id) ? 1 : 0 })),
  }
}

/**
 * The first reading is left out, since it is the one the daily page shows by itself.
 */
export const wqlist = (ask: Ask): AnswerOf<'ApiDaily/wqlist'> => ({
  status: 1,
  datalist: pageOf(readings.slice(1), ask),
})

export function daka(ask: Ask) {
  own.of(ask).days.add(readingOf(ask.data.id).id)
  return { status: 1, msg: '打卡成功' }
}

export function saveganwu(ask: Ask) {
  const { id: mid, headimg, nickname } = memberOf(ask)
  const reading = readingOf(ask.data.id).id
  const createtime = timeText().slice(11, 16)
  thoughts.add({
    reading,
    mid,
    headimg,
    nickname,
    createtime,
    ganwu: ask.data.ganwuval,
    share_num: 0,
    star_num: 0,
  })
  // Writing a thought counts as checking in too. The days are a set, so a member who has already
  // checked in changes nothing here.
  own.of(ask).days.add(reading)
  return { status: 1, msg: '打卡成功' }
}

export function savestar(ask: Ask) {
  const { orderid, status } = ask.data
  const thought = thoughts.find(orderid)
  const { stars } = own.of(ask)
  // A request for the state that already holds ends here. Without this, starring twice would raise
  // star_num by 2 while the set holds the thought once.
  if (stars.has(thought.id) === (Number(status) === 1)) return { status: 1 }
  if (Number(status) === 1) stars.add(thought.id)
  else stars.delete(thought.id)
  thought.star_num = Number(thought.star_num) + (Number(status) === 1 ? 1 : -1)
  return { status: 1 }
}

export function getposter(ask: Ask) {
  const { orderid } = ask.data
  // An orderid names the thought being shared, whose count goes up. Without one only the poster is
  // made.
  if (orderid) {
    const thought = thoughts.find(orderid)
    thought.share_num = Number(thought.share_num) + 1
  }
  return { status: 1, poster: posterOf(ask, 'invitation') }
}
