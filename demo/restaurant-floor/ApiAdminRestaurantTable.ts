/*
 * Runs the tables of a restaurant for its waiters: opening, moving guests, taking payment,
 * clearing, and editing the tables themselves. A table's `status` decides what is possible: -1 is
 * switched off, 0 free, 2 in use. Each request finds its table among those the asker looks after,
 * and changes it in place. Opening a table's details also remembers it for the session, which
 * later limits the list of tables to move to.
 */
import { oneOf, refuse, type AnswerOf, type Ask, type Endpoint } from '../ask'
import type { Session } from '../members'
import { dropFromPayment } from '../payment/pay-orders'
import { clearTable, moveCarts } from '../restaurant/dish-carts'
import { leave, newTable, openOrders, seat, tables, type Table } from '../restaurant/tables'
import { timeText } from '../texts'
import { categoriesOf } from './categories'
import { restaurantAt, tableIn, tablesOf } from './floor'

const row = ({ id, cid, name, seat, status }: Table) => ({ id, cid, name, seat, status })

/** The table that somebody has had before them last: its guests may move to a free one of the same restaurant. */
const opened = new WeakMap<Session, Table>()

export function index(ask: Ask): AnswerOf<'ApiAdminRestaurantTable/index'> {
  const { cid = 0, keyword = '', tableStatus = '' } = ask.data
  // The remembered table matters only when a status is asked for, as when looking for a free
  // table; the plain list shows all.
  const origin = tableStatus === '' ? undefined : opened.get(ask.session)
  const found = tablesOf(ask).filter(
    (table) =>
      (!origin || table.bid === origin.bid) &&
      (!Number(cid) || table.cid === Number(cid)) &&
      table.name.includes(keyword) &&
      (tableStatus === '' || table.status === Number(tableStatus)),
  )
  return { status: 1, datalist: found.map(row) }
}

/** Guests move, with all that they have ordered. */
export function change(ask: Ask) {
  // All checks come before the first change, so a refused move leaves both tables as they were.
  const origin = tableIn(ask, ask.data.origin)
  const wanted = tableIn(ask, ask.data.new)
  if (origin.status !== 2) refuse(`${origin.name}没有正在用餐的客人`)
  if (wanted.status !== 0) refuse(`${wanted.name}已被占用，请选择其他餐桌`)
  if (wanted.bid !== origin.bid) refuse('只能换到本店的餐桌')
  const { renshu, since, orders, phones } = origin
  // The tables that these guests have left, without the one they now sit at. Guests who went from
  // 1 to 2 and now return to 1 have [1, 2] here, of which [2] stays.
  const left = [...origin.left, origin.id].filter((id) => id !== wanted.id)
  Object.assign(wanted, { status: 2, renshu, since, orders, phones, left })
  // Orders carry the id and name of their table themselves, so these must follow.
  for (const { order } of orders) Object.assign(order, { tableid: wanted.id, tablename: wanted.name })
  moveCarts(origin, wanted)
  // Needs a new array: `wanted` now holds the old one, and emptying that would lose the guests'
  // orders.
  origin.orders = []
  leave(origin, 3)
  return { status: 1, msg: '换桌成功' }
}

/**
 * What is still to be paid, as text with two decimals: open orders of 36.00 and 12.50 give
 * '48.50', none give '0.00'.
 */
const due = (table: Table) =>
  openOrders(table)
    .reduce((sum, { order }) => sum + Number(order.totalprice), 0)
    .toFixed(2)

/**
 * Lists all orders of the table, while the total counts only the open ones.
 */
const shown = (table: Table) => ({
  table: { ...row(table), bid: table.bid, renshu: table.renshu, opentime: table.since },
  orders: table.orders.map(({ order }) => order),
  totalprice: due(table),
})

export function waiterDetail(ask: Ask): AnswerOf<'ApiAdminRestaurantTable/waiterDetail'> {
  const table = tableIn(ask)
  // Kept by session, so waiters don't disturb each other; each newly opened table replaces the
  // last.
  opened.set(ask.session, table)
  return { status: 1, ...shown(table) }
}

export function open(ask: Ask) {
  const table = tableIn(ask)
  const renshu = Number(ask.data.renshu)
  if (table.status !== 0) refuse(`${table.name}已被占用`)
  // The negation also refuses a missing number, which is NaN.
  if (!(renshu > 0)) refuse('请选择用餐人数')
  seat(table, renshu)
  return { status: 1, msg: '开台成功' }
}

export function clear(ask: Ask) {
  const table = tableIn(ask)
  if (openOrders(table).length) refuse('还有未结账的订单')
  // Clearing is no way to switch a table on again; `edit` does that.
  if (table.status === -1) refuse(`${table.name}已禁用`)
  clearTable(table, 0)
  return { status: 1, msg: '清台成功' }
}

/** The waiter has been given the money. The amount is that which the guests were told. */
export const waiterPay: Endpoint = {
  get: (ask): AnswerOf<'ApiAdminRestaurantTable/waiterPay'> => ({ status: 1, ...shown(tableIn(ask)) }),
  post(ask) {
    const table = tableIn(ask)
    const orders = openOrders(table)
    if (!orders.length) refuse('没有待结账的订单')
    // Compares text with text, so '48.50' must come back exactly. If guests order more in the
    // meantime, the sum differs and the waiter has to look again.
    if (due(table) !== ask.data.totalprice) refuse('金额已变化，请重新核对')
    for (const { order } of orders) {
      dropFromPayment(order)
      // Whoever pays after the meal is done with it (3); an order paid beforehand only becomes
      // paid (1) and goes on.
      const status = order.pay_after ? 3 : 1
      Object.assign(order, { status, paytypeid: 4, paytype: '线下支付', paytime: timeText() })
    }
    // Who pays first has yet to eat.
    if (orders.every(({ order }) => order.pay_after)) clearTable(table, 3)
    return { status: 1, msg: '结账成功' }
  },
}

/** Whether guests sit there is nothing to be set. */
const settings = (table: Table) => ({ ...row(table), status: Math.min(0, table.status) })

export const edit: Endpoint = {
  get: (ask): AnswerOf<'ApiAdminRestaurantTable/edit'> => ({
    status: 1,
    data: Number(ask.data.id) ? settings(tableIn(ask)) : { status: 0 },
    clist: categoriesOf(ask).map(({ id, name }) => ({ id, name })),
  }),
  post(ask) {
    const { name, cid, seat } = ask.data
    const known = Number(ask.data.id) ? tableIn(ask) : undefined
    // Only who switches it on or off says so.
    const wanted = Number(ask.data.status ?? known?.status)
    // Just two outcomes, off or not. A table in use has 2, which becomes 0 here, but that 0 isn't
    // written to it below.
    const status = wanted === -1 ? (-1 as const) : (0 as const)
    const category = oneOf(categoriesOf(ask), cid, '请选择餐桌分类')
    if (!name) refuse('请输入餐桌名称')
    if (!(Number(seat) > 0)) refuse('请输入座位数')
    const own = { name, cid: category.id, seat: Number(seat) }
    if (known?.status === 2 && status < 0) refuse('用餐中的餐桌不能禁用')
    // The status is written only for a new table, or when one is switched off or was off. A table
    // with status 2 that merely gets a new name thus keeps its 2 and its guests.
    if (!known) tables.add(newTable({ ...own, bid: restaurantAt(ask), status }))
    else if (status < 0 || known.status < 0) Object.assign(known, own, { status })
    else Object.assign(known, own)
    return { status: 1, msg: '保存成功' }
  },
}
