import { cents, fromCents } from '@/app/money'
import { toNumber } from '@/app/values'
import { tickedLines } from '@/components/goods/cart/cart-rules'
import type { CartGroup } from '@/records/cart'

/** What the ticked gifts cost, in yuan and in points. */
export function giftTotals(groups: CartGroup[]) {
  let money = 0
  let points = 0
  for (const { guige, num } of tickedLines(groups)) {
    money += cents(guige.money_price) * num
    points += toNumber(guige.score_price) * num
  }
  return { money: fromCents(money), points }
}

/** The ticked gifts as the checkout takes them. */
export function prodataOf(groups: CartGroup[]): string {
  return tickedLines(groups)
    .map(({ product, guige, num }) => [product.id, num, guige.id].join())
    .join('-')
}
