/*
 * Lists a member's cash desk orders by state and keyword, and shows one of them. Both answers look
 * only among the asker's own orders and pass them through shown, which adapts the fields for the
 * page.
 */
import { isAsked, pageOf, type AnswerOf, type Ask } from '../ask'
import { staffCode } from '../drawings/qr'
import { sellerOf } from '../merchants/merchants'
import type { Order } from '../orders/order'
import { deskOrders } from './desk-orders'

/**
 * The count adds up quantities, so lines of 1 and 2 pieces give 3. Only an order with freight_type
 * 1 and status 1 gets a code; others get empty text.
 */
function shown(order: Order) {
  return {
    ...order,
    binfo: sellerOf(order.bid),
    procount: order.prolist.reduce((sum, { num }) => sum + num, 0),
    prolist: order.prolist.map(({ name: proname, pic: propic, ...line }) => ({ ...line, proname, propic })),
    hexiao_qr: order.freight_type === 1 && order.status === 1 ? staffCode('shop', order.ordernum) : '',
  }
}

export function getCashierOrder(ask: Ask): AnswerOf<'ApiOrder/getCashierOrder'> {
  const found = deskOrders.of(ask).rows.filter(({ ordernum, prolist, status }) =>
    // What was fetched is as complete as what was taken along at once.
    isAsked(ask, status === 3 ? 1 : status, `${ordernum}${prolist.map(({ name }) => name)}`),
  )
  return { status: 1, datalist: pageOf(found, ask).map(shown) }
}

export function getCashierOrderDetail(ask: Ask): AnswerOf<'ApiOrder/getCashierOrderDetail'> {
  return { status: 1, detail: shown(deskOrders.of(ask).find(ask.data.id, '订单不存在')) }
}
