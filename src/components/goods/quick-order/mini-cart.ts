import { cents, fromCents, same, toNumber } from '@/app'
import type { Loose } from '@/records/loose'
import type { OrderLine } from '@/records/mini-cart'

/** How many pieces there are, of one product or in all. */
export function piecesIn(lines: { num: Loose; proid?: Loose }[], proid?: Loose): number {
  return lines
    .filter((line) => proid === undefined || same(line.proid, proid))
    .reduce((sum, { num }) => sum + toNumber(num), 0)
}

/** What the lines come to, unless one of them has no price. */
export function sumOf(lines: OrderLine[]): string | undefined {
  const prices = lines.map(({ sell_price, num }) =>
    isNaN(Number(sell_price)) ? NaN : cents(sell_price) * toNumber(num),
  )
  const sum = prices.reduce((all, price) => all + price, 0)
  return isNaN(sum) ? undefined : fromCents(sum)
}
