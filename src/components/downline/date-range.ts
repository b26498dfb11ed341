import { onShow, thisPage } from '@/app'

/** Two days such as "2026-05-01"; "" while none is chosen. */
export interface DateRange {
  start: string
  end: string
}

export const noRange: DateRange = { start: '', end: '' }

/** What the page that asks for two days hands back. */
export interface ChosenDates {
  startStr: { dateStr: string }
  endStr: { dateStr: string }
  /** 1: it was opened with `otherParam`. */
  otherParam?: unknown
}

/** Opens the page that asks for two days; the answer comes to the page that asked alone. */
export function useChosenDates(take: (range: DateRange, otherParam: unknown) => void) {
  const page = thisPage()
  onShow(() => {
    const chosen = page.take<ChosenDates>()
    if (chosen) take({ start: chosen.startStr.dateStr, end: chosen.endStr.dateStr }, chosen.otherParam)
  })
  return (more = '') => page.goto(`/pagesExt/checkdate/checkDate?ys=2&type=1&t_mode=5${more}`)
}

/** So many days up to today, by the phone's calendar. */
export function lastDays(count: number, today = new Date()): DateRange {
  const day = (back: number) => {
    const date = new Date(today.getFullYear(), today.getMonth(), today.getDate() - back)
    const two = (value: number) => String(value).padStart(2, '0')
    return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`
  }
  return { start: day(count - 1), end: day(0) }
}
