import { App, same } from '@/app'

/** An order that was sent while nobody knows yet what became of it. It outlives its page, and the app's run. */
interface Attempt {
  mid: number | string
  /** The member's newest order before it. */
  newest: number
  at: number
}

const keyOf = (create: string) => `open_order_${create}`
const minutes = 30

export function keepAttempt(create: string, newest: number) {
  App.setCache(keyOf(create), { mid: App.globalData.mid, newest, at: Date.now() }, minutes)
}

export function openAttempt(create: string): Attempt | undefined {
  const attempt = App.getCache(keyOf(create)) as Attempt | ''
  return attempt && same(attempt.mid, App.globalData.mid) ? attempt : undefined
}

export function forgetAttempt(create: string) {
  App.removeCache(keyOf(create))
}
