/**
 * An amount that is shown and one that is computed with, sent or typed are two things: `yuan` and `inYuan` are for eyes
 * alone, and all that follows a "￥"; everything else takes `cents` and `fromCents`.
 */

/** Amounts are compared and added in cents, halves rounded up. */
export function cents(amount: unknown): number {
  const value = Number(amount) || 0
  // Twelve digits drop what binary fractions add: 1.005 is 100.49999999999999 cents otherwise.
  return Math.sign(value) * Math.round(Number((Math.abs(value) * 100).toPrecision(12)))
}

/** "12.50" of 1250 cents, as fields hold it and the server takes it. */
export function fromCents(value: number): string {
  return (value / 100).toFixed(2)
}

/** How an amount reads that didn't come, since 0 would be a price. */
export const unknownAmount = '--'

/**
 * "12.50" of 12.5 or "12.5", as it is shown; a span such as "39-59" is two of them. Words that guests get in place of
 * a price stay as they are.
 */
export function yuan(amount: unknown): string {
  if (amount == null || amount === '') return unknownAmount
  if (!Number.isNaN(Number(amount))) return fromCents(cents(amount))
  const [, from, to] = /^([\d.]+)-([\d.]+)$/.exec(String(amount)) ?? []
  return to ? `${yuan(from)}-${yuan(to)}` : String(amount)
}

/** The same of what was computed in cents. */
export const inYuan = (value: number) => yuan(value / 100)

/** Whether it is one, or wasn't told: no words that guests get in place of it. */
export function isAmount(amount: unknown): boolean {
  return /^[-\d]/.test(yuan(amount))
}

/** "￥12.50"; words in place of a price have no money sign. */
export function priced(amount: unknown): string {
  return isAmount(amount) ? `￥${yuan(amount)}` : String(amount)
}
