import { memberOf, refuse, type Ask, type Endpoint } from '../ask'
import { memberWith } from '../members'
import { chargeExtra } from './extra-charge'
import { jobs, workerOf } from './jobs'
import { workOf } from './work'

const work = workOf('staff')
export const { dating, orderdetail, updatemylocation, qiangdan, setst } = work
export const { setpsst, withdraw, moneylog, setinfo } = work
export { setpwd } from '../member/ApiMy-passwords'

/** What the operator asks of its staff, also where they work on cars. */
const rules = { addmoney: 1, yuyuecar: 1, cancancel: 1, needstartpic: 1, needendpic: 0 }

export const orderlist = (ask: Ask) => ({ ...work.orderlist(ask), ...rules })

export const my = (ask: Ask) => ({ ...work.my(ask), showform: 0, searchmember: 0, sets: 1 })

const ownJob = (ask: Ask) => {
  const job = jobs.find(ask.data.id, '订单不存在')
  return job.worker === workerOf(memberOf(ask), 'staff') ? job : refuse('这不是您的订单')
}

export function addmoney(ask: Ask) {
  const payorderid = chargeExtra(ownJob(ask), Number(ask.data.price))
  return { status: 1, msg: '提交成功', payorderid }
}

export function changeprice(ask: Ask) {
  const total = Number(ask.data.totalprice)
  if (!(total > 0)) refuse('金额不正确')
  ownJob(ask).more.totalprice = total.toFixed(2)
  return { status: 1, msg: '修改成功' }
}

/** The demo lets everybody in who has an account for it. */
export function login(ask: Ask) {
  const { un, pwd } = ask.data
  if (!/^1[3-9]\d{9}$/.test(un)) refuse('账号不存在，演示平台用手机号登录')
  ask.session.member = memberWith(un, pwd)
  return { status: 1, msg: '登录成功' }
}

export const sets: Endpoint = {
  get(ask) {
    const { headimg } = memberOf(ask)
    const { tel } = workerOf(memberOf(ask), 'staff')
    return { status: 1, data: { headimg, tel } }
  },
  post(ask) {
    const { headimg, tel } = ask.data
    memberOf(ask).headimg = headimg
    workerOf(memberOf(ask), 'staff').tel = tel
    return { status: 1, msg: '保存成功' }
  },
}
