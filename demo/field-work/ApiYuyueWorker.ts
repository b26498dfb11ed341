/*
 * Serves the staff who carry out bookings. Most endpoints come from the shared work of the crew
 * `staff`; this code adds looking up a member's bookings, extra charges, price changes, sign-in
 * and settings. A lookup in `orderlist` remembers the jobs it found in `lookedUp`, and that is
 * what later lets the same person open them in `orderdetail`.
 */
import { memberOf, oneOf, refuse, type Ask, type Endpoint, type Fields } from '../ask'
import { bookingsOf } from '../booking/orders'
import { jobOf, watchBooking } from '../booking/staffing'
import { memberWith } from '../members'
import { oneOfMember } from '../records'
import { membersKnownTo } from '../staff/known-members'
import { isTheirs } from '../staff/staff'
import { chargeExtra } from './extra-charge'
import { jobs, workerOf, type Job } from './jobs'
import { workOf } from './work'

/** Bookings of members whom somebody has looked up: they may read them, whoever does the work. */
const lookedUp = oneOfMember(() => new Set<Job>())

/**
 * The second argument widens who may read a job to those who have looked it up.
 */
const work = workOf('staff', (job, ask) => lookedUp.of(ask).has(job))
export const { dating, updatemylocation, qiangdan, setst } = work
export const { setpsst, withdraw, moneylog, setinfo } = work
export { setpwd } from '../member/ApiMy-passwords'

/** What the operator asks of its staff, also where they work on cars. */
const rules = { addmoney: 1, yuyuecar: 1, cancancel: 1, needstartpic: 1, needendpic: 0 }

/** What somebody has taken, or with `mid` what a member has booked. */
export function orderlist(ask: Ask) {
  const { mid, st } = ask.data
  // A missing, zero or unreadable `mid` means the caller's own work.
  if (!Number(mid)) return { ...work.orderlist(ask), ...rules }
  // The member is sought only among those known to the caller, so other ids are refused.
  const customer = oneOf(membersKnownTo(ask), mid, '会员不存在')
  const booked = bookingsOf(customer)
    .filter((order) => isTheirs(ask.session.staff ?? { bid: 0 }, order))
    .flatMap((order) => {
      // Runs before jobOf so that the job is read after the booking has been brought up to date.
      watchBooking(order, customer)
      // An empty list makes flatMap drop bookings that have no job.
      return jobOf(order) ?? []
    })
    .filter(({ status }) => status < 10 && (st === 'all' || (Number(st) === 3) === (status === 3)))
  // Must be done for every job found, not just the page shown, as later pages come from the same
  // list.
  booked.forEach((job) => lookedUp.of(ask).add(job))
  return work.answerWith(booked, ask)
}

export function orderdetail(ask: Ask) {
  // Comes first, so a refusal there ends the call before the customer's booking is read.
  const answer = work.orderdetail(ask)
  const { customer } = jobs.find(ask.data.id)
  const order =
    customer && bookingsOf(customer).find(({ ordernum }) => ordernum === answer.orderinfo.ordernum)
  const { paytype, paytime, product_price, message }: Fields = order ?? {}
  // The booking only fills gaps: the job's own fields are spread last and win. Without a booking
  // these four are undefined unless the job has them.
  return { ...answer, ...rules, orderinfo: { paytype, paytime, product_price, message, ...answer.orderinfo } }
}

export const my = (ask: Ask) => ({ ...work.my(ask), showform: 0, searchmember: 1, sets: 1 })

/**
 * Guards `addmoney` and `changeprice`: having looked a job up is enough to read it, but only its
 * worker may change what it costs.
 */
const ownJob = (ask: Ask) => {
  const job = jobs.find(ask.data.id, '订单不存在')
  return job.worker === workerOf(memberOf(ask), 'staff') ? job : refuse('这不是您的订单')
}

export function addmoney(ask: Ask) {
  const payorderid = chargeExtra(ownJob(ask), Number(ask.data.price), ask.data.addmoneyPayorderid)
  return { status: 1, msg: '提交成功', payorderid }
}

export function changeprice(ask: Ask) {
  const total = Number(ask.data.totalprice)
  // Written as a negation so that NaN is refused along with 0 and negative sums.
  if (!(total > 0)) refuse('金额不正确')
  // Kept as text with two decimals: 80 becomes "80.00".
  ownJob(ask).more.totalprice = total.toFixed(2)
  return { status: 1, msg: '修改成功' }
}

/** The demo lets everybody in who has an account for it. */
export function login(ask: Ask) {
  const { un, pwd } = ask.data
  // Eleven digits, starting with 1 and then 3 to 9.
  if (!/^1[3-9]\d{9}$/.test(un)) refuse('账号不存在，演示平台用手机号登录')
  // Putting the member into the session is what signs the caller in.
  ask.session.member = memberWith(un, pwd)
  return { status: 1, msg: '登录成功' }
}

export const sets: Endpoint = {
  get(ask) {
    const { headimg } = memberOf(ask)
    const { tel, desc = '' } = workerOf(memberOf(ask), 'staff')
    return { status: 1, data: { headimg, tel, desc } }
  },
  post(ask) {
    const { headimg, tel, desc } = ask.data
    // The picture belongs to the member, so it changes outside this work too; `tel` and `desc` are
    // kept on the worker.
    memberOf(ask).headimg = headimg
    Object.assign(workerOf(memberOf(ask), 'staff'), { tel, desc })
    return { status: 1, msg: '保存成功' }
  },
}
