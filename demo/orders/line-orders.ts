import { memberOf, oneOf, pageOf, refuse, type Ask, type Fields } from '../ask'
import { staffCode } from '../drawings/qr'
import { earn } from '../funds'
import { callOff } from '../field-work/jobs'
import { addReview } from '../goods/reviews'
import type { Member } from '../members'
import { sellerOf } from '../merchants/merchants'
import { pickupStore } from '../merchants/stores'
import { isUnpaid, payBack } from '../payment/pay-back'
import { askToPay, dropFromPayment } from '../payment/pay-orders'
import { ofMember } from '../records'
import { tellStaff } from '../staff/news'
import { timeText } from '../texts'
import { orderNumber, timeLeft } from './order'
import { orderSteps } from './order-steps'
import { reviewing } from './reviewing'

/** An order of a line other than the shop. The fields of its one product stand in the order itself. */
export interface LineOrder extends Fields {
  id: number
  ordernum: string
  bid: number
  /** 0 unpaid, 1 paid, 12 accepted by a restaurant, 2 shipped, 3 completed, 4 closed. */
  status: number
  totalprice: string
  createtime: string
  /** Paid, but not to be sent yet: its team isn't complete. */
  waits?: boolean
  /** It takes place at this time: somebody comes, and nothing is sent. */
  yy_time?: string
}

/** What a new order must have; the rest is the line's own. */
export type NewLineOrder = Fields & Pick<LineOrder, 'bid' | 'totalprice'>

export interface Line {
  /** The word by which the server knows it, such as "seckill". */
  name: string
  /** Where its pages lie: "/activity/seckill". */
  folder: string
  /** What its pages of all orders and of one are called. */
  pages?: [list: string, order: string]
  /** What a member has ordered before, the newest first. */
  samples?: (member: Member) => NewLineOrder[]
  /** What the list of orders says beside them. */
  list?: Fields
  /** What an order's page gets beside it. */
  page?: (order: LineOrder) => Fields
  /** What a payment brings. */
  paid?: (order: LineOrder, member: Member) => void
  /** The number under which what was bought is reviewed, where that isn't the product's own. */
  reviewed?: (order: LineOrder) => number
  /** The states in which an order is over, the last of them closed; unless said, 3 and 4. */
  over?: number[]
  /** The state from which on no money comes back; unless said, 2. */
  late?: number
  /** What a refund of all gives back beside the money. */
  refunded?: (order: LineOrder) => void
  /** What its merchant does next with it; unless said, a paid one is sent. */
  next?: (order: LineOrder, member: Member) => void
}

/** What codes call a line, where that isn't its name. */
const codeTypes: Record<string, string> = { luckycollage: 'lucky_collage', giftbag: 'gift_bag' }

const hour = 3600_000

interface KeptLine extends Pick<Line, 'paid'> {
  orders: ReturnType<typeof ofMember<LineOrder>>
  refunds: Refunds
  linkTo: (id: number) => string
}
const lines = new Map<string, KeptLine>()

/** What each member has ordered in one line. */
export const booksOf = (line: string) => lines.get(line)?.orders.entries ?? []
export const lineNames = () => [...lines.keys()]

/** The page where its buyer finds an order, of the shop or another line. */
export const orderLink = (type: string, { id }: { id: number }) =>
  lines.get(type)?.linkTo(id) ?? `/pagesExt/order/detail?id=${id}`

/** What a member, or the one who asks, has ordered in one line or in all of them. */
export function lineOrdersOf(owner: Ask | Member, line?: unknown): LineOrder[] {
  const kept = line ? [lines.get(String(line)) ?? refuse('订单不存在')] : [...lines.values()]
  return kept.flatMap(({ orders }) => orders.of(owner).rows)
}

/** The one that the asker names by `orderid`. */
export const namedOrder = (ask: Ask, line: string) =>
  oneOf(lineOrdersOf(ask, line), ask.data.orderid, '订单不存在')

/**
 * The orders of a selling line, and what nearly all lines answer of them: `endpoints` are for its module to export.
 * `place` takes a new order and answers its `payorderid`.
 */
