/*
 * Turns one part of a purchase into a stored order. It checks nothing itself, so readPart and
 * deductionsOf must have gone through for all parts before. Stock and whatever spend took can be
 * returned by the order's undo.
 */
import type { Ask } from '../ask'
import type { Member } from '../members'
import { fromCents } from '../texts'
import { carts } from '../cart/cart'
import { madeTo } from '../glasses/prescriptions'
import { deliveryFields } from './delivery-choice'
import type { OrderPart } from './order-parts'
import { oweRest } from '../orders/deposits'
import { lineOf, newOrder, type Order } from '../orders/order'
import { orders } from '../orders/orders'
import { spend } from './spending'

/** Makes an order of a checked part: its goods leave stock and cart, its coupons are spent. */
export function orderOf(ask: Ask, member: Member, part: OrderPart, deducted: Record<string, number>): Order {
  const { basket, delivery, coupons, added, entry } = part
  // The sum of a basket leaves out the rest: a price of 10000 cents with 8000 open gives a sum of
  // 2000, and the product price below adds the 8000 again.
  const { rest = 0 } = basket
  const lines = [...basket.lines, ...added]
  const addedPrice = added.reduce((sum, { price }) => sum + price, 0)
  // Goods added by promotions leave stock too, and undo has to walk the same lines.
  for (const { spec, num } of lines) spec.stock -= num
  const { scoredk_money: points, dec_money: balance } = deducted
  const giveBack = spend(member, { points, balance, coupons })
  const cart = carts.of(member)
  // Cart rows go by spec whatever their quantity, and added goods don't clear any.
  const bought = basket.lines.map(({ spec }) => spec.id)
  for (const { id } of cart.rows.filter(({ ggid }) => bought.includes(ggid))) cart.remove(id)
  // Each deducted field lowers the total: 12000 less 3000 in points and 1000 in balance leaves
  // 8000.
  const total = Object.values(deducted).reduce((left, amount) => left - amount, part.total)
  const order = newOrder({
    bid: basket.bid,
    prolist: lines.map(({ spec, num, price, glass_record_id }) => ({
      ...lineOf(spec, num, price),
      ...madeTo(ask, glass_record_id),
    })),
    product_price: fromCents(basket.sum + rest + addedPrice),
    leveldk_money: fromCents(part.memberDiscount),
    coupon_money: fromCents(part.reduction),
    manjian_money: fromCents(addedPrice - part.promotion),
    freight_price: fromCents(part.freight),
    weight_price: fromCents(part.packaging),
    invoice_money: fromCents(part.invoice),
    ...Object.fromEntries(Object.entries(deducted).map(([field, amount]) => [field, fromCents(amount)])),
    totalprice: fromCents(total),
    ...deliveryFields(delivery, ask),
    invoice: entry.invoice,
    undo() {
      for (const { spec, num } of lines) spec.stock += num
      giveBack()
    },
  })
  const placed = orders.of(member).add(order)
  // The rest is owed on the order as stored, in yuan instead of cents.
  if (rest) oweRest(member, placed, rest / 100)
  return placed
}
