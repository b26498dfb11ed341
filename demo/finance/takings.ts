/*
 * Adds up what came in and went out today for one workplace, the operator (`bid` 0) or a merchant.
 * Orders and payments are narrowed to those of the workplace and turned into movements, which one
 * sum filters by day and counts in cents. Refunds are made negative, so the total is a plain sum
 * of the parts.
 */
import type { Fields } from '../ask'
import { allChanges, isTopUp } from '../funds'
import { allOrders } from '../orders/all-orders'
import { cameIn, wentBack, type Movement } from '../payment/books'
import { bookings } from '../restaurant/bookings'
import { listed } from '../staff/order-answers'
import { isTheirs, type Workplace } from '../staff/staff'
import { dayText } from '../texts'
import { allPayments } from '../till/payments'

/** What the staff find in their lists, and for the operator also what no list shows. */
const ordersAt = ({ bid }: Workplace): Fields[] => [
  ...allOrders()
    .filter(({ type }) => !bid || listed.has(type))
    .map(({ order }) => order),
  ...bookings.all.flatMap(({ rows }) => rows),
]

/** The money of today. What a balance pays came in with its top-up, so the operator has had it. */
export function takingsOf(own: Workplace) {
  const orders = ordersAt(own).filter((order) => isTheirs(own, order))
  const payments = allPayments()
    .map(({ payment }) => payment)
    .filter((payment) => payment.status === 1 && isTheirs(own, payment))
  // For the operator the part from a balance is left out: 30 with 10 from the balance counts 2000
  // cents, for a merchant 3000. Whole cents keep floating-point remainders out of the sum.
  const cents = ({ money, fromBalance }: Movement) => Math.round((money - (own.bid ? 0 : fromBalance)) * 100)
  const sumOf = (movements: Movement[]) =>
    movements
      .filter(({ time }) => time.startsWith(dayText()))
      .reduce((sum, movement) => sum + cents(movement), 0) / 100

  // Shaped like movements, with nothing from a balance, so that `sumOf` takes them too.
  const topUps = allChanges('money')
    .filter(([, change]) => isTopUp(change))
    .map(([, { money = 0, createtime: time }]) => ({ money, fromBalance: 0, time }))
  // `includes` below compares by identity: a refund counts only if its order is one of these very
  // objects, not a copy.
  const sold: Fields[] = [...orders, ...payments]
  const today = {
    order: sumOf(orders.flatMap((order) => cameIn(order))),
    maidan: sumOf(payments.flatMap((payment) => cameIn(payment, payment.paymoney))),
    ...(!own.bid && { recharge: sumOf(topUps) }),
    refund: -sumOf(wentBack.rows.filter(({ order }) => sold.includes(order))),
  }
  const money = Object.values(today).reduce((sum, one) => sum + one)
  return { money: money.toFixed(2), ...today }
}
