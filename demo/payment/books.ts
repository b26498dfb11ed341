import type { Fields } from '../ask'
import { ofAll } from '../records'
import { payOrders } from './pay-orders'

/** Money that came in or went back, with the part that a member's balance has paid or got. */
export interface Movement {
  money: number
  fromBalance: number
  time: string
}

/** Who has paid something, unless its buyer has, and which share of it came from their balance. */
export function sourceOf({ payorderid, paytype }: Fields) {
  const payment = payOrders.rows.find(({ id, paid }) => paid && id === payorderid)
  if (!payment) return { share: Number(['余额支付', '会员余额'].includes(paytype)) }
  const { payer, fromBalance = 0, money } = payment
  return { payer, share: money && fromBalance / money }
}

/** What was paid for an order: its total at once, in parts or when it was brought, and what that had left open. */
export function cameIn(order: Fields, total = order.totalprice): Movement[] {
  const { ordernum, paytype, paytime, collect_time, periods = [] } = order
  const parts = payOrders.rows
    .filter(({ paid, restOf }) => paid && restOf && restOf === ordernum)
    .map(({ money, fromBalance = 0, paytime: time = '' }) => ({ money, fromBalance, time }))
  const time = paytype === '货到付款' ? collect_time : paytime
  if (!time || periods.some(({ status }: Fields) => status)) return parts
  const money = Number(total)
  return [{ money, fromBalance: money * sourceOf(order).share, time }, ...parts]
}

/** What has been given back, and for what. */
export const wentBack = ofAll<Movement & { id: number; order: Fields }>()
