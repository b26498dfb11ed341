/*
 * Previews the deliveries of a plan and follows those of an order up to their receipt. Stages are
 * kept inside their order, so `stageIn` finds both from a stage id, and the detail, receipt,
 * tracking and rider review all start from it. Receiving a stage can also complete the whole
 * order.
 */
import type { CycleStage } from '@/records/cycle'
import { memberOf, pageOf, refuse, type AnswerOf, type Ask, type Own } from '../ask'
import { staffCode } from '../drawings/qr'
import { pickupStore } from '../merchants/stores'
import { lineOrdersOf, namedOrder, type LineOrder } from '../orders/line-orders'
import { reviewing } from '../orders/reviewing'
import { tracking } from '../orders/tracking'
import { datesOf } from './plans'
import type { Stage } from './stages'
import { complete } from '../orders/order'

/** The delivery that is asked for, and its order. */
function stageIn(ask: Ask): { order: LineOrder; stage: Stage } {
  // Just the asking member's orders are searched, each stage paired with its order.
  const all = lineOrdersOf(ask, 'cycle').flatMap((order) =>
    (order.stages as Stage[]).map((stage) => ({ order, stage })),
  )
  return all.find(({ stage }) => stage.id === Number(ask.data.id)) ?? refuse('配送计划不存在')
}

/**
 * The stage is copied, so the status 4 that a waiting stage takes on from its order is never
 * stored. The code appears only for freight type 1 while the stage has status 2.
 */
const shown = (order: LineOrder, stage: Stage): Own<CycleStage> => ({
  ...stage,
  status: order.status === 4 && stage.status === 1 ? 4 : stage.status,
  freight_type: order.freight_type,
  hexiao_qr: order.freight_type === 1 && stage.status === 2 ? staffCode('cycle', order.ordernum) : '',
})

/** The deliveries of an order, or those that a plan would bring. */
export function planList(ask: Ask) {
  const { orderid, ps_cycle, pspl, qsnum, start_date } = ask.data
  if (orderid) {
    const order = namedOrder(ask, 'cycle')
    return {
      status: 1,
      datalist: pageOf(order.stages as Stage[], ask, 20).map((stage) => shown(order, stage)),
    }
  }
  if (!start_date) refuse('请选择配送计划')
  // Request values may be text, so the numbers are converted before the dates are worked out.
  const plan = { ps_cycle: Number(ps_cycle), pspl: Number(pspl), qsnum: Number(qsnum), start_date }
  const dates = datesOf(plan).map((ps_date, place) => ({ cycle_number: place + 1, ps_date }))
  return { status: 1, datalist: pageOf(dates, ask, 20) }
}

export function planDetail(ask: Ask): AnswerOf<'ApiCycle/planDetail'> {
  const { order, stage } = stageIn(ask)
  return {
    status: 1,
    detail: shown(order, stage),
    order,
    storeinfo: pickupStore(order),
  }
}

export function planCollect(ask: Ask) {
  const { order, stage } = stageIn(ask)
  if (stage.status !== 2) refuse(stage.status === 3 ? '本期已经收货' : '本期还没有发货')
  // This comes before the look through all stages below, which counts this delivery too.
  complete(stage, memberOf(ask))
  const stages = order.stages as Stage[]
  // The staff see what comes next; otherwise the demo sends it by itself.
  if (order.handled) order.stage = stages.find(({ status }) => status === 1) ?? stage
  // The order is completed with its last open stage: at 3, 3 and 2, receiving the third one does
  // it.
  if (stages.every(({ status }) => status === 3)) complete(order, memberOf(ask))
  return { status: 1, msg: '收货成功' }
}

export function logistics(ask: Ask) {
  const { order, stage } = stageIn(ask)
  // The stage is spread last, so where both have a field, such as `status`, that of the delivery
  // wins.
  return tracking(ask.data.express_com, { ...order, ...stage })
}

/** What the member says of the rider of a delivery. */
export const commentps = reviewing((ask) => stageIn(ask).stage, 'iscommentps')
