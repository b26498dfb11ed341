/*
 * Takes a buyer's refund request from application to decision. `refund` finds the order, has
 * `chosenLines` work out the lines and the money, records the request with `askRefund` and then
 * tells the staff. The other endpoints list the stored requests, show one, cancel it or add the
 * parcel sent back. Showing a request can also move it forward, so `refundDetail` isn't a pure
 * read.
 */
import { isAsked, memberOf, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import type { Order } from './order'
import { askRefund, chosenLines, drop, goOn, refundable, refunds, shown } from './refunds'
import { orders } from './orders'
import { couriers } from './tracking'
import { tellStaff } from '../staff/news'

/** What the staff have to decide. */
const waiting = '/admin/order/shopRefundOrder?st=1'

function orderOf(ask: Ask, wanted: unknown): Order {
  return orders.of(ask).find(wanted, '订单不存在')
}

const refundOf = (ask: Ask, id: unknown) => refunds.of(ask).find(id, '退款记录不存在')

export function refundinit(ask: Ask): AnswerOf<'ApiOrder/refundinit'> {
  return { status: 1, ...refundable(orderOf(ask, ask.data.id), Number(ask.data.ogid)) }
}

export function refund(ask: Ask) {
  const { orderid, refundNum = [], money, reason, content_pic, type } = ask.data
  const order = orderOf(ask, orderid)
  const prolist = chosenLines(order, refundNum, money)
  askRefund(memberOf(ask), order, prolist, money, {
    refund_type_label: type === 'return' ? '退货退款' : '仅退款',
    refund_reason: reason,
    refund_pics: content_pic,
  })
  // The notice is titled by the first chosen line, so `prolist` must hold at least one.
  tellStaff(order, '有新的退款申请', prolist[0].name, waiting)
  return { status: 1, msg: '申请已提交，请等待商家审核' }
}

export function refundList(ask: Ask): AnswerOf<'ApiOrder/refundList'> {
  const { orderid } = ask.data
  // Without an `orderid` the refunds of all the member's orders pass this test. `Number` lets an
  // id sent as text, such as "12", match 12.
  const found = refunds
    .of(ask)
    .rows.filter(
      ({ refund_status, order, prolist }) =>
        (!orderid || order.id === Number(orderid)) &&
        isAsked(ask, refund_status, prolist.map(({ name }) => name).join()),
    )
  return { status: 1, datalist: pageOf(found, ask).map(shown) }
}

export function refundDetail(ask: Ask): AnswerOf<'ApiOrder/refundDetail'> {
  const refund = refundOf(ask, ask.data.id)
  // The first look only marks the request as seen; from the second on, `goOn` runs before the
  // answer is built, so the buyer gets to see each request once as it was made.
  if (refund.seen) goOn(refund)
  refund.seen = true
  return { status: 1, detail: shown(refund), prolist: refund.prolist, expressdata: couriers }
}

export function refundOrderClose(ask: Ask) {
  const refund = refundOf(ask, ask.data.id)
  // Status 1 is the only one that can still be cancelled.
  if (refund.refund_status !== 1) refuse('退款已处理，不能取消')
  drop(refund, 0)
  return { status: 1, msg: '已取消退款' }
}

export function refundExpress(ask: Ask) {
  const { orderid, express_com, express_no } = ask.data
  if (!express_no) refuse('请填写快递单号')
  // `Object.assign` changes the stored request itself. Resetting `seen` gives the buyer one more
  // look at it before `goOn` runs again.
  const refund = Object.assign(refundOf(ask, orderid), { express_com, express_no, isexpress: 1, seen: false })
  tellStaff(refund.order, '买家已寄回商品', `${express_com} ${express_no}`, waiting)
  return { status: 1, msg: '提交成功' }
}
