import { refuse, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { memberOf } from '../ask'
import { purseOf } from '../finance/purses'
import { memberWith } from '../members'
import { sellerOf } from '../merchants/merchants'
import { stores as shops } from '../merchants/stores'
import { askToPay } from '../payment/pay-orders'
import { dineInLine, takeawayLine } from '../restaurant/orders'
import { refundsFor } from './ApiAdminOrder-refunds'
import { listed, ordersFor } from './order-answers'
import { rightsOf, staff, staffOf, type Staff } from './staff'

/** What a merchant has set for its store, by its id. */
const stores = new Map<
  number,
  { name: string; tel: string; address: string; desc: string; is_open: number }
>()

function storeOf({ bid }: Staff) {
  const { name, tel = '', address = '', desc = '' } = sellerOf(bid)
  if (!stores.has(bid)) stores.set(bid, { name, tel, address, desc, is_open: 1 })
  return stores.get(bid)!
}

/** Who works at one store sees its name. */
function shopOf({ mdid }: Staff) {
  const shop = shops.find(({ id }) => id === mdid)
  return shop && { name: shop.name }
}

const whoIs = (staff: Staff) => ({
  uinfo: { id: staff.id, un: staff.un, bid: staff.bid, mdid: staff.mdid },
  set: { ...storeOf(staff), ...shopOf(staff), logo: sellerOf(staff.bid).logo },
  auth_data: rightsOf(staff),
})

/** The demo takes any password for an account that there is. */
export function login(ask: Ask) {
  const { un: username = '', pwd: password = '' } = ask.data
  const found = staff.find(({ un }) => un === username)
  if (!found || !password || (found.pwd && found.pwd !== password)) refuse('账号或密码错误')
  ask.session.staff = found
  // Who serves at a table orders dishes as a member does.
  ask.session.member ??= memberWith(`1390000000${found.id}`)
  return { status: 1, msg: '登录成功' }
}

/** The home of the back office: who is at work, what they may do, and how much is waiting. */
export function index(ask: Ask): AnswerOf<'ApiAdminIndex/index'> {
  const own = staffOf(ask)
  /** As many as the list has under this tab. */
  const countIn = (line: string, st: number) => ordersFor(own, line, { ...ask, data: { st } }).length
  const others = [...listed].filter((kind) => kind !== 'shop')
  return {
    status: 1,
    ...whoIs(own),
    todo: {
      refunds: Object.fromEntries(others.map((kind) => [kind, countIn(kind, 10)])),
      takeaway: countIn(takeawayLine, 1),
      dinein: countIn(dineInLine, 1),
      ship: countIn('shop', 1),
      refund: own.rights.includes('order') ? refundsFor({ ...ask, data: { st: 1 } }).length : 0,
      unpaid: countIn('shop', 0),
    },
  }
}

export function setpage(ask: Ask): AnswerOf<'ApiAdminIndex/setpage'> {
  const own = staffOf(ask)
  return { status: 1, ...whoIs(own), showrecharge: own.bid ? 1 : 0 }
}

/** `is_open` 0: the store rests and takes no orders. */
export function setopen(ask: Ask) {
  storeOf(staffOf(ask)).is_open = Number(ask.data.is_open)
  return { status: 1, msg: '设置成功' }
}

export const setinfo: Endpoint = {
  get: (ask): AnswerOf<'ApiAdminIndex/setinfo'> => ({ status: 1, data: storeOf(staffOf(ask)) }),
  post(ask) {
    const { name, tel, address, desc } = ask.data
    if (!String(name ?? '').trim()) refuse('请输入店铺名称')
    Object.assign(storeOf(staffOf(ask)), { name, tel, address, desc })
    return { status: 1, msg: '保存成功' }
  },
}

/** A merchant's balance at the platform, from which delivery and the like are paid. */
export const recharge: Endpoint = {
  get: (ask): AnswerOf<'ApiAdminIndex/recharge'> => ({ status: 1, money: purseOf(staffOf(ask)).money }),
  post(ask) {
    const purse = purseOf(staffOf(ask))
    const money = Number(ask.data.money)
    if (!(money > 0)) refuse('请输入充值金额')
    const then = () => (purse.money += money)
    return {
      status: 1,
      payorderid: askToPay(memberOf(ask), { title: '店铺充值', money, tourl: '/admin/index/setpage', then }),
    }
  },
}

export function setpwd(ask: Ask) {
  const own = staffOf(ask)
  const { oldpwd = '', pwd = '' } = ask.data
  if (own.pwd && own.pwd !== oldpwd) refuse('原密码错误')
  own.pwd = pwd
  return { status: 1, msg: '修改成功' }
}
