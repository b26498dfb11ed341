import { watch } from 'vue'
import { thisPage, toNumber, useCountdown } from '@/app'
import type { TeamRecord } from '@/records/team'

/** The seconds until a team ends, by the server's clock; then the page loads anew and shows what became of it. */
export function useTimeLeft(answer: () => { team: TeamRecord; nowtime?: number | string }) {
  const { left, start } = useCountdown(thisPage().getdata)
  watch(
    () => {
      const { team, nowtime } = answer()
      return Math.round(toNumber(team.endtime) - (toNumber(nowtime) || Date.now() / 1000))
    },
    (seconds) => start(Math.max(0, seconds)),
    { immediate: true },
  )
  return left
}
