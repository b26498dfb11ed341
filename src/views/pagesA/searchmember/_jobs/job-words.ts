import { filled, same, toNumber } from '@/app'
import type { JobRecord } from '@/records/job'

const isHomeVisit = ({ fwtype }: JobRecord) => same(fwtype, 2)

/** How a booking stands, at the head of its card. */
export function headOf(job: JobRecord): string {
  const { status, orderinfo } = job
  const words = isHomeVisit(job)
    ? ['', filled`期望上门时间${orderinfo?.yydate}`, '已到达，服务中', '已完成']
    : ['', '等待客户上门', '服务中', '已完成']
  return words[toNumber(status)] ?? ''
}

/** The same on its own page, which tells when the customer comes. */
export const titleOf = (job: JobRecord): string =>
  !isHomeVisit(job) && same(job.status, 1) ? filled`${job.orderinfo?.yydate}预计上门时间` : headOf(job)

/** And in the last line of the card. */
export function lineOf(job: JobRecord): string {
  const words = isHomeVisit(job)
    ? ['', '已接单，等待上门', filled`已到达，共用时${job.useminute}分钟` || '已到达', '已完成']
    : ['', '已接单，待顾客上门', '顾客已到达', '已完成']
  return words[toNumber(job.status)] ?? ''
}
