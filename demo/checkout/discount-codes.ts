import type { Good } from '../goods/goods'

/** What some goods cost for those who know the code, in yuan by good. */
const codes: Record<string, Record<number, number>> = { 晴天: { 34: 39 } }

export function hasCode(code: unknown): boolean {
  return Object.hasOwn(codes, String(code))
}

/** 0 for goods without such a price. */
export function codePriceOf({ id }: Good, code?: unknown): number {
  const prices = code === undefined ? Object.assign({}, ...Object.values(codes)) : codes[String(code)]
  return prices?.[id] ?? 0
}
