/*
 * Handles what staff do to an order: confirm its payment, hand it over, close, annotate, reprice,
 * send, print or delete it. Most of these are built with step, which looks the order up, refuses
 * it unless its status is in the given list, and answers with the message once the change has run.
 * Confirming, closing and repricing also take the order out of its pending payment, which would
 * otherwise still ask for it on the old terms.
 */
import { refuse, type Ask } from '../ask'
import { heldOrder } from '../orders/all-orders'
import { orderLink, takePaid, type LineOrder } from '../orders/line-orders'
import type { Order } from '../orders/order'
import { freight } from '../orders/tracking'
import { askToPay, dropFromPayment } from '../payment/pay-orders'
import { push } from '../socket'
import { timeText } from '../texts'
import { storeOf } from '../store-centre/store-runs'
import { checkKept, checkSendable, ordersFor, step } from './order-answers'
import { staffOf } from './staff'
import { complete } from '../orders/order'

const any = [0, 1, 2, 3, 4, 8, 12]

export const ispay = step('已改为已支付', [0], ({ type, order, member }) => {
  dropFromPayment(order)
  Object.assign(order, { status: 1, paytypeid: 1, paytype: '后台确认付款', paytime: timeText() })
  if (type !== 'shop') takePaid(type, order as LineOrder, member)
})

export const hexiao = step('核销成功', [1, 2, 8], ({ order, member }) => {
  // step checks nothing but the status, so a pending refund has to be stopped here, before the
  // order is completed.
  checkKept(order)
  complete(order, member)
})

export const closeOrder = step('订单已关闭', [0], ({ order }) => {
  order.status = 4
  dropFromPayment(order)
  order.undo?.()
})

export const setremark = step('设置成功', any, ({ order }, { data }) => {
  order.remark = data.content
})

export const changePrice = step('修改成功', [0], ({ type, order, member }, { data }) => {
  if (!/^\d+(\.\d{1,2})?$/.test(String(data.val))) refuse('请输入正确的金额')
  dropFromPayment(order)
  const { totalprice, discount_money_admin = 0 } = order
  // The discount is measured from the price before earlier changes by staff, so repeated changes
  // don't add up wrongly. With a total of 88.00, a discount of 12.00 and a new price of 80, it
  // becomes 88 + 12 - 80 = 20.00; a price above the original 100 leaves it at 0.00.
  const less = Number(totalprice) + Number(discount_money_admin) - Number(data.val)
  Object.assign(order, {
    totalprice: Number(data.val).toFixed(2),
    discount_money_admin: Math.max(0, less).toFixed(2),
    payorderid: 0,
  })
  // Other lines ask for the money as soon as their buyer looks.
  if (type === 'shop') askToPay(member, { orders: [order as Order] })
})

export const sendExpress = step('发货成功', [1], ({ type, order, member }, { data }) => {
  const { express_com = freight, express_no = '', pic, fhname, fhaddress, shname, shaddress, remark } = data
  // Status 1 is already certain from step; what this adds is the refusal of orders that wait for
  // their team or have a pending refund.
  checkSendable(order)
  const isFreight = order.freight_type === 10
  if (!isFreight && !express_no && express_com !== '同城配送') refuse('请填写快递单号')
  const consignment = isFreight && { pic, fhname, fhaddress, shname, shaddress, remark }
  // Freight needs no number from the staff: an order number ending in 12345678 yields HY12345678.
  const parcel = { express_com, express_no: isFreight ? `HY${order.ordernum.slice(-8)}` : express_no }
  Object.assign(order, parcel, { status: 2, consignment, send_time: timeText() })
  const desc = `${express_com} ${parcel.express_no}`
  push(member, 'notice', { title: '您的订单已发货', desc, tourl: orderLink(type, order) })
})

/** Their printers are somewhere else. A store prints its own orders, also where it has no other rights. */
export function wifiprint(ask: Ask) {
  const ids = (ask.data.ids as unknown[]).map(Number)
  if (!ids.length) refuse('请选择要打印的订单')
  const { staff } = ask.session
  const store = staff?.rights.includes('order') ? undefined : storeOf(ask)
  // Staff with the order right, and those without a store, go through staffOf, which refuses
  // whoever lacks the right. The others are narrowed to their one store.
  const own = store ? { bid: store.bid, mdid: store.id } : staffOf(ask, 'order')
  // The request's data is emptied so that a status or keyword in it can't hide orders from the
  // check below, which turns down the whole batch if one id is not among them.
  const theirs = ordersFor(own, 'shop', { ...ask, data: {} }).map(({ order }) => order.id)
  if (!ids.every((id) => theirs.includes(id))) refuse('订单不存在')
  return { status: 1, msg: '打印成功' }
}

export function delOrder(ask: Ask) {
  const { order, remove } = heldOrder(ask)
  if (![3, 4].includes(order.status)) refuse('订单未完成，不能删除')
  remove()
  return { status: 1, msg: '删除成功' }
}
