import type { TillPayment } from '@/records/till'
import { memberWith, type Member } from '../members'
import { orderNumber } from '../orders/order'
import { ofMember } from '../records'
import { dayText } from '../texts'

/** What a customer has paid at a merchant's till, or is about to. */
export interface Payment extends TillPayment {
  id: number
  bid: number
  /** The store, 0 where the merchant has none. */
  mdid: number
  payorderid?: number
}

const sample = (bid: number, mdid: number, days: number, money: string) => ({
  bid,
  mdid,
  money,
  paymoney: money,
  ordernum: orderNumber(),
  status: 1,
  paytype: '余额支付',
  paytime: `${dayText(-days)} 12:26:08`,
})

export const payments = ofMember<Payment>(() => [
  sample(5, 9, 3, '36.00'),
  { ...sample(4, 7, 12, '158.00'), refund_money: '28.00' },
])

export interface HeldPayment {
  member: Member
  payment: Payment
}

/** Of all members, the newest first. Somebody has paid before, also where nobody has opened the demo's app yet. */
export function allPayments(): HeldPayment[] {
  payments.of(memberWith('13800000002'))
  return payments.entries
    .flatMap(([member, { rows }]) => rows.map((payment) => ({ member, payment })))
    .sort((a, b) => (b.payment.paytime ?? '').localeCompare(a.payment.paytime ?? ''))
}
