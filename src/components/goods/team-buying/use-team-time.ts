import { computed } from 'vue'
import { same, toNumber } from '@/app'
import { useTimeLeft } from '@/components/goods/use-time-left'
import type { TeamRecord } from '@/records/team'

interface Timed {
  team: TeamRecord
  nowtime?: number | string
  /** The time left in words, where the page is that of one team. */
  rtimeformat?: string
}

/** The seconds until a team that isn't complete or over ends, also where only the words for them are known. */
export function useTeamTime(answer: () => Timed) {
  const end = computed(() => {
    const { team, nowtime, rtimeformat = team.djs } = answer()
    if (same(team.status, 2) || same(team.status, 3)) return 0
    const seconds = secondsOf(rtimeformat)
    return team.endtime ?? (seconds && (toNumber(nowtime) || Date.now() / 1000) + seconds)
  })
  return useTimeLeft(() => ({ end: end.value, now: answer().nowtime }))
}

const units = [86400, 3600, 60, 1]

/** What "1天02时03分04秒" or "02:03:04" stands for; 0 for other words. */
function secondsOf(words = ''): number {
  const parts = words.match(/\d+/g) ?? []
  if (parts.length !== 3 && parts.length !== 4) return 0
  return parts.reverse().reduce((sum, part, place) => sum + Number(part) * units[3 - place], 0)
}
