import { activityShop } from '../activities/activity-shop'
import { choose, guigeOf } from '../activities/bought'
import { sampleOrders } from '../activities/sample-orders'
import { pageOf, refuse, type Ask, type Fields } from '../ask'
import { qrPicture } from '../drawings/qr'
import { stores } from '../merchants/stores'
import { lineOrdersOf, type LineOrder, type NewLineOrder } from '../orders/line-orders'
import { reviewing } from '../orders/reviewing'
import { tracking } from '../orders/tracking'
import { timeText, yuan } from '../texts'
import { datesOf, dayFromNow, readPlan, rhythms, stagesOf } from './plans'

/** The first has come twice and is on its way again, the second is complete, the third begins soon. */
const samples = [
  { state: { status: 2, freight_type: 2, freight_text: '同城配送' }, qsnum: 8, received: 2 },
  { state: { status: 3 }, qsnum: 2, received: 2 },
  { state: { status: 1 }, qsnum: 4, received: 0 },
]

function sampled(order: NewLineOrder, place: number): NewLineOrder {
  const { qsnum, received } = samples[place]
  const { ps_cycle, pspls } = rhythms[order.proid]
  const days = received * (ps_cycle === 2 ? 7 : 30)
  const plan = { ps_cycle, pspl: 1, qsnum, start_date: dayFromNow(received ? -days : 3) }
  const stages = stagesOf(plan, 1)
  for (const stage of stages.slice(0, received)) Object.assign(stage, parcelOf(order, stage), { status: 3 })
  const under = stages[Math.min(received, qsnum - 1)]
  if (order.status === 2) Object.assign(under, parcelOf(order, under), { status: 2 })
  const createtime = `${dayFromNow(-days - 3)} 10:12:08`
  const times = { createtime, paytime: createtime }
  return { ...order, ...times, ...plannedFields(plan, stages, pspls[0].name), num: 1, stage: under }
}

const plannedFields = (plan: { qsnum: number; start_date: string }, stages: Fields[], every_day: string) => ({
  ...plan,
  end_date: stages.at(-1)!.ps_date,
  every_day,
  stages,
  stage: stages[0],
})

const shop = activityShop('cycle', {
  read({ data }) {
    const [proid, ggid, each] = String(data.prodata).split(',')
    const plan = readPlan(proid, data.qsdata)
    const bought = choose('cycle', proid, ggid, Number(each) * plan.qsnum)
    const num = bought.num / plan.qsnum
    const stages = stagesOf(plan, num)
    const { every_day, ...planned } = plannedFields(plan, stages, plan.every_day)
    return {
      ...bought,
      planned: true,
      answer: {
        ...plan,
        end_date: planned.end_date,
        totalnum: num,
        guige: guigeOf(bought),
        product_price: yuan(bought.price * bought.num),
        buytype: 1,
      },
      order: { ...planned, every_day, num },
    }
  },
  pages: ['orderList', 'orderDetail'],
  samples: () =>
    sampleOrders(
      'cycle',
      samples.map(({ state, qsnum }) => ({ ...state, num: qsnum })),
    ).map(sampled),
  next: sendNext,
})

export const { buy, createOrder, orderlist, orderdetail, closeOrder, delOrder } = shop
export const { refund, comment, commentlist } = shop

/** One delivery after the other: the next one leaves once the one before has been received. */
function sendNext(order: LineOrder) {
  const { stages }: Fields = order
  const next = stages.find(({ status }: Fields) => status === 1)
  if (![1, 2].includes(order.status) || !next || stages.some(({ status }: Fields) => status === 2)) return
  Object.assign(next, parcelOf(order, next), { status: 2 })
  Object.assign(order, { status: 2, stage: next })
}

function parcelOf({ freight_type }: Fields, { id }: Fields): Fields {
  const send_time = timeText()
  if (freight_type === 1) return { send_time }
  return freight_type === 2
    ? { send_time, express_com: '同城配送', express_no: `PS${20000 + id}` }
    : { send_time, express_com: '青鸟速递', express_no: `QN${20000 + id}` }
}

function stageIn(ask: Ask, fits: (stage: Fields) => boolean): { order: LineOrder; stage: Fields } {
  const found = lineOrdersOf(ask, 'cycle').flatMap((order) =>
    (order.stages as Fields[]).filter(fits).map((stage) => ({ order, stage })),
  )
  return found[0] ?? refuse('配送计划不存在')
}

const shown = (order: LineOrder, stage: Fields): Fields => ({
  ...stage,
  status: order.status === 4 && stage.status === 1 ? 4 : stage.status,
  freight_type: order.freight_type,
  hexiao_qr:
    order.freight_type === 1 && stage.status === 2
      ? qrPicture(`/admin/hexiao/hexiao?type=cycle&co=${order.ordernum}`)
      : '',
})

/** The deliveries of an order, or those that a plan would bring. */
export function planList(ask: Ask) {
  const { orderid, ps_cycle, pspl, qsnum, start_date } = ask.data
  if (orderid) {
    const order = lineOrdersOf(ask, 'cycle').find(({ id }) => id === Number(orderid)) ?? refuse('订单不存在')
    return {
      status: 1,
      datalist: pageOf(order.stages as Fields[], ask, 20).map((stage) => shown(order, stage)),
    }
  }
  const plan = { ps_cycle: Number(ps_cycle), pspl: Number(pspl), qsnum: Number(qsnum), start_date }
  const dates = datesOf(plan).map((ps_date, place) => ({ cycle_number: place + 1, ps_date }))
  return { status: 1, datalist: pageOf(dates, ask, 20) }
}

export function planDetail(ask: Ask) {
  const { order, stage } = stageIn(ask, ({ id }) => id === Number(ask.data.id))
  return {
    status: 1,
    detail: shown(order, stage),
    order,
    storeinfo: stores.find(({ id }) => id === order.mdid) ?? '',
  }
}

export function planCollect(ask: Ask) {
  const { order, stage } = stageIn(ask, ({ id }) => id === Number(ask.data.id))
  if (stage.status !== 2) refuse(stage.status === 3 ? '本期已经收货' : '本期还没有发货')
  Object.assign(stage, { status: 3, collect_time: timeText() })
  if ((order.stages as Fields[]).every(({ status }) => status === 3))
    Object.assign(order, { status: 3, collect_time: timeText() })
  return { status: 1, msg: '收货成功' }
}

export function logistics(ask: Ask) {
  const { express_com, express_no } = ask.data
  const { order, stage } = stageIn(ask, (stage) => stage.express_no === express_no)
  return tracking(express_com, { ...order, ...stage })
}

/** What the member says of the rider of a delivery. */
export const commentps = reviewing(
  (ask) => stageIn(ask, ({ id }) => id === Number(ask.data.id)).stage,
  'iscommentps',
)
