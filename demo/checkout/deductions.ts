import type { Fields } from '../ask'
import type { Member } from '../members'
import type { OrderPart } from './order-parts'
import { paidByPoints } from './spending'

/**
 * What the orders of one purchase cost less, by the field that shows it; amounts in cents. One deduction after the
 * other, each from what the ones before have left.
 */
export function deductionsOf(
  parts: Pick<OrderPart, 'total' | 'entry'>[],
  data: Fields,
  extras: Fields,
  member: Member,
): Record<string, number>[] {
  const byPart: Record<string, number>[] = parts.map(() => ({}))
  const dues = parts.map(({ total }) => total)
  const left = () => dues.reduce((sum, due) => sum + due, 0)

  /** Spread over the orders as they come. */
  function take(field: string, amount: number): number {
    let rest = Math.min(amount, left())
    const taken = rest
    dues.forEach((due, place) => {
      const share = Math.min(due, rest)
      byPart[place][field] = (byPart[place][field] ?? 0) + share
      dues[place] -= share
      rest -= share
    })
    return taken
  }

  take('scoredk_money', paidByPoints(member, left(), data.usescore))

  let balance = 0
  for (const { entry } of parts) {
    const share = Math.round((left() * Number(entry.moneydec_rate ?? 0)) / 100)
    balance += take('dec_money', Math.min(Math.round(member.funds.money * 100) - balance, share))
  }
  const metal = extras.goldsilverlist?.find(({ type }: Fields) => type === Number(data.goldsilvertype))
  if (metal) take(metal.type === 2 ? 'silvermoneydec' : 'goldmoneydec', Math.round(metal.value * 100))
  return byPart
}
