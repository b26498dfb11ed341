import { refuse, type Ask } from '../ask'
import { earn } from '../funds'
import { heldOrder } from '../orders/all-orders'
import { dropFromPayment } from '../payment/pay-orders'
import { push } from '../socket'
import { timeText } from '../texts'

/** A step that the staff take with an order of any line; `from` are the states in which it can be taken. */
const step =
  (msg: string, from: number[], change: (held: ReturnType<typeof heldOrder>, ask: Ask) => void) =>
  (ask: Ask) => {
    const held = heldOrder(ask)
    if (!from.includes(held.order.status)) refuse('订单状态已变化，请刷新后再试')
    change(held, ask)
    return { status: 1, msg }
  }

const any = [0, 1, 2, 3, 4, 8, 12]

export const ispay = step('已改为已支付', [0], ({ order }) => {
  dropFromPayment(order)
  Object.assign(order, { status: 1, paytypeid: 1, paytype: '后台确认付款', paytime: timeText() })
})

export const hexiao = step('核销成功', [1, 2, 8], ({ order }) => {
  Object.assign(order, { status: 3, collect_time: timeText() })
})

export const closeOrder = step('订单已关闭', [0], ({ order }) => {
  order.status = 4
  dropFromPayment(order)
  order.undo?.()
})

export const setremark = step('设置成功', any, ({ order }, { data }) => {
  order.remark = data.content
})

export const changePrice = step('修改成功', [0], ({ order }, { data }) => {
  if (!/^\d+(\.\d{1,2})?$/.test(String(data.val))) refuse('请输入正确的金额')
  dropFromPayment(order)
  Object.assign(order, { totalprice: Number(data.val).toFixed(2), payorderid: 0 })
})

export const sendExpress = step('发货成功', [1], ({ order, member }, { data }) => {
  const { express_com = '', express_no = '', pic = '' } = data
  if (!express_no && !pic) refuse('请填写快递单号')
  Object.assign(order, { status: 2, express_com, express_no, send_time: timeText() })
  push(member, 'notice', { title: '您的订单已发货', desc: `${express_com} ${express_no}`, tourl: '' })
})

export const refundpass = step('已退款', any, ({ order, member }) => {
  if (order.refund_status !== 1) refuse('没有待审核的退款')
  order.refund_status = 2
  earn(member, 'money', Number(order.refund_money ?? order.totalprice), '退款')
  if (Number(order.refund_money) >= Number(order.totalprice)) order.status = 4
})

export const refundnopass = step('已驳回', any, ({ order }) => {
  if (order.refund_status !== 1) refuse('没有待审核的退款')
  order.refund_status = 3
})

export function delOrder(ask: Ask) {
  const { order, remove } = heldOrder(ask)
  if (![3, 4].includes(order.status)) refuse('订单未完成，不能删除')
  remove()
  return { status: 1, msg: '删除成功' }
}
