import { toNumber } from '@/app'
import type { Loose } from '@/records/loose'

/** From so many pieces on, each costs so much. */
export interface PriceTier {
  num: Loose
  price: Loose
}

/** The tier that holds after so many were bought (-1 before the first), and how many the next one waits for. */
export function tierAfter(tiers: PriceTier[], sales: Loose = 0): { reached: number; missing: number } {
  const reached = tiers.findLastIndex(({ num }) => toNumber(num) <= toNumber(sales))
  const next = tiers[reached + 1]
  return { reached, missing: next ? toNumber(next.num) - toNumber(sales) : 0 }
}
