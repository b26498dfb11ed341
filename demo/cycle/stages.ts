import type { CycleStage } from '@/records/cycle'
import type { Fields, Own } from '../ask'
import type { LineOrder } from '../orders/line-orders'
import { timeText } from '../texts'
import { datesOf, type Plan } from './plans'

/** One delivery of an order. */
export interface Stage extends Own<CycleStage> {
  id: number
  /** As with orders: 1 to come, 2 on its way, 3 received. */
  status: number
}

let last = 0

/** What an order keeps of its plan; `stage` is the delivery that comes next. */
export function plannedFields(plan: Plan, num: number) {
  const stages = datesOf(plan).map((ps_date, place): Stage => ({
    id: ++last,
    cycle_number: place + 1,
    ps_date,
    num,
    status: 1,
  }))
  return { ...plan, num, end_date: stages.at(-1)!.ps_date as string, stages, stage: stages[0] }
}

export function send(stage: Stage, { freight_type }: Fields) {
  const number = 20000 + stage.id
  const riding = { express_com: '同城配送', express_no: `PS${number}` }
  const parcel = { express_com: '青鸟速递', express_no: `QN${number}` }
  const way = freight_type === 1 ? {} : freight_type === 2 ? riding : parcel
  Object.assign(stage, way, { status: 2, send_time: timeText() })
}

/** One delivery after the other: the next one leaves once the one before has been received. */
export function sendNext(order: LineOrder) {
  const stages = order.stages as Stage[]
  const next = stages.find(({ status }) => status === 1)
  if (![1, 2].includes(order.status) || !next || stages.some(({ status }) => status === 2)) return
  send(next, order)
  Object.assign(order, { status: 2, stage: next })
}
