import { same } from '@/app'
import { useTimeLeft as timeLeft } from '@/components/goods/use-time-left'
import type { TeamRecord } from '@/records/team'

/** The seconds until a team that isn't complete or over ends. */
export function useTimeLeft(answer: () => { team: TeamRecord; nowtime?: number | string }) {
  return timeLeft(() => {
    const { team, nowtime } = answer()
    return { end: same(team.status, 2) || same(team.status, 3) ? 0 : team.endtime, now: nowtime }
  })
}
