import { filled, isOn, same, timeText, toNumber } from '@/app'
import type { Fact } from '@/components/orders/order-parts/fact'
import type { JobRecord } from '@/records/job'
import type { Loose } from '@/records/loose'

interface Spot {
  latitude: Loose
  longitude: Loose
  address?: string
}

/** The staff's job for a booking, as its customer follows it. */
export interface Progress {
  /** The viewer. */
  mid?: Loose
  worker_order: JobRecord & { worker_id?: Loose }
  binfo: Spot & { name: string; tel?: string }
  orderinfo: Spot & {
    /** Who has booked. */
    mid?: Loose
    ordernum: string
    createtime?: Loose
    paytime?: Loose
    paytype?: string
    message?: string
    product_price?: Loose
    totalprice?: Loose
    paymoney?: Loose
  }
  worker?: Partial<Spot> & { realname?: string; tel?: string }
  prolist?: { name: string; ggname?: string; sell_price?: Loose; num?: Loose }[] | ''
  /** The staff tells when they set out, not when they arrive. */
  yuyue_sign?: unknown
}

export const progressState = ({ worker_order }: Progress) =>
  ['', '已接单', '服务中', '已完成'][toNumber(worker_order.status)] ?? ''

/** How far it is from the merchant, and to the customer, on a visit. */
export function distancesOf({ worker_order: job }: Progress): string[] {
  if (!same(job.fwtype, 2)) return []
  return [filled`${job.juli}${job.juli_unit}`, filled`${job.juli2}${job.juli2_unit}`].filter(Boolean)
}

/** When each step of the service began. */
export const stepsOf = ({ worker_order: job, yuyue_sign }: Progress): Fact[] => [
  ['接单时间', timeText(job.starttime)],
  [isOn(yuyue_sign) ? '出发时间' : '到店时间', timeText(job.daodiantime)],
  ['开始时间', timeText(job.sign_time)],
  ['完成时间', timeText(job.endtime)],
]

export const factsOf = ({ orderinfo }: Progress): Fact[] => [
  ['下单时间', timeText(orderinfo.createtime)],
  ['支付时间', timeText(orderinfo.paytime)],
  ['支付方式', orderinfo.paytype],
]

/** Only who has booked says how it was, once it is done. */
export const canReviewStaff = ({ mid, orderinfo, worker_order: job }: Progress) =>
  same(mid, orderinfo.mid) && toNumber(job.worker_id) > 0 && same(job.status, 3)
