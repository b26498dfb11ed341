import { refuse, type Ask } from '../ask'
import { memberWith, regular, type Member } from '../members'
import { isTheirs, staffOf } from '../staff/staff'
import type { Records } from '../records'
import { booksOf, lineNames, lineOrdersOf, type LineOrder } from './line-orders'
import type { Order } from './order'
import { orders } from './orders'
import { askRefund } from './refunds'
import { addWaiting } from './sample-orders'

/** An order as the staff see it. */
export interface HeldOrder {
  /** "shop", or the name of another line. */
  type: string
  /** Who placed it. */
  member: Member
  order: Order | LineOrder
  remove(): void
}

const held = (type: string, books: [Member, Records<Order> | Records<LineOrder>][]): HeldOrder[] =>
  books.flatMap(([member, book]) =>
    book.rows.map((order) => ({ type, member, order, remove: () => book.remove(order.id) })),
  )
const shopOrders = () =>
  held(
    'shop',
    orders.entries.filter(([member]) => !member.isExtra),
  )
const lineOrders = (type: string) => held(type, booksOf(type))

let isWelcome = false

/** Somebody has bought before, also where nobody has opened the demo's app yet. */
function welcomeRegular() {
  const member = memberWith(regular)
  if (!isWelcome) {
    isWelcome = true
    const own = orders.of(member)
    const order = own.rows.find(({ status }) => status === 1)!
    askRefund(member, order, [{ ...order.prolist[0], refund_num: 1 }], order.prolist[0].sell_price, {
      refund_reason: '买错了颜色',
    })
    addWaiting(own, member)
  }
  lineNames().forEach((line) => lineOrdersOf(member, line))
}

/** Orders of all members, the newest first; of one line, or of all. */
export function allOrders(type?: string): HeldOrder[] {
  welcomeRegular()
  const found =
    type === 'shop'
      ? shopOrders()
      : type
        ? lineOrders(type)
        : [...shopOrders(), ...lineNames().flatMap(lineOrders)]
  return found.sort((a, b) => String(b.order.createtime).localeCompare(String(a.order.createtime)))
}

/** Some lines have another name in the staff's requests. */
function typeIn({ data }: Ask): string {
  const named = String(data.type || 'shop')
  return lineNames().includes(named) ? named : named.replace('_', '')
}

/** The order that a request of the staff names by `type` and `orderid`. From now on the demo leaves it to them. */
export function heldOrder(ask: Ask, type = typeIn(ask)): HeldOrder {
  const own = staffOf(ask, 'order')
  const id = Number(ask.data.orderid ?? ask.data.id)
  const found = allOrders(type).find(({ order }) => order.id === id && isTheirs(own, order))
  if (!found) return refuse('订单不存在')
  found.order.handled = true
  return found
}
