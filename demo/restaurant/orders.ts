import { refuse, type Ask, type Fields } from '../ask'
import type { Member } from '../members'
import { lineOrders, lineOrdersOf, type LineOrder, type NewLineOrder } from '../orders/line-orders'
import { timeText } from '../texts'
import { sendRider } from './deliveries'
import { dineInSamples, takeawaySamples } from './sample-orders'
import { ordersAt, tables } from './tables'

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
  paid({ tableid }) {
    const table = tables.find(({ id }) => id === tableid)
    if (table) ordersAt(table).length = 0
  },
  next(order) {
    // Who pays at the end has eaten by then.
    if (order.status === 1) order.status = order.pay_after ? 3 : 12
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
export function placeDineIn(member: Member, ...orders: NewMeal[]): number {
  return dineIns.place(member, ...orders.map(meal))
}

/** What a table has ordered and not paid yet: more dishes can be added to it. */
export function openOrderAt(member: Member, tableid: unknown): LineOrder | undefined {
  return lineOrdersOf(member, dineInLine).find(
    (order) => order.status === 0 && order.tableid === Number(tableid),
  )
}

/** Answers the `payorderid` of the whole order, which costs `totalprice` with them. */
export function addDishes(member: Member, order: LineOrder, dishes: Fields[], totalprice: string): number {
  Object.assign(order, meal({ ...order, prolist: [...order.prolist, ...dishes] }))
  return dineIns.reprice(member, order, totalprice)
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
function leaveKitchen(order: LineOrder, member: Member) {
  Object.assign(order, { status: 2, send_time: timeText() })
  if (order.freight_type !== 1) sendRider(order, member)
}
