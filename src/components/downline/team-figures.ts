import { shallowRef } from 'vue'
import { App, type OpenPage } from '@/app'
import type { TeamMember } from '@/records/downline'
import type { DateRange } from './date-range'
import { askInTurn } from './in-turn'

/** What stands in place of a figure that the server hasn't worked out yet. */
export const pending = '计算中'

/** The sums of a team, which take the server a while: `begin(keys)` asks for them anew, `sumOf` words one. */
export function useTeamSums<Sums extends object>(page: OpenPage, endpoint: string) {
  const found = shallowRef<Sums>()
  const turn = askInTurn(
    page,
    async (keys: object) => (await App.get<{ data?: Sums | '' }>(endpoint, keys))?.data || undefined,
    (_, data) => (found.value = data),
  )
  function begin(keys: object) {
    found.value = undefined
    turn.begin([keys])
  }
  const sumOf = (name: keyof Sums) => (found.value ? (found.value[name] ?? 0) : turn.failed ? '—' : pending)
  return { found, turn, begin, sumOf }
}

/** The figures of one member between two days. */
export async function figuresOf({ id }: TeamMember, { start, end }: DateRange) {
  const keys = { mid: id, sdate: start, edate: end }
  return (await App.get('ApiAgent/get_member_yeji', keys))?.data
}
