import { nextTick, watch } from 'vue'
import { thisPage, toNumber, useCountdown } from '@/app'
import { topPage } from '@/app/page-stack'

type Value = number | string | undefined

/** The seconds between two questions, in the first minute and later. */
const soonest = 3
const latest = 60

/**
 * The seconds until `end`, by the server's clock `now`, both in Unix seconds. Then the page loads anew until the server
 * has seen it too and names another end, or none.
 */
export function useTimeLeft(times: () => { end?: Value; now?: Value }) {
  const page = thisPage()
  /** How far the server's clock is in front, in seconds. */
  let ahead = 0
  const { left, start } = useCountdown(ask)
  const { start: askIn } = useCountdown(ask)

  async function ask() {
    if (topPage() !== page) return askIn(soonest)
    await page.renew()
    await nextTick()
    wait()
  }

  function wait() {
    const end = toNumber(times().end)
    const seconds = Math.round(end - Date.now() / 1000 - ahead)
    const isDue = end > 0 && seconds <= 0
    start(isDue ? 0 : seconds)
    // Whoever waits for a sale wants to be there when it begins; a page that stays open asks rarely.
    askIn(!isDue ? 0 : -seconds < latest ? soonest : latest)
  }

  watch(
    () => toNumber(times().now),
    (now) => (ahead = now && now - Date.now() / 1000),
    { immediate: true },
  )
  watch(() => [times().end, times().now], wait, { immediate: true })
  return left
}
