import { cents, decodeOption, toNumber } from '@/app'

/** What is topped up: a phone, or a household's bill of one kind. */
interface TopUpKind {
  imgurl?: string
  text?: string
  type?: string | number
}

/** The kind and the city that a link names; without a city it is the one where the member is. */
export function targetOf(
  { type, item, address }: Partial<Record<string, string>>,
  here: string,
): { kind: TopUpKind; city: string } {
  if (type) return { kind: { type }, city: here }
  return { kind: kindOf(decodeOption(decodeOption(item))), city: decodeOption(address) }
}

function kindOf(text: string): TopUpKind {
  try {
    return (JSON.parse(text) as TopUpKind | null) ?? {}
  } catch {
    return {}
  }
}

/** What is paid for an amount, and how much less that is, both in cents. Without a percentage it is all of it. */
export function priceOf(amount: unknown, percent: unknown): { price: number; saving: number } {
  const ratio = toNumber(percent) > 0 ? toNumber(percent) : 100
  const price = cents((cents(amount) * ratio) / 10_000)
  return { price, saving: cents(amount) - price }
}
