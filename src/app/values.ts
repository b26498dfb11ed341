import { unknownAmount } from './money'

/**
 * The server sends flags, ids and amounts as numbers or as texts, and an empty list as "", [] or {}.
 * Read its values through these, not with `===`.
 */

/** 1 and "1" are the same, "0.00" and 0 too; nothing is the same as a missing value. */
export function same(a: unknown, b: unknown): boolean {
  if (a == null || b == null || a === '' || b === '') return false
  return String(a) === String(b) || Number(a) === Number(b)
}

/** A switch that is on: 1, "1" or true. */
export function isOn(value: unknown): boolean {
  return same(value, 1)
}

/** Neither missing nor 0 in any form. */
export function isSet<T>(value: T): value is NonNullable<T> {
  return !!value && !same(value, 0)
}

export function toNumber(value: unknown): number {
  return Number(value) || 0
}

/** A list that may come as a keyed record or as nothing, without its empty rows. */
export function toList<T>(value: T[] | Record<string, T> | '' | null | undefined): T[] {
  return value && typeof value === 'object' ? Object.values(value).filter((row) => row != null) : []
}

/**
 * A text around values of the server, such as filled`满${minprice}减${money}` or filled`￥${yuan(money)}`; "" when one
 * of them is missing.
 */
export function filled(text: TemplateStringsArray, ...values: unknown[]): string {
  return values.some((value) => value == null || value === '' || value === unknownAmount)
    ? ''
    : String.raw({ raw: text }, ...values)
}

/** They turn the direction of reading: one in somebody's name would reverse the numbers behind it. */
const turns = /[\u200e\u200f\u202a-\u202e\u2066-\u2069]/g

/**
 * What the server sent, as it is meant. Null is missing: fields become undefined, so that defaults hold and templates
 * draw nothing. A list of records loses its empty rows; in any other the place of a value may mean something. Texts
 * are read in one direction.
 */
export function asMeant(value: unknown): unknown {
  if (value === null) return undefined
  if (typeof value !== 'object') return value
  const record = value as Record<string, unknown>
  for (const key in record) {
    const field = record[key]
    // Removed fields would make large answers slow.
    if (field === null) record[key] = undefined
    else if (typeof field === 'object') record[key] = asMeant(field)
    else if (typeof field === 'string' && field.search(turns) >= 0) record[key] = field.replace(turns, '')
  }
  return Array.isArray(value) && !value.some(isPlain) ? value.filter(Boolean) : value
}

const isPlain = (value: unknown) => value !== undefined && value !== '' && typeof value !== 'object'
