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

/** The phone number that is meant: contacts write blanks and hyphens into it, and the country's code before it. */
export function phoneMeant(typed: string): string {
  const plain = typed.normalize('NFKC').replace(/[\s\p{Cf}]/gu, '')
  const [, mobile] = /^(?:\+|00)?(?:86)?(1\d{10})$/.exec(plain.replace(/[\p{Pd}()]/gu, '')) ?? []
  // No number is that long: there are two.
  return mobile ?? (plain.replace(/\D/g, '').length > 15 ? typed.trim() : plain)
}

/** "138 0000 0001" as it grows. What is deleted isn't put back, and a whole number takes no more. */
export function phoneGrouped(typed: string, before = ''): string {
  if (typed.length <= before.length) return typed
  const digits = phoneMeant(typed).replace(/\D/g, '')
  if (digits.length > 11) return before
  const groups = [digits.slice(0, 3), digits.slice(3, 7), digits.slice(7)]
  return groups.map((group, place) => (group.length === [3, 4, 5][place] ? `${group} ` : group)).join('')
}
