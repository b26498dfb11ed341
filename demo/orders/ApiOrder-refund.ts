import { memberOf, pageOf, refuse, type Ask } from '../ask'
import { timeText } from '../texts'
import type { Order, OrderLine } from './order'
import { goOn, holdUnits, left, paidFor, refunds, tellOrder, type Refund } from './refunds'
import { orders } from './orders'
import { sellerOf } from '../merchants/merchants'

const couriers = ['青鸟速递', '飞鱼快运', '山河物流']

function orderOf(ask: Ask, wanted: unknown): Order {
  return orders.of(ask).find(wanted, '订单不存在')
}

const refundOf = (ask: Ask, id: unknown) => refunds.of(ask).find(id, '退款记录不存在')

export function refundinit(ask: Ask) {
  const order = orderOf(ask, ask.data.id)
  const ogid = Number(ask.data.ogid)
  const lines = order.prolist.filter((line) => (!ogid || line.id === ogid) && left(line) > 0)
  if (!lines.length) refuse('没有可以退款的商品')
  const prolist = lines.map((line) => ({
    ...line,
    canRefundNum: left(line),
    real_totalprice: paidFor(line, order).toFixed(2),
  }))
  const most = prolist.reduce(
    (sum, line) => sum + (Number(line.real_totalprice) * line.canRefundNum) / line.num,
    0,
  )
  const count = (of: (line: OrderLine) => number) => order.prolist.reduce((sum, line) => sum + of(line), 0)
  const detail = {
    id: order.id,
    returnTotalprice: Number(most.toFixed(2)),
    totalNum: count(({ num }) => num),
    canRefundNum: lines.reduce((sum, line) => sum + left(line), 0),
  }
  return { status: 1, detail, prolist }
}

export function refund(ask: Ask) {
  const { orderid, refundNum = [], money, reason, content_pic, type } = ask.data
  const order = orderOf(ask, orderid)
  const prolist = (refundNum as { ogid: number; num: number }[])
    .filter(({ num }) => num > 0)
    .map(({ ogid, num }) => {
      const line = order.prolist.find(({ id }) => id === Number(ogid)) ?? refuse('商品不存在')
      return num > left(line) ? refuse('超过可申请的数量') : { ...line, refund_num: num }
    })
  if (!prolist.length) refuse('请选择要退款的商品')
  const most = prolist.reduce((sum, line) => sum + (paidFor(line, order) * line.refund_num) / line.num, 0)
  if (!(money >= 0 && money <= most + 0.01)) refuse(`最多可退${most.toFixed(2)}元`)
  holdUnits(order, prolist, 1)
  order.refundCount = (order.refundCount ?? 0) + 1
  const member = memberOf(ask)
  refunds.of(member).add({
    member,
    order,
    bid: order.bid,
    refund_status: 1,
    refund_money: Number(money).toFixed(2),
    refund_type_label: type === 'return' ? '退货退款' : '仅退款',
    refund_ordernum: `TK${order.ordernum}${order.refundCount}`,
    refund_reason: reason,
    refund_pics: content_pic,
    createtime: timeText(),
    prolist,
  })
  tellOrder(member, order)
  return { status: 1, msg: '申请已提交，请等待商家审核' }
}

function shown({ member: _member, order, ...refund }: Refund) {
  return {
    ...refund,
    orderid: order.id,
    can_collect: order.status === 2 ? order.can_collect : 0,
    binfo: sellerOf(order.bid),
    procount: refund.prolist.length,
  }
}

export function refundList(ask: Ask) {
  const { st, orderid, keyword = '' } = ask.data
  const found = refunds
    .of(ask)
    .rows.filter(
      (refund) =>
        (st === 'all' || refund.refund_status === Number(st)) &&
        (!orderid || refund.order.id === Number(orderid)) &&
        refund.prolist.some(({ name }: OrderLine) => name.includes(keyword)),
    )
  return { status: 1, datalist: pageOf(found, ask).map(shown) }
}

export function refundDetail(ask: Ask) {
  const refund = refundOf(ask, ask.data.id)
  if (refund.seen) goOn(refund)
  refund.seen = true
  return { status: 1, detail: shown(refund), prolist: refund.prolist, expressdata: couriers }
}

export function refundOrderClose(ask: Ask) {
  const refund = refundOf(ask, ask.data.id)
  if (refund.refund_status !== 1) refuse('退款已处理，不能取消')
  refund.refund_status = 0
  holdUnits(refund.order, refund.prolist, -1)
  tellOrder(refund.member, refund.order)
  return { status: 1, msg: '已取消退款' }
}

export function refundExpress(ask: Ask) {
  const { orderid, express_no } = ask.data
  if (!express_no) refuse('请填写快递单号')
  Object.assign(refundOf(ask, orderid), { isexpress: 1, seen: false })
  return { status: 1, msg: '提交成功' }
}
