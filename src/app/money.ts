/** Amounts are compared and added in cents; what is shown has two decimals, halves rounded up. */
export function cents(amount: unknown): number {
  const value = Number(amount) || 0
  // Twelve digits drop what binary fractions add: 1.005 is 100.49999999999999 cents otherwise.
  return Math.sign(value) * Math.round(Number((Math.abs(value) * 100).toPrecision(12)))
}

/** "12.50" of 12.5 or "12.5"; "--" where none came, since 0 would be a price; words in place of one as they are. */
export function yuan(amount: unknown): string {
  if (amount == null || amount === '') return '--'
  return Number.isNaN(Number(amount)) ? String(amount) : fromCents(cents(amount))
}

/** "￥12.50"; guests may get words in place of a price, which have no money sign. */
export function priced(amount: unknown): string {
  return Number.isNaN(Number(amount ?? 0)) ? String(amount) : `￥${yuan(amount)}`
}

/** "12.50" of 1250 cents. */
export function fromCents(value: number): string {
  return (value / 100).toFixed(2)
}
