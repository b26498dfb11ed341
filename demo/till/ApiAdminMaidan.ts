/*
 * Shows the staff the till payments they look after, refunds them in part or in full, and sums
 * them up for a chart. Every request starts from paymentsFor, which keeps status 1, so an unpaid
 * bill can't be listed, refunded or counted. Amounts are held as text with two decimals, turned
 * into numbers to calculate and back with toFixed. A refund changes the held payment itself, so
 * later lists and sums take it into account.
 */
import { pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import type { StaffPayment } from '@/records/till'
import { pickupStore } from '../merchants/stores'
import { payBack } from '../payment/pay-back'
import { isTheirs, staffOf } from '../staff/staff'
import { dayText } from '../texts'
import { allPayments, type HeldPayment } from './payments'

/** Those that the staff look after, the newest first. */
const paymentsFor = (ask: Ask) => {
  const own = staffOf(ask, 'finance')
  return allPayments().filter(({ payment }) => payment.status === 1 && isTheirs(own, payment))
}
const paymentOf = (ask: Ask) =>
  paymentsFor(ask).find(({ payment }) => payment.id === Number(ask.data.id)) ?? refuse('买单记录不存在')

const shown = ({ member, payment }: HeldPayment) => {
  // A payment without refunds counts as '0.00' refunded. For 158.00 with 28.00 given back, 130.00
  // is left to refund.
  const { refund_money = '0.00', paymoney } = payment
  const can_refund_money = (Number(paymoney) - Number(refund_money)).toFixed(2)
  return { ...payment, mid: member.id, nickname: member.nickname, refund_money, can_refund_money }
}

export function maidanlog(ask: Ask): AnswerOf<'ApiAdminMaidan/maidanlog'> {
  const { keyword = '' } = ask.data
  const found = paymentsFor(ask)
    .filter(({ member, payment }) => `${member.nickname}${payment.ordernum}`.includes(keyword))
    // The list tells what came in, as the books do.
    .map((held) => ({ ...shown(held), money: held.payment.paymoney }))
  // A Map keeps the order of insertion, so the days stay newest first like the payments. Paging
  // comes before grouping, so one day can be spread over two pages.
  const days = new Map<string, StaffPayment[]>()
  for (const payment of pageOf(found, ask)) {
    // The assertion holds because status 1 is set together with paytime.
    const date = payment.paytime!.slice(0, 10)
    days.set(date, [...(days.get(date) ?? []), payment])
  }
  return { status: 1, data: [...days].map(([date, datelist]) => ({ date, datelist })), canrefund: 1 }
}

export function maidandetail(ask: Ask): AnswerOf<'ApiAdminMaidan/maidandetail'> {
  const held = paymentOf(ask)
  const { nickname, headimg } = held.member
  const mendian = pickupStore(held.payment)
  return { status: 1, detail: shown(held), member: { nickname, headimg }, mendian, canrefund: 1 }
}

export function maidanrefund(ask: Ask) {
  const { member, payment } = paymentOf(ask)
  const money = Number(ask.data.money)
  const refunded = Number(payment.refund_money ?? 0) + money
  // Put as a negation so that NaN from a missing or unreadable amount is refused along with zero
  // and negative ones.
  if (!(money > 0)) refuse('请正确填写退款金额')
  // Earlier refunds are included: with 28.00 of 158.00 given back, 130 passes and 130.01 doesn't.
  // Both checks must precede the change and payBack.
  if (refunded > Number(payment.paymoney)) refuse('退款金额不能超过可退金额')
  payment.refund_money = refunded.toFixed(2)
  payBack(member, payment, money, '买单退款')
  return { status: 1, msg: '退款成功' }
}

/** So many days up to today, or those of a chosen span. */
function daysOf({ range, rangType, month, start_date, end_date }: Ask['data']): string[] {
  // Gives days from the oldest to the newest: last(7) uses the offsets -6 to 0, and last(1, 1)
  // only -1, which is yesterday.
  const last = (count: number, until = 0) =>
    Array.from({ length: count }, (_, day) => dayText(day - count + 1 - until))
  // A range other than 1 to 5 gives no days, so nothing is counted.
  if (Number(range) !== 5) return { 1: last(1), 2: last(1, 1), 3: last(7), 4: last(30) }[Number(range)] ?? []
  // A chosen span is cut out of the last 366 days, so older or future days drop out. A missing
  // month means the current one, and missing dates mean 30 days ago and today.
  return last(366).filter((day) =>
    Number(rangType) === 1
      ? day.startsWith(month || dayText().slice(0, 7))
      : day >= (start_date || dayText(-30)) && day <= (end_date || dayText()),
  )
}

/** A day by its hours, more of them day by day. */
export function index(ask: Ask): AnswerOf<'ApiAdminMaidan/index'> {
  const days = daysOf(ask.data)
  const paid = paymentsFor(ask)
    .map(({ payment }) => payment)
    .filter(({ paytime }) => days.includes(paytime!.slice(0, 10)))
  const hours = Array.from({ length: 24 }, (_, hour) => String(hour).padStart(2, '0'))
  // Each entry is a prefix of paytime: the day plus an hour such as '09' for a single day,
  // otherwise the day alone. That lets one startsWith below serve both charts.
  const times = days.length === 1 ? hours.map((hour) => `${days[0]} ${hour}`) : days
  // Sums are net of refunds: 36.00 and 158.00 with 28.00 refunded give '166.00'.
  const sumOf = (rows: typeof paid) =>
    rows
      .reduce((sum, { paymoney, refund_money = 0 }) => sum + Number(paymoney) - Number(refund_money), 0)
      .toFixed(2)
  const at = times.map((time) => paid.filter(({ paytime }) => paytime!.startsWith(time)))
  const ways = [...new Set(paid.map(({ paytype }) => paytype))]
  return {
    status: 1,
    curdate: days.length > 1 ? `${days[0]} 至 ${days.at(-1)}` : days[0],
    chartdata: {
      xData: times.map((time) => (days.length === 1 ? `${time.slice(-2)}:00` : time.slice(5))),
      yData: at.map(sumOf),
      yData1: at.map(({ length }) => length),
    },
    paytypelist: ways.map((paytype) => {
      const rows = paid.filter((payment) => payment.paytype === paytype)
      return { paytype, money: sumOf(rows), count: rows.length }
    }),
  }
}
