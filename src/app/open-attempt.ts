import type { Loose } from '@/records/loose'
import { getCache, removeCache, setCache } from './cache'
import { globalData } from './global-data'
import { same } from './values'

/** For so long after its answer got lost a server may still be at work on a request. */
export const timeToFinish = 10_000

/**
 * What was sent while nobody knows yet what became of it: an order, a payment, an action. It outlives its page, and
 * the app's run. `what` tells one from the other.
 */
export interface Attempt {
  mid: number | string
  /** When it was sent, or its answer got lost. */
  at: number
  /**
   * Of an order: the member's newest one before it, where that is known, what the checkout said it comes to, the lines
   * of its products, and the phone number and names of a hotel's guests.
   */
  newest?: number
  total?: Loose
  goods?: string[]
  tel?: string
  guests?: string[]
  /** Of an action: the page that it was sent from, and the one that tells what became of it. */
  page?: string
  records?: string
}

const keyOf = (what: string) => `open_attempt_${what}`
const minutes = 30

export function keepAttempt(what: string, more?: Omit<Attempt, 'mid' | 'at'>) {
  setCache(keyOf(what), { ...more, mid: globalData.mid, at: Date.now() }, minutes)
}

export function openAttempt(what: string): Attempt | undefined {
  const attempt = getCache(keyOf(what)) as Attempt | ''
  if (!attempt || !same(attempt.mid, globalData.mid)) return undefined
  if (attempt.at <= Date.now()) return attempt
  // The phone's clock was set back since: what would seem under way for hours counts as sent just now.
  keepAttempt(what, attempt)
  return { ...attempt, at: Date.now() }
}

/** Whether a server may still be at work on it. */
export function isUnderWay(what: string): boolean {
  const attempt = openAttempt(what)
  return !!attempt && Date.now() - attempt.at < timeToFinish
}

export function forgetAttempt(what: string) {
  removeCache(keyOf(what))
}
