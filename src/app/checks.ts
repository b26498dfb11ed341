import { asMeant } from './values'

const phoneForms: Record<number, RegExp> = {
  1: /^(\+?86)?1[3-9]\d{9}$/,
  2: /^(\d{3,4}-)?\d{7,8}$/,
  3: /^400[16789]?-?\d{3}-?\d{4}$/,
}

/** `kind`: 1 mobile, 2 landline, 3 "400" number. */
export function isPhone(text: unknown, kind = 1): boolean {
  return phoneForms[kind]?.test(String(text)) ?? false
}

export function isMail(text: string): boolean {
  return /^[\w.-]+@[\w.-]+\.[a-z]{2,4}$/i.test(text)
}

const month = '(0\\d|10|11|12)'
const day = '([0-2]\\d|30|31)'
const idCard = new RegExp(
  `^([1-9]\\d{7}${month}${day}\\d{3}|[1-9]\\d{5}[1-9]\\d{3}${month}${day}\\d{3}[\\dXx])$`,
)

export function isIdCard(text: unknown): boolean {
  return idCard.test(String(text))
}

/** Missing, "undefined", "", 0, false or an empty list; never a record. */
export function isNull(value: unknown): boolean {
  return value == null || value === 'undefined' || (value as string) == ''
}

/** Missing, false, 0, "", an empty list or a record without keys. */
export function isEmpty(value: unknown): boolean {
  if (!value) return true
  if (typeof value === 'object') return Object.keys(value).length === 0
  return false
}

/** 3 stands in ["3"]. */
export function inArray(value: unknown, list: unknown[]): boolean {
  return list.some((entry) => entry == value)
}

/** Nothing for what is no JSON. The value is as `asMeant` has it. */
export function parseJSON<T = unknown>(text: unknown): T | undefined {
  try {
    return asMeant(JSON.parse(String(text))) as T
  } catch {
    return undefined
  }
}

/** Runs once, `wait` ms after the last call of a burst. */
export function Debounce<A extends unknown[]>(handler: (...args: A) => void, wait = 500) {
  let timer: ReturnType<typeof setTimeout>
  return (...args: A) => {
    clearTimeout(timer)
    timer = setTimeout(() => handler(...args), wait)
  }
}

/** Runs at once, then at most every `wait` ms; the last call of a burst still runs. */
export function Throttle<A extends unknown[]>(handler: (...args: A) => void, wait = 500) {
  let timer: ReturnType<typeof setTimeout>
  let last: number | undefined
  return (...args: A) => {
    const now = Date.now()
    clearTimeout(timer)
    if (last === undefined || now - last >= wait) {
      last = now
      handler(...args)
    } else {
      timer = setTimeout(() => {
        last = now
        handler(...args)
      }, wait)
    }
  }
}