export function lineOrders({
  name,
  folder,
  pages: [listPage, orderPage] = ['orderlist', 'orderdetail'],
  samples = () => [],
  list,
  page,
  paid,
  reviewed,
  next = send,
  ...refunds
}: Line) {
  const orders = ofMember<LineOrder>((member) =>
    samples(member).map((order, age) => numbered(order, new Date(Date.now() - age * 20 * hour - hour / 4))),
  )
  const linkTo = (id: number) => `${folder}/${orderPage}?id=${id}`
  lines.set(name, { orders, refunds, linkTo, paid })

  const orderOf = (ask: Ask) => orders.of(ask).find(ask.data.orderid ?? ask.data.id, '订单不存在')

  /** An order is asked money for as soon as somebody sees it. */
  function payorderidOf(member: Member, order: LineOrder): number {
    return order.status !== 0 || order.payorderid ? (order.payorderid ?? 0) : ask(member, [order])
  }

  function ask(member: Member, wanted: LineOrder[]): number {
    const then = () => wanted.forEach((order) => paid?.(order, member))
    const tourl = wanted.length > 1 ? `${folder}/${listPage}` : linkTo(wanted[0].id)
    return askToPay(member, { orders: wanted, tourl, then })
  }

  function shown(ask: Ask, order: LineOrder): Fields {
    const hasCode = order.freight_type === 1 && [1, 12, 2].includes(order.status)
    return {
      ...order,
      payorderid: payorderidOf(memberOf(ask), order),
      binfo: sellerOf(order.bid),
      hexiao_qr: hasCode ? staffCode(codeTypes[name] ?? name, order.ordernum) : '',
    }
  }

  const endpoints = {
    orderlist(ask: Ask) {
      const { st = 'all', keyword = '' } = ask.data
      const found = orders
        .of(ask)
        .rows.filter((order) => isUnder(order, String(st)))
        .filter((order) => namesIn(order).some((name) => name.includes(keyword)))
      return { status: 1, datalist: pageOf(found, ask).map((order) => shown(ask, order)), ...list }
    },

    orderdetail(ask: Ask) {
      const order = orderOf(ask)
      goOn(order, memberOf(ask), next, refunds)
      return {
        status: 1,
        detail: shown(ask, order),
        storeinfo: pickupStore(order),
        lefttime: timeLeft(order),
        invoice: order.invoice ? 1 : 0,
        ...list,
        ...page?.(order),
      }
    },

    ...orderSteps(orders, refunds.over),

    refund(ask: Ask) {
      const order = orderOf(ask)
      const { money, reason = '' } = ask.data
      const most = Number(order.real_price ?? order.totalprice)
      if (![1, 12, 2].includes(order.status)) refuse('该订单不能退款')
      if ([1, 2].includes(order.refund_status)) refuse('退款申请已提交')
      if (!(Number(money) >= 0 && Number(money) <= most)) refuse(`最多可退${most.toFixed(2)}元`)
      if (!String(reason).trim()) refuse('请填写退款原因')
      // Before it is paid, an order can only be called off.
      const refund_money = isUnpaid(order) ? '0.00' : Number(money).toFixed(2)
      Object.assign(order, { refund_status: 1, refund_money, refund_reason: reason, refund_checkremark: '' })
      tellStaff(order, '有新的退款申请', `${order.proname ?? order.ordernum} ￥${refund_money}`)
      return { status: 1, msg: '申请已提交，请等待商家审核' }
    },

    /** The order's product with the review that there is; a posted one is taken. */
    comment: reviewing(orderOf, 'iscomment', (ask, order) => {
      if (order.status !== 3) refuse('收货后才能评价')
      return addReview(ask, reviewed?.(order) ?? order.proid, order.ggname)
    }),
  }

  return {
    endpoints,
    /** Orders of several merchants are paid together. */
    place(member: Member, ...placed: NewLineOrder[]) {
      const added = placed.map((order) => orders.of(member).add(numbered(order, new Date())))
      return added.length > 1 ? ask(member, added) : payorderidOf(member, added[0])
    },
    /** An order that isn't paid yet costs something else now; answers its new `payorderid`. */
    reprice(member: Member, order: LineOrder, totalprice: string) {
      dropFromPayment(order)
      Object.assign(order, { totalprice, payorderid: 0 })
      return payorderidOf(member, order)
    },
  }
}

