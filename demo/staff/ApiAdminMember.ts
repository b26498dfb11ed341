import { oneOf, pageOf, refuse, type AnswerOf, type Ask, type Endpoint, type Fields } from '../ask'
import { couponWith, giveCoupon } from '../coupons/coupons'
import { earn, pay } from '../funds'
import { visitsOf } from '../goods/favourites'
import type { Good } from '../goods/goods'
import { goodWith, productRow } from '../goods/product'
import { levelNameOf, levelOf, levels } from '../member/levels'
import { members, memberWith, type Member } from '../members'
import { push } from '../socket'
import { timeText } from '../texts'
import { membersOf, namedMember, noteOf } from './known-members'
import { ordersFor } from './order-answers'
import { isTheirs, rightsOf, staffOf } from './staff'

const shown = (member: Member) => {
  const { id, headimg, nickname, tel } = member
  return { id, headimg, nickname, tel, ...noteOf(member) }
}

/** The members, or the one with this `id`. */
export function index(ask: Ask): AnswerOf<'ApiAdminMember/index'> {
  const own = staffOf(ask)
  if (!own.rights.includes('member')) staffOf(ask, 'order')
  const { id = '', keyword = '', couponid = '' } = ask.data
  const found = membersOf(own)
    .filter((member) => !id || member.id === Number(id))
    .map(shown)
    .filter(({ nickname, realname, tel }) => `${nickname} ${realname} ${tel}`.includes(keyword))
  return {
    status: 1,
    datalist: pageOf(found, ask).map((row) => ({
      ...row,
      last_visittime: timeText().slice(0, 16),
      can_login: own.bid ? 0 : 1,
    })),
    count: found.length,
    is_add_member: own.bid ? 0 : 1,
    auth_data: rightsOf(own),
    couponRes: couponWith(couponid) ?? '',
  }
}

export function detail(ask: Ask): AnswerOf<'ApiAdminMember/detail'> {
  const own = staffOf(ask, 'member')
  const member = namedMember(ask, ask.data.mid)
  const { money, score } = member.funds
  return {
    status: 1,
    member: {
      ...shown(member),
      money: money.toFixed(2),
      score,
      levelname: levelNameOf(member),
      ordercount: ordersFor(own, 'shop', { ...ask, data: { mid: member.id } }).length,
      showrichinfo: member.id % 2,
    },
    ordershow: 1,
    levelList: levels.map(({ id, name }) => ({ id, name })),
  }
}

/** A change that the member hears of at once. */
const adjustment =
  (named: string, change: (member: Member, data: Fields) => { title: string; desc: string; tourl: string }) =>
  (ask: Ask) => {
    staffOf(ask, 'member')
    const member = namedMember(ask, ask.data[named])
    push(member, 'notice', change(member, ask.data))
    return { status: 1, msg: '操作成功' }
  }

export const recharge = adjustment('rechargemid', (member, { rechargemoney, type }) => {
  const money = Number(rechargemoney)
  if (type === 'consume') pay(member, 'money', -money, '门店消费')
  else earn(member, 'money', money, '门店充值')
  const title = type === 'consume' ? '门店消费' : '门店充值'
  return { title, desc: `￥${Math.abs(money).toFixed(2)}`, tourl: '/pagesExt/money/moneylog' }
})

/** Fewer than none take back what was given. */
export const addscore = adjustment('rechargemid', (member, { rechargescore }) => {
  const score = Number(rechargescore)
  if (score < 0) pay(member, 'score', -score, '门店扣除')
  else earn(member, 'score', score, '门店赠送')
  const title = score < 0 ? '您的积分有变动' : '您收到了积分'
  return { title, desc: `${score < 0 ? '' : '+'}${score}`, tourl: '/pagesExt/my/scorelog' }
})

export const changelv = adjustment('changemid', (member, { levelid }) => {
  const level = oneOf(levels, levelid, '等级不存在')
  levelOf.of(member).levelid = level.id
  return { title: '会员等级已更新', desc: level.name, tourl: '/pagesExt/my/levelinfo' }
})

export function remark(ask: Ask) {
  staffOf(ask, 'member')
  noteOf(namedMember(ask, ask.data.remarkmid)).remark = ask.data.remark
  return { status: 1, msg: '设置成功' }
}

/** What the member has looked at. */
export function history(ask: Ask) {
  const own = staffOf(ask, 'member')
  const isSold = (good?: Good) => good && isTheirs(own, good)
  const visits = visitsOf(namedMember(ask, ask.data.id)).filter(({ proid }) => isSold(goodWith(proid)))
  const datalist = pageOf(visits, ask).map(({ id, type, proid }) => ({
    ...productRow(goodWith(proid)!),
    id,
    type,
    proid,
  }))
  return { status: 1, datalist }
}

/** How the member has introduced themselves. */
export function richinfo(ask: Ask) {
  staffOf(ask, 'member')
  const { nickname } = namedMember(ask, ask.data.id)
  return { status: 1, data: { name: nickname, content: '<p>喜欢喝茶，周末常去露营。</p>' } }
}

export const addmember: Endpoint = {
  get(ask): AnswerOf<'ApiAdminMember/addmember'> {
    staffOf(ask, 'member')
    return { status: 1, data: {} }
  },
  post(ask) {
    staffOf(ask, 'member')
    const { tel, realname = '' } = ask.data
    if (members.some((member) => member.tel === tel)) refuse('该手机号已注册')
    Object.assign(noteOf(memberWith(tel)), { realname, createtime: timeText().slice(0, 16) })
    return { status: 1, msg: '添加成功' }
  },
}

/** From now on the app is the member's, and the staff stay at work in it. */
export function login(ask: Ask) {
  if (staffOf(ask, 'member').bid) refuse('您没有登录会员账号的权限')
  ask.session.member = namedMember(ask, ask.data.id)
  return { status: 1, msg: '登录成功' }
}

/** Coupons for one member, or for all. */
export function sendcoupon(ask: Ask) {
  const own = staffOf(ask, 'coupon')
  const { mid, couponid, num } = ask.data
  if (!couponWith(couponid)) refuse('优惠券不存在')
  if (!Number.isInteger(Number(num)) || Number(num) < 1) refuse('请输入正确的数量')
  const receivers = mid ? [namedMember(ask, mid)] : membersOf(own)
  for (const member of receivers) {
    for (let left = Number(num); left; left--) giveCoupon(member, Number(couponid))
    push(member, 'notice', { title: '您收到了优惠券', desc: '', tourl: '/pagesExt/coupon/mycoupon' })
  }
  return { status: 1, msg: '发送成功' }
}
