import { App, today } from '@/app'

/** A stay that is looked for: two days such as "2026-05-01", and for how many rooms. */
export interface Stay {
  start: string
  end: string
  rooms: number
}

const day = 86_400_000
const atNoon = (date: string) => Date.parse(`${date}T12:00Z`)

/** So many days after a date. */
export const daysAfter = (date: string, days: number) =>
  new Date(atNoon(date) + days * day).toISOString().slice(0, 10)

export const nightsOf = ({ start, end }: Pick<Stay, 'start' | 'end'>) =>
  Math.round((atNoon(end) - atNoon(start)) / day)

/** "5月1日" and "周五". */
export function dayWords(date: string): { date: string; week: string } {
  const [, month, dayOfMonth] = date.split('-').map(Number)
  const week = `周${'日一二三四五六'[new Date(atNoon(date)).getUTCDay()]}`
  return { date: `${month}月${dayOfMonth}日`, week }
}

const isDate = (text: unknown) => /^\d{4}-\d\d-\d\d$/.test(String(text)) && !isNaN(atNoon(String(text)))

/** What was chosen last; one night from today on when that is over, or none was. */
export function stayFrom(kept: { start?: unknown; end?: unknown; rooms?: unknown }, today: string): Stay {
  const [start, end] = [String(kept.start), String(kept.end)]
  const isGood = isDate(start) && isDate(end) && start >= today && end > start
  const rooms = Math.max(1, Math.floor(Number(kept.rooms)) || 1)
  return isGood ? { start, end, rooms } : { start: today, end: daysAfter(today, 1), rooms: 1 }
}

/** The pages of the hotels, and the checkout after them, find the stay in the storage. */
export function readStay(): Stay {
  const kept = {
    start: App.getCache('startDate'),
    end: App.getCache('endDate'),
    rooms: App.getCache('roomNum'),
  }
  return stayFrom(kept, today())
}

export function keepStay({ start, end, rooms }: Stay) {
  App.setCache('startDate', start)
  App.setCache('endDate', end)
  App.setCache('roomNum', rooms)
}

/** The stay as the server is asked for rooms in it. */
export const askFor = (stay: Stay) => ({ startdate: stay.start, dayCount: nightsOf(stay) })
