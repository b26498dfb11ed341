import { nextTick, watch } from 'vue'
import { thisPage, toNumber, useCountdown } from '@/app'

type Value = number | string | undefined

/** So long a page waits before it asks again for what it missed when the time was up. */
const pause = 5000

/**
 * The seconds until `end`, by the server's clock `now`, both in Unix seconds; then the page loads anew and shows what
 * became of it. Without an end there is nothing to wait for.
 */
export function useTimeLeft(times: () => { end?: Value; now?: Value }) {
  const page = thisPage()
  let answers = 0

  async function reload() {
    const before = answers
    await page.getdata()
    await nextTick()
    // Many ask at that moment, and an answer may get lost.
    if (answers === before) page.after(pause, reload)
  }

  const { left, start } = useCountdown(reload)
  watch(
    times,
    ({ end, now }) => {
      answers++
      const seconds = Math.round(toNumber(end) - (toNumber(now) || Date.now() / 1000))
      // Who asks a moment early is told the last second once more.
      start(seconds < 0 ? 0 : Math.max(seconds, 1))
    },
    { immediate: true },
  )
  return left
}
