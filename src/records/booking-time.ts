import type { Loose } from '@/records/loose'

/** A day on which something can be booked. */
export interface BookingDay {
  /** "2026年" and "05月03日"; together they name the day. */
  year?: string
  date: string
  /** The weekday. */
  weeks?: string
  /** What the server wants back with a question for the day's slots. */
  key?: Loose
}

export interface BookingSlot {
  /** When it begins, or "09:00-10:00". */
  time: string
  timeint?: Loose
  /** 0: somebody has it, or it has passed. */
  status?: Loose
}

/** One of several slots that are booked in a row: they are numbered over all days. */
export interface RunSlot extends BookingSlot {
  sort: Loose
  /** When it ends. */
  time2: string
}

export interface RunDay extends BookingDay {
  times: RunSlot[] | ''
}

/** A slot of a run, as the order names it. */
export type ChosenSlot = Pick<RunSlot, 'sort' | 'time' | 'time2' | 'timeint'> &
  Pick<BookingDay, 'year' | 'date'>
