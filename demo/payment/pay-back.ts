import type { Fields } from '../ask'
import { earn } from '../funds'
import type { Member } from '../members'
import { ofAll } from '../records'
import { timeText } from '../texts'
import { payOrders } from './pay-orders'

/** What has been given back for orders and at the till, for the books of their day. */
export const paidBack = ofAll<{ id: number; bid: number; mdid: number; money: number; createtime: string }>()

/**
 * Money goes back the way it came: to the balance what the balance has paid, and to whoever has paid for somebody else.
 * What an app or the bank has paid leaves the demo.
 */
export function payBack(buyer: Member, order: Fields, money: number, remark: string) {
  const { bid, mdid = 0, payorderid, paytype } = order
  if (!money || paytype === '货到付款') return
  const payment = payOrders.rows.find(({ id, paid }) => paid && id === payorderid)
  const { payer = buyer, money: all = 1, fromBalance = Number(paytype === '余额支付') } = payment ?? {}
  earn(payer, 'money', Math.round((money * fromBalance * 100) / all) / 100, remark)
  paidBack.add({ bid, mdid, money, createtime: timeText() })
}
