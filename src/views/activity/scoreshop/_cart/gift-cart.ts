import { cents, fromCents, toNumber } from '@/app'
import type { CartLineRecord } from '@/records/cart'

/** What gifts cost, in yuan and in points. */
export function giftTotals(lines: CartLineRecord[]) {
  let money = 0
  let points = 0
  for (const { guige, num } of lines) {
    money += cents(guige.money_price) * num
    points += toNumber(guige.score_price) * num
  }
  return { money: fromCents(money), points }
}

/** Gifts as the checkout takes them. */
export const prodataOf = (lines: CartLineRecord[]) =>
  lines.map(({ product, guige, num }) => [product.id, num, guige.id].join()).join('-')
