/*
 * Builds sample orders in three states of their delivery plan. Each entry is matched by its place
 * with an order from the shared samples, then gets a plan, stages and times that fit how many
 * deliveries have been received.
 */
import { sampleOrders } from '../activities/sample-orders'
import type { NewLineOrder } from '../orders/line-orders'
import { dayText } from '../texts'
import { rhythms } from './plans'
import { plannedFields, send } from './stages'

/** The first has come twice and is on its way again, the second is complete, the third begins soon. */
const samples = [
  { state: { status: 2, freight_type: 2, freight_text: '同城配送' }, qsnum: 8, received: 2 },
  { state: { status: 3 }, qsnum: 2, received: 2 },
  { state: { status: 1 }, qsnum: 4, received: 0 },
]

export function samplePlans(): NewLineOrder[] {
  const states = samples.map(({ state, qsnum }) => ({ ...state, num: qsnum }))
  return sampleOrders('cycle', states).map(planned)
}

function planned(order: NewLineOrder, place: number): NewLineOrder {
  const { qsnum, received } = samples[place]
  const { ps_cycle, pspls } = rhythms[order.proid]
  const past = received * (ps_cycle === 2 ? 7 : 30)
  // With 2 weekly deliveries received, past is 14, so the series began 14 days ago and the third
  // falls today. With none received it begins in 3 days.
  const start_date = dayText(past ? -past : 3)
  const fields = plannedFields({ ps_cycle, pspl: 1, qsnum, start_date, every_day: pspls[0].name }, 1)
  const { stages } = fields
  // Goes one stage beyond the received ones, so that after the next loop exactly that one stays on
  // its way. When all have been received, slice simply ends with the list.
  for (const stage of stages.slice(0, received + 1)) if (order.status > 1) send(stage, order)
  for (const stage of stages.slice(0, received)) stage.status = 3
  const createtime = `${dayText(-past - 3)} 10:12:08`
  return {
    ...order,
    createtime,
    paytime: createtime,
    ...fields,
    stage: stages[Math.min(received, qsnum - 1)],
  }
}
