import { filled, same } from '@/app'
import type { JobRecord } from '@/records/job'
import { isHomeVisit, leadsToCustomer, namingEnds, timeWords } from './job-rules'

export type CrewName = 'staff' | 'riders'

/** All who are paid for their work here: coaches aren't sent out, their classes come to them. */
export type EarnerName = CrewName | 'coaches'

interface Crew {
  module: string
  /** The `st` of the jobs that somebody has taken and not finished. */
  underWay: string
  /** The page of one job. */
  detail: string
  /** The pages at the lower edge: name, picture and link. */
  pages: [text: string, picture: string, link: string][]
  /** Before the time. */
  mark?: (job: JobRecord) => string
  time: (job: JobRecord, now: number) => string
  /** Whether the distances matter. */
  showsWay: (job: JobRecord) => boolean
  /** New jobs may be held back for a while; others are for whoever comes first. */
  waits: boolean
  /** Where the job leads. */
  targets: (job: JobRecord) => Target[]
}

interface Target {
  text: string
  latitude?: number | string
  longitude?: number | string
  name?: string
  address?: string
}

export const merchant = (job: JobRecord): Target => ({
  text: namingEnds(job, '导航到商家'),
  latitude: job.latitude,
  longitude: job.longitude,
  name: job.binfo?.name,
  address: job.binfo?.address,
})

export const customer = (job: JobRecord): Target => ({
  text: namingEnds(job, '导航到用户'),
  latitude: job.latitude2,
  longitude: job.longitude2,
  name: job.orderinfo?.address,
  address: job.orderinfo?.address,
})

/** Of the staff: nobody is waited for any more. */
const isOver = ({ status }: JobRecord) => same(status, 3) || same(status, 10)

/** Those who are sent out, and all that differs between them in their lists of jobs. */
export const crews: Record<CrewName, Crew> = {
  staff: {
    module: 'ApiYuyueWorker',
    underWay: '11',
    detail: 'jdorderdetail',
    pages: [
      ['大厅', 'home', 'dating'],
      ['订单', 'order', 'jdorderlist'],
      ['已完成', 'orderwc', 'jdorderlist?st=3'],
      ['档案', 'dangan', '/pagesA/form/formlog'],
      ['我的', 'my', 'my'],
    ],
    mark: (job) => (isHomeVisit(job) ? '上门' : '到店'),
    time(job, now) {
      const booked = filled`预约时间：${job.orderinfo?.yydate}`
      return isOver(job) ? booked : timeWords(job, now, () => booked)
    },
    showsWay: leadsToCustomer,
    waits: true,
    targets: (job) => [leadsToCustomer(job) ? customer(job) : merchant(job)],
  },
  riders: {
    // Its endpoints follow the names of the staff's.
    module: 'ApiPeisong',
    underWay: '',
    detail: 'orderdetail',
    pages: [
      ['大厅', 'home', 'dating'],
      ['订单', 'order', 'orderlist'],
      ['已完成', 'orderwc', 'orderlist?st=4'],
      ['我的', 'my', 'my'],
    ],
    time(job, now) {
      if (same(job.status, 4)) return '已送达'
      if (same(job.status, 10)) return '已取消'
      return timeWords(job, now, (minutes) => `已超时${minutes}分钟`)
    },
    showsWay: () => true,
    waits: false,
    targets: (job) => [merchant(job), customer(job)],
  },
}

export const crewEndpoint = (crew: EarnerName, action: string) =>
  `${crew === 'coaches' ? 'ApiYueke' : crews[crew].module}/${action}`
