import { refuse, type Fields } from '../ask'
import { secondsOf, timeText } from '../texts'
import { helpers, type Helper } from './services'

const dayLong = 24 * 3600_000
const opens = 9
const closes = 18

/** The next days, as their tabs show them. */
export function days(): Fields[] {
  return Array.from({ length: 6 }, (_, ahead) => {
    const date = new Date(Date.now() + ahead * dayLong)
    const nowdate = timeText(date).slice(0, 10)
    const [year, month, day] = nowdate.split('-')
    const weekday = date.toLocaleDateString('zh-CN', { weekday: 'short', timeZone: 'Asia/Shanghai' })
    const weeks = ['今天', '明天'][ahead] ?? weekday
    return { id: ahead + 1, key: ahead, weeks, year: `${year}年`, date: `${month}月${day}日`, nowdate }
  })
}

/** Who is busy when: "1 2026-05-03 09". */
const taken = new Set<string>()

/** "2026年05月03日 09:00", also without its year, as the hour that the demo keeps: "2026-05-03 09". */
function hourOf(time: string): string | undefined {
  const day = days().find(({ date }) => time.includes(date))
  const hour = / (\d\d):/.exec(time)?.[1]
  return day && hour && `${day.nowdate} ${hour}`
}

/** Unix seconds. */
export const beginOf = (time: string) => secondsOf(`${hourOf(time) ?? refuse('请重新选择预约时间')}:00`)

/** Without a person, when any of those who can do it has time. */
export function isFree(time: string, workerid?: unknown, able = helpers): boolean {
  const hour = hourOf(time)
  if (!hour || secondsOf(`${hour}:00`) * 1000 < Date.now()) return false
  if (!Number(workerid)) return able.some(({ id }) => isFree(time, id))
  // Everybody has something else to do at some hours.
  const isElsewhere = (Number(hour.slice(-2)) + Number(workerid)) % 5 === 0
  return !isElsewhere && !taken.has(`${Number(workerid)} ${hour}`)
}

/** The answer gives the time back. */
export function takeTime(time: string, workerid: number) {
  const entry = `${workerid} ${hourOf(time)}`
  taken.add(entry)
  return () => taken.delete(entry)
}

/** The hours of a day, which is named as its tab is. */
export function slotsOf(day: unknown, workerid?: unknown, able = helpers): Fields[] {
  return Array.from({ length: closes - opens }, (_, place) => {
    const hour = opens + place
    const [time, time2] = [hour, hour + 1].map((hour) => `${String(hour).padStart(2, '0')}:00`)
    return { time, time2, timeint: hour * 3600, status: isFree(`${day} ${time}`, workerid, able) ? 1 : 0 }
  })
}

/** All days with their hours, numbered from the first to the last. */
export function daysWithSlots(able: Helper[]): Fields[] {
  let sort = 0
  return days().map((day) => ({
    ...day,
    times: slotsOf(day.year + day.date, 0, able).map((slot) => ({ ...slot, sort: ++sort })),
  }))
}
