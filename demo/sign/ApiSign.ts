/*
 * Runs the daily sign-in, which brings more points the more days follow each other. Two records
 * are kept per member: `signed` with the days, and `payments` with the payment last asked for.
 * `signin` goes one of three ways: a `date` leads to `makeUp`, a distributor gets a payment that
 * calls `sign` later, and other members are signed in at once. The streak isn't stored but counted
 * from the days whenever it is needed.
 */
import { memberOf, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { earn, pay } from '../funds'
import { faceOf, isDistributor, type Member } from '../members'
import { askToPay } from '../payment/pay-orders'
import { ofMember, oneOfMember } from '../records'
import { dayText, timeText } from '../texts'

/** What each day in a row brings, in points. */
const rewards = [5, 5, 10, 10, 15, 15, 30]
const payprice = 1

interface Signed {
  id: number
  /** The day that counts. */
  date: string
  /**
   * The moment of signing, which is later than `date` when a missed day was made up for.
   */
  createtime: string
  remark: string
  /**
   * Points gained, or negative where the day cost points.
   */
  score: number
}

/** The newest day first; yesterday and the day before, and some before a gap. */
const signed = ofMember<Signed>(() =>
  [1, 2, 5, 6, 7].map((days) => ({
    date: dayText(-days),
    createtime: `${dayText(-days)} 08:${10 + days}:00`,
    remark: '每日签到',
    score: rewards[0],
  })),
)

const hasSigned = (member: Member, date: string) => signed.of(member).rows.some((row) => row.date === date)

/** Up to today, or to yesterday as long as today is still open. */
function daysInARow(member: Member): number {
  // Without this step an unbroken row would read 0 each morning until the member signs. For the
  // sample days 1, 2, 5, 6 and 7 back, counting starts at yesterday, finds two days and stops at
  // the third. Once today is signed the result is 3.
  const last = hasSigned(member, dayText()) ? 0 : 1
  let days = 0
  while (hasSigned(member, dayText(-last - days))) days++
  return days
}

/**
 * Already in ranking order: from 96 days and 6 in money for the first down to 19 days and 0.5 for
 * the twelfth.
 */
const others = [
  '早睡早起的阿青',
  '在湖边跑步的人',
  '小周',
  '一个名字特别特别长、长到一行放不下的老会员',
  '山野',
  '豆豆妈',
  '陈师傅',
  '慢慢来',
  '南风',
  '半杯咖啡',
  '阿木',
  '七月',
].map((nickname, place) => ({
  nickname,
  headimg: faceOf(place),
  signtimeslx: 96 - place * 7,
  money: (12 - place) / 2,
}))

export function index(ask: Ask): AnswerOf<'ApiSign/index'> {
  const member = memberOf(ask)
  // They sign in for money, too.
  const paid = isDistributor(member)
  // `start_date` is the first of the month in which the day 31 days back lies.
  return {
    status: 1,
    style: paid ? 1 : 2,
    signset: {
      bgpic: '',
      ispay: paid ? 1 : 0,
      isshowbonus: 1,
      payprice,
      guize:
        '<p>每天可签到一次，连续签到的天数越多，获得的积分越多；连续 7 天后每天 30 积分。</p>' +
        '<p>漏签可在七天内补签，每次消耗 20 积分。</p>',
    },
    userinfo: { score: member.funds.score, signtimeslx: daysInARow(member) },
    hassign: hasSigned(member, dayText()),
    is_forget: 1,
    endDate: dayText(-1),
    start_date: `${dayText(-31).slice(0, 7)}-01`,
    end_date: dayText(),
    selectedDate: signed.of(member).rows.map(({ date }) => date),
    rewards,
    cynum: 328,
    bonusprice: '168.00',
    display: 1,
    list: pageOf(others, ask),
  }
}

function sign(member: Member) {
  // The payment's callback comes here without passing the check in `signin`, so it is made again;
  // a day already signed brings 0 and no second row.
  if (hasSigned(member, dayText())) return 0
  // The row is added before its score is known, because `daysInARow` has to count today. After the
  // sample days today is the third in a row, so index 2 gives 10 points. From the seventh day on
  // the last entry, 30, applies.
  signed.of(member).add({ date: dayText(), createtime: timeText(), remark: '每日签到', score: 0 })
  const score = rewards[Math.min(daysInARow(member), rewards.length) - 1]
  // Relies on `add` having put the new row first.
  Object.assign(signed.of(member).rows[0], { score })
  earn(member, 'score', score, '每日签到')
  return score
}

/** Today's payments, which are asked for once. */
const payments = oneOfMember<{ date?: string; payorderid?: number }>(() => ({}))

/** Signs in for today or, with a `date`, makes up for a missed day. */
export function signin(ask: Ask) {
  const member = memberOf(ask)
  const { date } = ask.data
  if (date) return makeUp(member, String(date))
  if (hasSigned(member, dayText())) refuse('今天已经签到过了')
  if (!isDistributor(member)) return { status: 1, msg: `签到成功，获得${sign(member)}积分` }

  const payment = payments.of(member)
  // Asking again on the same day returns the stored `payorderid` and opens no second payment.
  if (payment.date !== dayText()) {
    // Signing is left to this callback, so the member isn't signed in by asking alone. `void`
    // drops the score that `sign` returns.
    const then = () => void sign(member)
    const asked = { title: '签到', money: payprice, tourl: '/pagesExt/sign/index', then }
    Object.assign(payment, { date: dayText(), payorderid: askToPay(member, asked) })
  }
  return { status: 1, payorderid: payment.payorderid }
}

const costOfADay = 20

function makeUp(member: Member, date: string) {
  // Today is excluded, since it has its normal sign-in; the day exactly seven back is still
  // accepted.
  if (date >= dayText() || date < dayText(-7)) refuse('只能补签最近七天')
  if (hasSigned(member, date)) refuse('这一天已经签到过了')
  // Paying comes before the row is added, so if it fails the day stays open. A day made up for
  // counts towards the streak: filling days 3 and 4 back in the samples costs 40 points and joins
  // them to seven in a row.
  pay(member, 'score', costOfADay, '补签')
  signed.of(member).add({ date, createtime: timeText(), remark: `补签 ${date}`, score: -costOfADay })
  return { status: 1, msg: '补签成功' }
}

export function getPaiming(ask: Ask): AnswerOf<'ApiSign/getPaiming'> {
  return { status: 1, list: pageOf(others, ask) }
}

export function signrecord(ask: Ask) {
  return { status: 1, data: pageOf(signed.of(ask).rows, ask) }
}

export function pmlist(ask: Ask): AnswerOf<'ApiSign/pmlist'> {
  return { status: 1, data: pageOf(others, ask) }
}
