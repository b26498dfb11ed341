import { memberOf, refuse, type Ask, type Fields } from '../ask'
import type { Member } from '../members'
import { booksOf, lineOrders, lineOrdersOf, type LineOrder, type NewLineOrder } from '../orders/line-orders'
import { complete } from '../orders/order'
import { pushToStaff } from '../socket'
import type { Staff } from '../staff/staff'
import { secondsOf, timeText } from '../texts'
import { sendRider } from './deliveries'
import { dineInSamples, takeawaySamples } from './sample-orders'
import { openOrders, seat, tables, type Table } from './tables'

/** Its dishes are lines as `orderedDish` makes them. */
export type NewMeal = NewLineOrder & { prolist: Fields[] }

export const takeawayLine = 'restaurant_takeaway'
export const dineInLine = 'restaurant_shop'

const takeaways = lineOrders({
  name: takeawayLine,
  folder: '/restaurant/takeaway',
  samples: () => takeawaySamples.map(meal),
  next(order, member) {
    if (order.status === 1) order.status = 12
    else if (order.status === 12) leaveKitchen(order, member)
  },
})

const dineIns = lineOrders({
  name: dineInLine,
  folder: '/restaurant/shop',
  samples: () => dineInSamples.map(meal),
  paid(order) {
    // The kitchen has begun already. Its guests stay until their table is cleared.
    if (order.pay_after) order.status = 12
  },
  next(order, member) {
    if (order.status === 1) order.status = 12
    // Who pays at the end has eaten by then.
    else if (order.status === 12 && order.pay_after) complete(order, member)
    else if (order.status === 12) Object.assign(order, { status: 2, send_time: timeText() })
  },
})

export const takeawayEndpoints = takeaways.endpoints
export const dineInEndpoints = dineIns.endpoints

/** Takes an order that is brought or fetched, and answers its `payorderid`. */
export function placeTakeaway(member: Member, ...orders: NewMeal[]): number {
  return takeaways.place(member, ...orders.map(meal))
}

/**
 * Takes an order at a table (`tableid`) or at a counter (`is_bar_table_order`), and answers its `payorderid`. With
 * `pay_after` the kitchen begins at once.
 */
export function placeDineIn(member: Member, order: NewMeal): number {
  const payorderid = dineIns.place(member, meal(order))
  bringToTable(member, lineOrdersOf(member, dineInLine)[0])
  return payorderid
}

/** The table at which an order has been placed, while its guests are there. */
const tableWith = (order: LineOrder) =>
  tables.rows.find(({ orders }) => orders.some((one) => one.order === order))

/** Its waiters hear of all that is ordered there. */
export function bringToTable(member: Member, order: LineOrder) {
  const table = tables.rows.find(({ id }) => id === order.tableid)
  if (!table) return
  // Who shares a cart orders together, whoever sends it.
  if (table.pindan_status)
    order.guests = [...table.phones].filter((one) => one !== member).map(({ id }) => id)
  const serves = ({ bid, rights }: Staff) => bid === table.bid && rights.includes('restaurant')
  pushToStaff(serves, 'notice', { title: '有新的点餐', desc: table.name, tourl: '' })
  if (tableWith(order)) return
  seat(table, Number(order.renshu), secondsOf(order.createtime))
  table.orders.push({ member, order })
}

/** A waiter enters what guests say at their table. */
export const isWaiter = ({ data, session }: Ask) => data.frompage === 'admin' && !!session.staff

/**
 * The order to which more dishes are added: the guest's own, or what their table pays at the end. Who pays first pays
 * for nobody else.
 */
export function openOrderAt(ask: Ask, table: Table): Table['orders'][number] | undefined {
  const [theirs] = openOrders(table)
  if (isWaiter(ask) && theirs) return theirs
  const member = memberOf(ask)
  const own = lineOrdersOf(member, dineInLine).find(
    (order) => order.status === 0 && order.tableid === table.id,
  )
  return own ? { member, order: own } : theirs?.order.pay_after ? theirs : undefined
}

/** Orders of others at whose table a member has added dishes. */
export const sharedWith = (guest: Member): Table['orders'] =>
  booksOf(dineInLine).flatMap(([member, { rows }]) =>
    rows.filter(({ guests }) => guests?.includes(guest.id)).map((order) => ({ member, order })),
  )

/** Answers the `payorderid` of the whole order, which costs with them what `bill` says. */
export function addDishes(
  ask: Ask,
  { member, order }: Table['orders'][number],
  dishes: Fields[],
  bill: Fields & { totalprice: string },
): number {
  const guest = memberOf(ask)
  if (guest !== member && !isWaiter(ask)) order.guests = [...(order.guests ?? []), guest.id]
  Object.assign(order, meal({ ...order, ...bill, prolist: [...order.prolist, ...dishes] }))
  bringToTable(member, order)
  return dineIns.reprice(member, order, bill.totalprice)
}

/** A cart belongs to one restaurant, and so does an order. */
export function orderIn(ask: Ask): { entry: Fields; own: Ask } {
  const entry: Fields = ask.data.buydata?.[0] ?? refuse('没有要购买的菜品')
  return { entry, own: { ...ask, data: { ...ask.data, prodata: entry.prodata } } }
}

let lastDish = 0

function meal<Order extends NewMeal>(order: Order) {
  const prolist = order.prolist.map((dish): Fields => ({
    id: ++lastDish,
    jltitle: '',
    jlprice: 0,
    iscomment: 0,
    ...dish,
  }))
  return {
    iscommentdp: 0,
    is_topay: 1,
    is_bar_table_order: 0,
    message: '',
    ...order,
    prolist,
    procount: prolist.reduce((sum, { num }) => sum + Number(num), 0),
  }
}

/** What is fetched waits at the counter. */
export function leaveKitchen(order: LineOrder, member: Member) {
  Object.assign(order, { status: 2, send_time: timeText() })
  if (order.freight_type !== 1) sendRider(order, member)
}
