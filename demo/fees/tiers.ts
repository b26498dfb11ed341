/** The share of a part of the sum. */
export type Tier = [upTo: number, percent: number]

/** A share of each part of the sum, part by part. */
export function byTiers(money: number, tiers: Tier[]): number {
  let from = 0
  return tiers.reduce((fee, [upTo, percent]) => {
    const part = Math.max(0, Math.min(money, upTo) - from)
    from = upTo
    return fee + (part * percent) / 100
  }, 0)
}
