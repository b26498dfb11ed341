import { reactive } from 'vue'
import { App, toList } from '@/app'
import type { MemberLevel } from '@/records/downline'
import type { Loose } from '@/records/loose'
import { noRange, type DateRange } from './date-range'

/** Whom a list of the team shows: by the days in which they joined, and by their level. */
export function useTeamFilter(levels: () => MemberLevel[] | '' | undefined, restart: () => void) {
  const filter = reactive({
    joined: noRange,
    levelid: 0 as Loose,
    level: '',

    /** What the server is asked with. */
    keys: () => ({
      date_start: filter.joined.start,
      date_end: filter.joined.end,
      checkLevelid: filter.levelid,
    }),

    joinedIn(range: DateRange) {
      filter.joined = range
      restart()
    },

    async chooseLevel(all: string, title?: string) {
      const offered = toList(levels())
      const place = await App.chooseItem([all, ...offered.map(({ name }) => name)], title)
      if (place === undefined) return
      const level = offered[place - 1]
      Object.assign(filter, { levelid: level?.id ?? 0, level: level?.name ?? '' })
      restart()
    },
  })
  return filter
}

export type TeamFilter = ReturnType<typeof useTeamFilter>
