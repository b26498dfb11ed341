import { oneOf, refuse, type Fields } from '../ask'
import { returnShare } from '../checkout/spending'
import type { Member } from '../members'
import type { RefundRecord } from '@/records/refund'
import { sellerOf } from '../merchants/merchants'
import { payBack } from '../payment/pay-back'
import { ofMember } from '../records'
import { timeText } from '../texts'
import { dropRest, paidIn } from './deposits'
import type { Order, OrderLine } from './order'
import { hasArrived } from './tracking'

export interface Refund extends Fields, Pick<RefundRecord, 'refund_money' | 'refund_type_label'> {
  id: number
  member: Member
  order: Order
  prolist: OrderLine[]
  bid: number
  refund_status: number
}

export const refunds = ofMember<Refund>()

/** Units of a line that can still be given back. */
export const unitsLeft = ({ num, refund_num = 0, refund_asked = 0 }: OrderLine) =>
  num - refund_num - refund_asked
const priceOf = ({ sell_price, num }: OrderLine) => Number(sell_price) * num

/** What has been paid for a line, with its share of all that made the order cheaper or, until sent, dearer. */
function paidFor(line: OrderLine, order: Order): number {
  const { prolist, status, freight_price = 0, weighedOff = 0 } = order
  const goods = prolist.reduce((sum, other) => sum + priceOf(other), 0)
  const paid = paidIn(order) - weighedOff - (status === 1 ? 0 : Number(freight_price))
  return goods ? Number(((priceOf(line) * Math.max(0, paid)) / goods).toFixed(2)) : 0
}

/** What of an order, or of one of its lines, can still be paid back. */
export function refundable(order: Order, ogid = 0) {
  const lines = order.prolist.filter((line) => (!ogid || line.id === ogid) && unitsLeft(line) > 0)
  if (!lines.length) refuse('没有可以退款的商品')
  const prolist = lines.map((line) => ({
    ...line,
    // What is asked for already can't be asked for again.
    refund_num: line.num - unitsLeft(line),
    canRefundNum: unitsLeft(line),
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
    canRefundNum: lines.reduce((sum, line) => sum + unitsLeft(line), 0),
  }
  return { detail, prolist }
}

/** The lines of a refund with their quantities, once these and the amount are found to fit. */
export function chosenLines(
  order: Order,
  refundNum: { ogid: number; num: number }[],
  money: unknown,
): OrderLine[] {
  const prolist = refundNum
    .filter(({ num }) => num > 0)
    .map(({ ogid, num }) => {
      const line = oneOf(order.prolist, ogid, '商品不存在')
      return num > unitsLeft(line) ? refuse('超过可申请的数量') : { ...line, refund_num: num }
    })
  if (!prolist.length) refuse('请选择要退款的商品')
  const most = prolist.reduce((sum, line) => sum + (paidFor(line, order) * line.refund_num) / line.num, 0)
  if (!(Number(money) >= 0 && Number(money) <= most + 0.01)) refuse(`最多可退${most.toFixed(2)}元`)
  return prolist
}

/** How the refunds of an order stand, as the order itself tells it. */
function tellOrder(member: Member, order: Order) {
  const own = refunds.of(member).rows.filter((refund) => refund.order === order)
  const sumOf = (of: (refund: Refund) => number, ...states: number[]) =>
    own.reduce((sum, refund) => sum + (states.includes(refund.refund_status) ? of(refund) : 0), 0)

  for (const line of order.prolist) {
    const units = ({ prolist }: Refund) => prolist.find(({ id }) => id === line.id)?.refund_num ?? 0
    Object.assign(line, { refund_num: sumOf(units, 2), refund_asked: sumOf(units, 1, 4) })
  }
  const money = ({ refund_money }: Refund) => Number(refund_money)
  const [refunding, refunded] = [sumOf(money, 1, 4), sumOf(money, 2)]
  Object.assign(order, {
    refundingMoneyTotal: refunding.toFixed(2),
    refundedMoneyTotal: refunded.toFixed(2),
    refund_status: refunding ? 1 : refunded ? 2 : 0,
    refund_money: (refunding || refunded).toFixed(2),
  })
}

/** As buyers and staff see it. */
export const shown = ({ member: _member, order, ...refund }: Refund): RefundRecord => ({
  ...refund,
  orderid: order.id,
  can_collect: order.status === 2 && hasArrived(order) ? 1 : 0,
  binfo: sellerOf(order.bid),
})

/** A request of the buyer, which waits for the merchant. */
export function askRefund(
  member: Member,
  order: Order,
  prolist: OrderLine[],
  money: unknown,
  more: Fields,
): Refund {
  order.refundCount = (order.refundCount ?? 0) + 1
  const refund = refunds.of(member).add({
    member,
    order,
    bid: order.bid,
    prolist,
    refund_status: 1,
    refund_money: Number(money).toFixed(2),
    refund_type_label: '仅退款',
    refund_ordernum: `TK${order.ordernum}${order.refundCount}`,
    createtime: timeText(),
    ...more,
  })
  tellOrder(member, order)
  return refund
}

/** The money goes back, once the goods that are to be returned have come. */
export function accept(refund: Refund) {
  const { member, order, refund_status, refund_type_label } = refund
  if (refund_status === 1 && refund_type_label === '退货退款') {
    refund.refund_status = 4
    refund.return_address = {
      name: '小满仓库',
      tel: '0571-00000188',
      address: '杭州市余杭区仓前街道 9 号',
      latitude: 30.287,
      longitude: 119.984,
    }
  } else {
    refund.refund_status = 2
    payBack(member, order, Number(refund.refund_money), '退款')
    returnShare(member, order, Number(refund.refund_money) / paidIn(order) || 0)
  }
  tellOrder(member, order)
  if (order.prolist.some(({ num, refund_num }) => num !== refund_num)) return
  order.status = 4
  dropRest(order)
}

/** It comes to nothing: its buyer has taken it back (0), or the merchant says no (3). */
export function drop(refund: Refund, refund_status: 0 | 3, refund_checkremark = '') {
  const { member, order } = refund
  Object.assign(refund, { refund_status, refund_checkremark })
  tellOrder(member, order)
}

/** The demo's merchant goes one step on whenever a refund is looked at again. */
export function goOn(refund: Refund) {
  const { order, refund_status, refund_type_label, isexpress } = refund
  // The staff have taken it in hand.
  if (order.handled) return
  const isLate = refund_status === 1 && refund_type_label === '仅退款' && order.status === 2
  if (isLate) drop(refund, 3, '商品已发出，请申请退货退款')
  else if (refund_status === 1 || (refund_status === 4 && isexpress)) accept(refund)
}
