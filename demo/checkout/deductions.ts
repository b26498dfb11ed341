import type { Fields } from '../ask'
import type { Member } from '../members'
import type { OrderPart } from './order-parts'

export const pointsPerCent = 1
/** How much of an order points may pay. */
export const pointsPercent = 50

export function worthOfPoints({ funds: { score } }: Member): Fields {
  return {
    score2money: 0.01 / pointsPerCent,
    scoredk_money: (score / pointsPerCent / 100).toFixed(2),
    scoremaxtype: 0,
    scoredkmaxpercent: pointsPercent,
  }
}

/** What the orders of one purchase cost less, by the field that shows it; amounts in cents. */
interface Deductions {
  byPart: Record<string, number>[]
  points: number
  balance: number
}

/** One deduction after the other, each from what the ones before have left. */
export function deductionsOf(
  parts: Pick<OrderPart, 'total' | 'entry'>[],
  data: Fields,
  extras: Fields,
  member: Member,
): Deductions {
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

  const worth = Math.floor(member.funds.score / pointsPerCent)
  const most = Math.round((left() * pointsPercent) / 100)
  const paidByPoints = Number(data.usescore) ? take('scoredk_money', Math.min(worth, most)) : 0

  let balance = 0
  for (const { entry } of parts) {
    const share = Math.round((left() * Number(entry.moneydec_rate ?? 0)) / 100)
    balance += take('dec_money', Math.min(Math.round(member.funds.money * 100) - balance, share))
  }
  const metal = extras.goldsilverlist?.find(({ type }: Fields) => type === Number(data.goldsilvertype))
  if (metal) take(metal.type === 2 ? 'silvermoneydec' : 'goldmoneydec', Math.round(metal.value * 100))
  return { byPart, points: paidByPoints * pointsPerCent, balance }
}
