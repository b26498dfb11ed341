/*
 * Lets a member act as the coach: apply, see who has booked, set times for lessons and draw the
 * money earned. Bookings are the paid or finished orders of up to two members, and lessons come
 * from the store in orders.ts; both are changed in place. A lesson is opened through yueke, and
 * the coach's own page settles those that are due before it shows the money.
 */
import {
  isAsked,
  memberOf,
  pageOf,
  refuse,
  type AnswerOf,
  type Ask,
  type Endpoint,
  type Fields,
} from '../ask'
import { earn } from '../funds'
import { memberWith, type Member } from '../members'
import { lineOrdersOf, type LineOrder } from '../orders/line-orders'
import { sellerOf } from '../merchants/merchants'
import { oneOfMember } from '../records'
import { setbankinfo } from '../wallets/ApiMy-accounts'
import { logOf, withdrawalOf } from '../wallets/withdrawals'
import { dayText } from '../texts'
import { lessons, lessonsOf } from './orders'

export { login as workerlogin } from '../field-work/ApiYuyueWorker'
export { setpwd } from '../member/ApiMy-passwords'
export const setinfo = setbankinfo
export const moneylog = logOf('coach_money', '2', 'money')
export const withdraw = withdrawalOf('coach_money', '提现', (ask) => ({ userinfo: { money: moneyOf(ask) } }))

const moneyOf = (ask: Ask) => memberOf(ask).funds.coach_money.toFixed(2)

/** What each member has sent to become a coach: who they are, and no fee. */
const applications = oneOfMember((): { info: Fields } => ({ info: {} }))

export const apply: Endpoint = {
  get(ask) {
    const { info } = applications.of(ask)
    // The operator has looked at it the next time that the member comes.
    if (info.reviewed) return { status: 2, msg: '您的申请已通过，现在可以上课了' }
    // Set on the stored application, so the first look after sending still shows it as pending and
    // the second answers status 2. Sending again replaces the whole object.
    if (info.id) info.reviewed = true
    return { status: 1, title: '教练申请', isapply2: 1, hide_city: 1, info: { ...info } }
  },
  post(ask) {
    const { info } = ask.data
    if (!info.realname || !info.un) refuse('资料不完整')
    applications.of(ask).info = { ...info, id: 1, status: 0 }
    return { status: 1, msg: '提交成功，请等待审核' }
  },
}

/** Every member may play the coach of all classes. Lessons of today are over, and paid, once they come here. */
export function my(ask: Ask) {
  // Comes before moneyOf below, so that the page shows what these lessons have just earned.
  for (const { order } of bookings(ask)) teach(order, memberOf(ask))
  const { nickname: realname, headimg, tel } = memberOf(ask)
  return { status: 1, worker: { realname, headimg, tel, money: moneyOf(ask) } }
}

function teach(order: LineOrder, coach: Member) {
  for (const lesson of lessonsOf(order)) {
    // A taught lesson is skipped, which keeps repeated visits from paying twice. Dates are
    // compared as text, so they need year, month and day in that order, with leading zeros.
    if (lesson.status || lesson.date > dayText()) continue
    lesson.status = 1
    order.surpluskechengnum -= 1
    if (!order.surpluskechengnum) order.status = 3
    // A lesson sold at 180.00 brings the coach 108 yuan.
    earn(coach, 'coach_money', Number(order.sell_price) * 0.6, `课时费 ${order.proname}`)
  }
}

/** Somebody else who has booked, and the member who plays the coach. */
function bookers(ask: Ask): Member[] {
  const student = memberWith('13700000488')
  student.nickname = '许清禾'
  // If the student is the one signed in, the set drops the double, and no booking is listed twice.
  return [...new Set([memberOf(ask), student])]
}

/** What is booked and paid, with who comes. */
const bookings = (ask: Ask): { order: LineOrder; member: Member }[] =>
  bookers(ask).flatMap((member) =>
    lineOrdersOf(member, 'yueke')
      .filter(({ status }) => status === 1 || status === 3)
      .map((order) => ({ order, member })),
  )

const shown = ({ order, member }: { order: LineOrder; member: Member }): Fields => ({
  ...order,
  binfo: sellerOf(order.bid),
  mid: member.id,
  member: { nickname: member.nickname, headimg: member.headimg },
})

export function workerorderlist(ask: Ask) {
  const found = bookings(ask).filter(({ order, member }) =>
    isAsked(ask, order.status, `${order.proname} ${member.nickname}`),
  )
  return { status: 1, datalist: pageOf(found, ask).map(shown) }
}

function bookingOf(ask: Ask, id: unknown) {
  return bookings(ask).find(({ order }) => order.id === Number(id)) ?? refuse('预约不存在')
}

export function workerorderdetail(ask: Ask) {
  return { status: 1, detail: shown(bookingOf(ask, ask.data.id)) }
}

export function workerstudyrecord(ask: Ask) {
  const { order } = bookingOf(ask, ask.data.orderid)
  return { status: 1, datalist: pageOf(lessonsOf(order), ask) }
}

export const yueke: Endpoint = {
  get(ask): AnswerOf<'ApiYueke/yueke'> {
    const { date, time } = lessons.find(ask.data.id)
    return { status: 1, data: { date, time } }
  },
  post(ask) {
    const { orderid, date, time, id } = ask.data
    const { order } = bookingOf(ask, orderid)
    const open = lessonsOf(order).filter(({ status }) => !status).length
    if (!date || !time) refuse('请选择开课日期')
    // With 10 lessons left, an eleventh open one is refused; changing an existing one adds none
    // and passes. Classes on a fixed day count 0 lessons, so none can be added to them.
    if (!id && open >= order.surpluskechengnum) refuse('剩余课程都已安排')
    lessons.save(id, { date, time }, { orderid: order.id, status: 0 })
    // The order shows the time that was set last, whichever lesson it belongs to.
    order.yy_time = `${date} ${time}`
    return { status: 1, msg: '设置成功' }
  },
}