function numbered(order: NewLineOrder, made: Date) {
  const common = { status: 0, refund_status: 0, iscomment: 0, ordernum: orderNumber(made) }
  const later = (hours: number) => timeText(new Date(Math.min(made.getTime() + hours * hour, Date.now())))
  const { status = 0 } = order
  return {
    ...common,
    createtime: timeText(made),
    ...([1, 12, 2, 3].includes(status) && { paytypeid: 1, paytype: '余额支付', paytime: later(0.1) }),
    ...([2, 3].includes(status) && { send_time: later(8) }),
    ...(status === 3 && { collect_time: later(16) }),
    ...order,
  }
}

/** Tab 10 holds what has to do with a refund. */
function isUnder({ status, refund_status }: LineOrder, st: string): boolean {
  return st === 'all' || (st === '10' ? refund_status > 0 : status === Number(st))
}

/** By what an order can be searched. */
const namesIn = ({ ordernum, proname = '', prolist = [] }: LineOrder): string[] => [
  ordernum,
  proname,
  ...prolist.map(({ name }: Fields) => name),
]

/** The demo's merchant goes one step on whenever its buyer looks at an order that stands as before. */
function goOn(order: LineOrder, member: Member, next: NonNullable<Line['next']>, refunds: Refunds) {
  // The staff have taken it in hand.
  if (order.handled) return
  const state = `${order.status} ${order.refund_status}`
  if (order.seen === state) {
    if (order.refund_status === 1) decide(order, member, refunds)
    else if (order.refund_status !== 2) next(order, member)
  }
  order.seen = `${order.status} ${order.refund_status}`
}

const isSent = ({ waits, yy_time, freight_type }: LineOrder) => !waits && !yy_time && freight_type !== 1

type Refunds = Pick<Line, 'over' | 'late' | 'refunded'>

/** What is still here is paid back, what is on its way isn't. */
function decide(order: LineOrder, member: Member, refunds: Refunds) {
  const { late = 2 } = refunds
  if (order.status === late) {
    const reason = order.yy_time ? '服务已经开始' : '已经发出，收到后可以联系客服'
    Object.assign(order, { refund_status: 3, refund_checkremark: reason })
  } else grant(order, member, refunds)
}

/** With all of its money back, an order is over. */
function grant(order: LineOrder, member: Member, { over = [4], refunded }: Refunds) {
  order.refund_status = isUnpaid(order) ? 0 : 2
  payBack(member, order, Number(order.refund_money), '退款')
  earn(member, 'score', order.totalscore ?? 0, '退款')
  if (!isUnpaid(order) && Number(order.refund_money) !== Number(order.totalprice)) return
  order.status = over.at(-1)!
  callOff(order.jobid)
  refunded?.(order)
}

/** The staff give a buyer the money back that they have asked for. */
export const payBackIn = (line: string, order: LineOrder, member: Member) =>
  grant(order, member, lines.get(line)!.refunds)

/** What a payment brings where the staff have taken the money. */
export const takePaid = (line: string, order: LineOrder, member: Member) =>
  lines.get(line)!.paid?.(order, member)

function send(order: LineOrder) {
  if (order.status !== 1 || !isSent(order)) return
  const number = order.ordernum.slice(-12)
  const parcels: Record<number, Fields> = {
    2: { express_com: '同城配送', express_no: `PS${number}` },
    3: { freight_content: `兑换码 ${number}` },
    4: { freight_content: `兑换码 ${number}` },
  }
  const parcel = parcels[order.freight_type] ?? { express_com: '青鸟速递', express_no: `QN${number}` }
  Object.assign(order, parcel, { status: 2, send_time: timeText() })
}
