import { filled, same } from '@/app'
import type { BookingDay, BookingSlot, ChosenSlot, RunSlot } from '@/records/booking-time'

/** "2026年05月03日": how a day is asked for and told. */
export const dayText = ({ year = '', date }: BookingDay) => `${year}${date}`

export const slotText = (day: BookingDay, { time }: BookingSlot) =>
  filled`${day.date && dayText(day)} ${time}`

export const isFree = ({ status }: BookingSlot) => !same(status, 0)

export const taken = '此时间不可选择'

/** The run after a tap on one of its slots or beside it, or why that slot can't be taken. */
export function tapRun(chosen: ChosenSlot[], day: BookingDay, slot: RunSlot): ChosenSlot[] | string {
  if (isIn(chosen, slot)) return chosen.filter(({ sort }) => !same(sort, slot.sort))
  if (!isFree(slot)) return taken
  const numbers = chosen.map(({ sort }) => Number(sort))
  const isBeside =
    Number(slot.sort) >= Math.min(...numbers) - 1 && Number(slot.sort) <= Math.max(...numbers) + 1
  if (chosen.length && !isBeside) return '只能选择相邻的连续的时间段'
  const { sort, time, time2, timeint } = slot
  return [...chosen, { sort, year: day.year, date: day.date, time, time2, timeint }]
}

export const isIn = (chosen: ChosenSlot[], slot: RunSlot) => chosen.some(({ sort }) => same(sort, slot.sort))

/** From the first slot to the last; of the last one's day only what differs is said. */
export function runText(chosen: ChosenSlot[]): string {
  const inOrder = [...chosen].sort((a, b) => Number(a.sort) - Number(b.sort))
  const [first, last] = [inOrder[0], inOrder.at(-1)]
  if (!first || !last) return ''
  if (first === last) return slotText(first, first)
  const sameDay = dayText(first) === dayText(last)
  const end = sameDay ? '' : `${first.year === last.year ? last.date : dayText(last)} `
  return `${slotText(first, first)}-${end}${last.time2}`
}
