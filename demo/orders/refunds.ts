import type { Fields } from '../ask'
import { earn } from '../funds'
import type { Member } from '../members'
import { ofMember } from '../records'
import type { Order, OrderLine } from './order'

export interface Refund extends Fields {
  id: number
  member: Member
  order: Order
  refund_status: number
}

export const refunds = ofMember<Refund>()

/** Units of a line that can still be given back. */
export const left = ({ num, refund_num = 0 }: OrderLine) => num - refund_num
const priceOf = ({ sell_price, num }: OrderLine) => Number(sell_price) * num

/** What has been paid for a line, with its share of all that made the order cheaper or, until sent, dearer. */
export function paidFor(line: OrderLine, { prolist, status, totalprice, freight_price = 0 }: Order): number {
  const goods = prolist.reduce((sum, other) => sum + priceOf(other), 0)
  const paid = Number(totalprice) - (status === 1 ? 0 : Number(freight_price))
  return goods ? Number(((priceOf(line) * Math.max(0, paid)) / goods).toFixed(2)) : 0
}

/** Units of an order's lines that are in refunds, or no longer. */
export function holdUnits(order: Order, lines: OrderLine[], sign: 1 | -1) {
  for (const { id, refund_num } of lines) {
    const line = order.prolist.find((one) => one.id === id)!
    line.refund_num = (line.refund_num ?? 0) + sign * refund_num
  }
}

/** How the refunds of an order stand, as the order itself tells it. */
export function tellOrder(member: Member, order: Order) {
  const sumOf = (...states: number[]) =>
    refunds
      .of(member)
      .rows.filter((refund) => refund.order === order && states.includes(refund.refund_status))
      .reduce((sum, { refund_money }) => sum + Number(refund_money), 0)
      .toFixed(2)
  const [refunding, refunded] = [sumOf(1, 4), sumOf(2)]
  Object.assign(order, {
    refundingMoneyTotal: refunding,
    refundedMoneyTotal: refunded,
    refund_status: Number(refunding) ? 1 : Number(refunded) ? 2 : 0,
    refund_money: Number(refunding) ? refunding : refunded,
  })
}

/** The demo's merchant goes one step on whenever a refund is looked at again. */
export function goOn(refund: Refund) {
  const { member, order, refund_status, isexpress } = refund
  const isReturn = refund.refund_type_label === '退货退款'
  if (refund_status === 1 && isReturn) {
    refund.refund_status = 4
    refund.return_address = {
      name: '小满仓库',
      tel: '0571-00000188',
      address: '杭州市余杭区仓前街道 9 号',
      latitude: 30.287,
      longitude: 119.984,
    }
  } else if (refund_status === 1 && order.status === 2) {
    Object.assign(refund, { refund_status: 3, refund_checkremark: '商品已发出，请申请退货退款' })
    holdUnits(order, refund.prolist, -1)
  } else if (refund_status === 1 || (refund_status === 4 && isexpress)) {
    refund.refund_status = 2
    earn(member, 'money', refund.refund_money, '退款')
    if (order.prolist.every((line) => left(line) === 0)) order.status = 4
  }
  tellOrder(member, order)
}
