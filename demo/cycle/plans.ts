import { refuse } from '../ask'
import { dayText } from '../texts'

/** How often a product can come: every so many (`pspl`) days, weeks or months (`ps_cycle` 1, 2, 3). */
interface Rhythm {
  ps_cycle: number
  ps_cycle_title: string
  pspls: { pspl: number; name: string }[]
}

export const rhythms: Record<number, Rhythm> = {
  26: {
    ps_cycle: 2,
    ps_cycle_title: '每周配送',
    pspls: [
      { pspl: 1, name: '每周一次' },
      { pspl: 2, name: '每两周一次' },
    ],
  },
  25: {
    ps_cycle: 3,
    ps_cycle_title: '每月配送',
    pspls: [
      { pspl: 1, name: '每月一次' },
      { pspl: 2, name: '每两月一次' },
    ],
  },
}

export const fewest = 2
export const most = 24

/** Between which days the first delivery may take place. */
export const firstDays = () => ({ start_date: dayText(2), last_date: dayText(45) })

export interface Plan {
  ps_cycle: number
  pspl: number
  qsnum: number
  start_date: string
  /** How often, in words. */
  every_day?: string
}

/** The day of every delivery. */
export function datesOf({ ps_cycle, pspl, qsnum, start_date }: Plan): string[] {
  const [year, month, date] = start_date.split('-').map(Number)
  return Array.from({ length: qsnum }, (_, place) => {
    const steps = place * pspl
    if (ps_cycle < 3) return isoDay(year, month, date + steps * (ps_cycle === 2 ? 7 : 1))
    // What begins on the 31st comes on the last day of shorter months.
    const last = new Date(Date.UTC(year, month + steps, 0)).getUTCDate()
    return isoDay(year, month + steps, Math.min(date, last))
  })
}

const isoDay = (year: number, month: number, date: number) =>
  new Date(Date.UTC(year, month - 1, date)).toISOString().slice(0, 10)

/** Reads what the member has planned: the number of deliveries, how often, and the first day. */
export function readPlan(proid: unknown, qsdata: unknown): Plan {
  const [qsnum, pspl, start_date = ''] = String(qsdata ?? '').split(',')
  const { ps_cycle, pspls } = rhythms[Number(proid)] ?? refuse('该商品不能周期购')
  const chosen = pspls.find((one) => one.pspl === Number(pspl)) ?? refuse('请选择配送频率')
  const count = Number(qsnum)
  if (!Number.isInteger(count) || count < fewest || count > most) refuse(`可选${fewest}到${most}期`)
  const days = firstDays()
  if (start_date < days.start_date || start_date > days.last_date) refuse('请重新选择开始日期')
  return { ps_cycle, pspl: chosen.pspl, qsnum: count, start_date, every_day: chosen.name }
}
