import { useTimeLeft as timeLeft } from '@/components/goods/use-time-left'
import type { TeamRecord } from '@/records/team'

/** The seconds until a team ends. */
export function useTimeLeft(answer: () => { team: TeamRecord; nowtime?: number | string }) {
  return timeLeft(() => ({ end: answer().team.endtime, now: answer().nowtime }))
}
