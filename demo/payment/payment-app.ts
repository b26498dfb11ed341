import { randomUUID } from 'node:crypto'
import { refuse } from '../ask'
import type { Member } from '../members'
import { settle, type PayOrder } from './pay-orders'

/** A payment that a member has begun in WeChat or Alipay, as the demo plays them in a browser. */
interface Payment {
  payOrder: PayOrder
  member: Member
  typeid: number
  name: string
  /** The part that the balance pays. */
  fromBalance: number
}

const payments = new Map<string, Payment>()

/** The page that plays the payment app. */
export function startPayment(root: string, payment: Payment): string {
  const ticket = randomUUID()
  payments.set(ticket, payment)
  const money = (payment.payOrder.money - payment.fromBalance).toFixed(2)
  return `${root}/payment-app?${new URLSearchParams({ ticket, money, name: payment.name })}`
}

/** The member has paid there. */
export function endPayment(ticket: string) {
  const { payOrder, member, typeid, name, fromBalance } = payments.get(ticket) ?? refuse('支付已失效')
  const rest = (payOrder.money - fromBalance).toFixed(2)
  const parts = {
    combine_money: fromBalance.toFixed(2),
    [typeid === 2 ? 'combine_wxpay' : 'combine_alipay']: rest,
  }
  settle(payOrder, member, [typeid, name], fromBalance, fromBalance ? parts : {})
}
