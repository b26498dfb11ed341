import { App, type OpenPage } from '@/app'
import type { BookingDay, BookingSlot, ChosenSlot, RunDay } from '@/records/booking-time'
import RunChooser from './run-chooser.vue'
import SlotChooser from './slot-chooser.vue'

export interface TimeQuestion {
  days: BookingDay[]
  /** Answers the slots of a day. */
  endpoint: string
  /** What it is asked with beside the day. */
  keys?: (day: BookingDay) => object
  /** The text of the time that stands now. */
  chosen?: string
  /** What is told who confirms without a slot. */
  unchosen?: string
  asRows?: boolean
}

export interface ChosenTime {
  day: BookingDay
  slot: BookingSlot
  /** "2026年05月03日 09:00", as orders name it. */
  text: string
}

/** Lets the member choose a day and one of its slots. */
export function chooseTime(page: OpenPage, question: TimeQuestion) {
  return open<ChosenTime>(page, SlotChooser, question)
}

/** Lets the member choose slots in a row, over the end of a day too. */
export function chooseRun(page: OpenPage, question: { days: RunDay[]; chosen: ChosenSlot[] }) {
  return open<ChosenSlot[]>(page, RunChooser, question)
}

async function open<T>(page: OpenPage, chooser: object, question: { days: BookingDay[] }) {
  if (question.days.length) return page.openDialog<T>(chooser, question)
  App.error('暂时没有可预约的时间')
  return undefined
}
