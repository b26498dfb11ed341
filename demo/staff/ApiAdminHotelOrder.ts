import type { DepositRefund } from '@/records/refund'
import { pageOf, refuse, type AnswerOf, type Ask, type Fields } from '../ask'
import { heldOrder, type HeldOrder } from '../orders/all-orders'
import { payBack } from '../payment/pay-back'
import { now, timeText } from '../texts'
import { buyerOf, ordersFor, ordersOf, step } from './order-answers'
import { staffOf } from './staff'
import { depositOf } from '../hotels/stays'

/** The hotel stands over the room. */
const { list, detail } = ordersOf('hotel', {
  more: ({ order }: { order: Fields }) => ({ title: order.hotel?.name, titel: order.title }),
  beside: { text: {}, moneyunit: '元' },
})
export { list as getorder, detail as orderdetail }

export const confirmorder = step(
  '订单已确认',
  [1],
  ({ order }) => void Object.assign(order, { status: 2, confirm_time: now() }),
  'hotel',
)

export const qrdaodian = step(
  '已确认到店',
  [2],
  ({ order }) => void Object.assign(order, { status: 3, daodian_time: timeText() }),
  'hotel',
)

export const confirmleave = step(
  '已确认离店',
  [3],
  ({ order }, { data }) => {
    const { real_leavedate } = data
    if (!/^\d{4}-\d\d-\d\d$/.test(real_leavedate)) refuse('请选择离店日期')
    if (real_leavedate < (order as Fields).in_date) refuse('离店日期不能早于入住日期')
    Object.assign(order, { status: 4, real_leavedate, collect_time: timeText() })
  },
  'hotel',
)

/** The deposit of a stay, once its guest has asked for it. Its number is that of the stay. */
function refundRow({ order, member }: HeldOrder): DepositRefund {
  const { id, ordernum, hotel, title, pic, yajin_money }: Fields = order
  return {
    id,
    ordernum,
    title: hotel.name,
    titel: title,
    pic,
    yajin_money,
    ...buyerOf(member),
    ...depositOf(order),
  }
}

export function refundyajinOrder(ask: Ask): AnswerOf<'ApiAdminHotelOrder/refundyajinOrder'> {
  const { st = 'all', orderid } = ask.data
  const asked = ordersFor(staffOf(ask, 'order'), 'hotel', { ...ask, data: { ...ask.data, st: 'all' } })
  const rows = asked
    .map(refundRow)
    .filter(({ refund_status }) => refund_status && (st === 'all' || refund_status === Number(st)))
    .filter(({ id }) => !orderid || id === Number(orderid))
  return { status: 1, datalist: pageOf(rows, ask) }
}

export const refundyajinDetail = (ask: Ask) => ({ status: 1, detail: refundRow(heldOrder(ask, 'hotel')) })

function askedBack(ask: Ask): HeldOrder & { order: Fields } {
  const held = heldOrder(ask, 'hotel')
  if ((held.order as Fields).yajin_refund_status !== 1) refuse('该申请已处理')
  return held
}

export function refundYajinpass(ask: Ask) {
  const { order, member } = askedBack(ask)
  Object.assign(order, { yajin_refund_status: 2, yajin_refund_time: timeText() })
  payBack(member, order, Number(order.yajin_money), '押金退回')
  return { status: 1, msg: '押金已退回' }
}

export function refundYajinnopass(ask: Ask) {
  Object.assign(askedBack(ask).order, { yajin_refund_status: -1, yajin_remark: ask.data.remark })
  return { status: 1, msg: '已驳回' }
}
