/**
 * What stands in a field while an amount is typed: two decimals at most, or a whole number. Nothing for what is no
 * amount. A whole one may end in a point behind which nothing is taken: "2.5" is never 25.
 */
export function amountTyped(text: string, isWhole = false): string | undefined {
  const plain = text.normalize('NFKC').replace(/[\s¥]/g, '')
  const isGrouped = /^\d{1,3}(,\d{3})+(\.|$)/.test(plain)
  // Some keyboards have another sign for the point.
  const amount = isGrouped ? plain.replaceAll(',', '') : plain.replace(/[,。]/, '.')
  return (isWhole ? /^\d*\.?$/ : /^\d*\.?\d{0,2}$/).test(amount) ? amount : undefined
}

/** The amount that is meant by it: "9" by "9." and "0.5" by ".5". */
export function amountMeant(typed: string): string {
  return typed
    .replace(/\.$/, '')
    .replace(/^0+(?=\d)/, '')
    .replace(/^\./, '0.')
}
