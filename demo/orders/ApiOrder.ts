/*
 * Serves the buyer's pages of shop orders: the list, one order, collecting with a code or
 * password, and payment by instalments. Most lookups go through `ordersOf`, which first completes
 * cash-on-delivery orders that have arrived, so reading can change state. `shown` then adds the
 * fields that are derived from an order's lines and status, without storing them.
 */
import { memberOf, pageOf, type AnswerOf, type Ask } from '../ask'
import { teamOrderWith } from '../commission/team'
import { staffCode } from '../drawings/qr'
import { pickupStore } from '../merchants/stores'
import { payPeriods, periodsOf } from './instalments'
import { complete, timeLeft, type Order } from './order'
import { payee } from '../payment/pay-orders'
import { orderSteps } from './order-steps'
import { orders } from './orders'
import type { OrderRecord } from '@/records/order'
import type { Records } from '../records'
import { unitsLeft } from './refunds'
import { hasArrived } from './tracking'
import { sellerOf } from '../merchants/merchants'
import { ordersWith } from '../till/desk-orders'

/** All that the member has ordered. Whoever pays the courier has said with it that they have got the parcel. */
function ordersOf(ask: Ask): Records<Order> {
  const own = orders.of(ask)
  // This has to run before any filter on `status`, or an order that has just arrived would still
  // be listed as shipped.
  for (const order of own.rows)
    if (order.paytypeid === 4 && order.status === 2 && hasArrived(order)) complete(order, memberOf(ask))
  return own
}

/**
 * `orderid` wins over `id`. As `??` skips only null and undefined, an empty `orderid` doesn't fall
 * back to `id`.
 */
const orderOf = (ask: Ask, id: unknown = ask.data.orderid ?? ask.data.id) =>
  ordersOf(ask).find(id, '订单不存在')

/** An order with what the client needs to know of its present state. */
function shown(order: Order): OrderRecord {
  const procount = order.prolist.reduce((sum, { num }) => sum + num, 0)
  // Units that can still be refunded. With 3 units bought and 2 left, `refundnum` becomes 1 and
  // `order_can_refund` 1; with none left they are 3 and 0.
  const left = order.prolist.reduce((sum, line) => sum + unitsLeft(line), 0)
  // A code needs both a fitting `freight_type` and a status of 1, 2 or 8, so a completed order has
  // none. `Number` also accepts a `freight_type` kept as text.
  const hasCode = [1, 5].includes(Number(order.freight_type)) && [1, 2, 8].includes(order.status)
  return {
    ...order,
    procount,
    can_collect: hasArrived(order) ? 1 : 0,
    iscommentdp: order.iscommentdp ?? 0,
    order_can_refund: left ? 1 : 0,
    refundnum: procount - left,
    binfo: sellerOf(order.bid),
    hexiao_qr: hasCode ? staffCode('shop', order.ordernum) : '',
    hexiao_code_member: hasCode ? 1 : 0,
    isworkorder: [1, 2, 3].includes(order.status) ? 1 : 0,
  }
}

export function orderlist(ask: Ask): AnswerOf<'ApiOrder/orderlist'> {
  const { st = 'all', keyword = '' } = ask.data
  // Tab "1" also holds orders of status 8. The keyword is sought in the order number and product
  // names joined into one text, so an empty one matches everything. Sorting compares `createtime`
  // as text, which relies on its parts running from year to second at fixed width.
  const found = ordersOf(ask)
    .rows.filter(({ status }) => st === 'all' || status === Number(st) || (st === '1' && status === 8))
    .filter(({ ordernum, prolist }) => `${ordernum}${prolist.map(({ name }) => name)}`.includes(keyword))
    .toSorted((a, b) => b.createtime.localeCompare(a.createtime))
  return { status: 1, canrefund: 1, datalist: pageOf(found, ask).map(shown) }
}

export function detail(ask: Ask): AnswerOf<'ApiOrder/detail'> {
  // An order from the member's team is tried first, because `orderOf` searches only their own and
  // refuses an id it can't find.
  const bought = teamOrderWith(memberOf(ask), ask.data.id)
  const order = bought ?? orderOf(ask)
  return {
    status: 1,
    detail: shown(order),
    prolist: order.prolist,
    lefttime: timeLeft(order),
    iscommentdp: order.iscommentdp ?? 0,
    invoice: order.invoice ? 1 : 0,
    shopset: { canrefund: 1, comment: 1 },
    storeinfo: pickupStore(order),
    pay_transfer_info: payee,
  }
}

export const { closeOrder, delOrder, orderCollect } = orderSteps({ of: ordersWith })

/** The code of one line for some of its units. */
export function getproducthxqr(ask: Ask) {
  const { hxogid, hxnum } = ask.data
  return {
    status: 1,
    hexiao_qr: staffCode('shopproduct', `L${hxogid}`, hxnum),
  }
}

/** The store's password is the same in every demo shop. */
export function hexiao(ask: Ask) {
  // A wrong password is answered before the order is looked up for completion, so it leaves the
  // order's status alone.
  if (ask.data.hexiao_code_member !== '1234') return { status: 0, msg: '核销密码不正确，演示密码是1234' }
  complete(orderOf(ask), memberOf(ask))
  return { status: 1, msg: '核销成功' }
}

export function getFenqidata(ask: Ask): AnswerOf<'ApiOrder/getFenqidata'> {
  return { status: 1, data: periodsOf(orderOf(ask)) }
}

export function saveFenqidata(ask: Ask) {
  // Only type 1 pays a single period; any other value, or none, pays all that are open.
  const isAll = Number(ask.data.select_fenqi_type) !== 1
  return { status: 1, payorderid: payPeriods(memberOf(ask), orderOf(ask), isAll) }
}
