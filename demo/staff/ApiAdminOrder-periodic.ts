import { pageOf, refuse, type Ask, type Endpoint, type Fields } from '../ask'
import { send, type Stage } from '../cycle/stages'
import { pickupStore } from '../merchants/stores'
import { allOrders, heldOrder } from '../orders/all-orders'
import { couriers, shown } from './order-answers'

const stagesOf = ({ stages }: Fields): Stage[] => stages ?? []

/** The delivery that is asked for, with its order. */
function deliveryIn(ask: Ask) {
  const isAsked = ({ id }: Stage) => id === Number(ask.data.id)
  const found = allOrders('cycle').find(({ order }) => stagesOf(order).some(isAsked))
  const held = heldOrder({ ...ask, data: { id: found?.order.id } }, 'cycle')
  return { held, stage: stagesOf(held.order).find(isAsked)! }
}

export function cycleplanlist(ask: Ask) {
  const { order } = heldOrder(ask, 'cycle')
  const { freight_type } = order
  const rows = stagesOf(order).map((stage) => ({ ...stage, freight_type }))
  return { status: 1, datalist: pageOf(rows, ask, 20) }
}

export const cycleplandetail: Endpoint = {
  get(ask) {
    const { held, stage } = deliveryIn(ask)
    const storeinfo = pickupStore(held.order)
    return { status: 1, detail: stage, order: shown(held), storeinfo, expressdata: couriers }
  },
  post(ask) {
    const { held, stage } = deliveryIn(ask)
    const { order } = held
    if (stage.status !== 1) refuse('本期已经配送')
    if (![1, 2].includes(order.status)) refuse('订单状态已变化，请刷新后再试')
    send(stage, order)
    const { express_com, express_no } = ask.data
    if (express_no) Object.assign(stage, { express_com, express_no })
    Object.assign(order, { status: 2, stage })
    return { status: 1, msg: order.freight_type === 1 ? '已通知顾客提货' : '发货成功' }
  },
}
