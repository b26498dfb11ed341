import { t, toNumber, yuan } from '@/app'
import type { PointsPrice } from '@/records/points-good'

/** What a price is made of, each amount with its unit. What is 0 is left out, but for the points of a `whole` price. */
export function priceParts(
  { score_price, money_price }: PointsPrice,
  whole = false,
): [amount: string, unit: string][] {
  const parts: [amount: unknown, unit: string, tell: (amount: unknown) => string][] = [
    [score_price, t('积分'), (points) => String(points === undefined ? '--' : points || 0)],
    [money_price, '元', yuan],
  ]
  return parts
    .filter(([amount], place) => toNumber(amount) > 0 || (whole && !place))
    .map(([amount, unit, tell]) => [tell(amount), unit])
}

/** "390积分+9.9元" */
export function priceWords(price: PointsPrice, whole = false): string {
  return priceParts(price, whole)
    .map((part) => part.join(''))
    .join('+')
}

/** What an order comes to: "￥9.90 + 780积分", or points alone. */
export function paidWords(money: unknown, points: unknown): string {
  const parts = [
    toNumber(money) > 0 && `￥${yuan(money)}`,
    (toNumber(points) > 0 || !(toNumber(money) > 0)) && `${toNumber(points)}${t('积分')}`,
  ]
  return parts.filter(Boolean).join(' + ')
}
