import type { LineOrderDetail, PickupStore } from './line-order'
import type { Loose } from '@/records/loose'

/** One delivery of a product that comes again and again. */
export interface CycleStage {
  /** Missing while it is only planned. */
  id?: Loose
  /** 1 for the first. */
  cycle_number: Loose
  /** The day on which it comes. */
  ps_date: string
  /** How many pieces come. */
  num?: Loose
  /** 1 to come, 2 on its way or ready, 3 received, 4 cancelled. */
  status?: Loose
  freight_type?: Loose
  express_com?: string
  express_no?: string
  express_type?: string
  send_time?: string
  collect_time?: string
  /** What the store scans when it is fetched. */
  hexiao_qr?: string
}

export interface CycleOrder extends LineOrderDetail {
  /** How many deliveries there are. */
  qsnum?: Loose
  start_date?: string
  end_date?: string
  /** How often it comes, in words. */
  every_day?: string
  /** The delivery that is on its way, or else the newest one. */
  stage?: CycleStage | ''
}

/** One delivery, on a page of its own. */
export interface StageAnswer<Order = CycleOrder> {
  detail: CycleStage
  order: Order
  storeinfo?: PickupStore | ''
}
