import { refuse, type Fields } from '../ask'
import { giveGifts } from '../coupons/coupons'
import { pay } from '../funds'
import type { Member } from '../members'
import { ofAll } from '../records'
import { push } from '../socket'
import { tellStaff } from '../staff/news'
import { timeText } from '../texts'

/** An order of any selling line. Its payment writes `status` 1, `paytypeid`, `paytype` and `paytime` into it. */
interface Payable extends Fields {
  id: number
  totalprice: string
  bid?: number
}

/** What the cashier asks for: one payment, for orders or for anything else. */
export interface PayOrder {
  id: number
  member: Member
  /** What is paid for, as the member's logs tell it. */
  title: string
  money: number
  /** Points, beside the money or in its place. */
  score: number
  orders: Payable[]
  paid: boolean
  /** Who has paid it, how much of it from the balance, and when. */
  payer?: Member
  fromBalance?: number
  paytime?: string
  /** The number of the order for which it pays what its total leaves open. */
  restOf?: string
  /** The balance is topped up, so it can't pay. */
  fromOutside?: boolean
  /** Where a payment leads; unless said, to the shop's orders. */
  tourl?: string
  /** What a payment brings. */
  then?: (payment: Fields) => void
  /** What was to be paid with it, and costs something else now or is closed. */
  dropped?: Payable
  /** The member pays to the operator's bank account and proves it. */
  transfer?: { pics: string[]; check_status: number }
}

export const payOrders = ofAll<PayOrder>()

/** Whom the members transfer money to. */
export const payee = {
  pay_transfer_account_name: '杭州小满生活家居有限公司',
  pay_transfer_account: '5719 0218 3310 906',
  pay_transfer_bank: '西湖银行湖滨支行',
  pay_transfer_qrcode: '',
  pay_transfer_desc: '转账时请备注订单编号，凭证审核通过后为您发货。',
}

/** Answers the `payorderid` for the cashier. Orders that are given tell the amount themselves. */
export function askToPay(member: Member, wanted: Partial<Omit<PayOrder, 'id' | 'member' | 'paid'>>): number {
  const { orders = [] } = wanted
  const common = { title: '购买商品', money: sumOf(orders), score: scoreOf(orders) }
  const { id } = payOrders.add({ ...common, ...wanted, member, orders, paid: false })
  for (const order of orders) order.payorderid = id
  return id
}

const sumOf = (orders: Payable[]) =>
  orders.reduce((cents, { totalprice }) => cents + Math.round(Number(totalprice) * 100), 0) / 100

/** What orders of gifts cost in points. */
const scoreOf = (orders: Payable[]) => orders.reduce((sum, { totalscore = 0 }) => sum + totalscore, 0)

/** An order that has been closed is no longer asked money for. */
export function dropFromPayment(order: Payable) {
  const payOrder = payOrders.rows.find(({ id }) => id === order.payorderid)
  if (!payOrder) return
  payOrder.orders = payOrder.orders.filter((other) => other !== order)
  payOrder.money = sumOf(payOrder.orders)
  payOrder.score = scoreOf(payOrder.orders)
  payOrder.dropped = order
}

export function targetOf({ tourl, orders, dropped }: PayOrder): string {
  if (tourl) return tourl
  if (orders.length > 1) return '/pagesExt/order/orderlist'
  const { id } = orders[0] ?? dropped ?? {}
  return id ? `/pagesExt/order/detail?id=${id}` : '/pages/my/usercenter'
}

/** Why nothing can be paid with it any more, if so. */
export function endOf({ paid, money, score, orders, dropped }: PayOrder): string | undefined {
  if (paid) return orders[0]?.paytypeid === 4 ? '该订单已选择货到付款' : '该订单已支付'
  if (money || score) return undefined
  // The staff have been given the money.
  if (dropped?.paytime) return '该订单已支付'
  return dropped?.status === 0 ? '价格已修改' : '订单已关闭'
}

/** The payer's own part is taken now, the rest has come by `paytype`; `more` goes to the orders. */
export function settle(
  payOrder: PayOrder,
  payer: Member,
  [paytypeid, paytype]: [id: number, name: string],
  fromBalance = 0,
  more: Fields = {},
) {
  const { title, score, money, member, orders } = payOrder
  if (payOrder.paid) refuse('该订单已支付')
  if (payer.funds.score < score) refuse('积分不足')
  pay(payer, 'money', fromBalance, title)
  pay(payer, 'score', score, title)
  const paytime = timeText()
  Object.assign(payOrder, { paid: true, payer, fromBalance, paytime })
  const payment = { status: 1, paytypeid, paytype, paytime, ...more }
  for (const order of orders) Object.assign(order, payment)
  for (const order of orders) tellStaff(order, '有新的订单', title)
  payOrder.then?.(payment)
  // Who pays on delivery hasn't paid yet.
  if (paytypeid !== 4) giveGifts(member, money)
  if (payer === member) return
  push(member, 'notice', { title: `${payer.nickname}已为您付款`, desc: title, tourl: targetOf(payOrder) })
}
