import { oneOf, type Ask } from '../ask'
import { memberWith } from '../members'
import { lineOrdersOf } from '../orders/line-orders'
import { bringToTable, dineInLine } from '../restaurant/orders'
import { tables, type Table } from '../restaurant/tables'
import { isTheirs, staffOf } from '../staff/staff'

/** Somebody dines before anybody has opened the demo's app. */
function welcomeRegular() {
  const regular = memberWith('13800000002')
  const open = lineOrdersOf(regular, dineInLine).find(({ status, pay_after }) => status === 0 && pay_after)
  if (open) bringToTable(regular, open)
}
let isOpen = false

/** The tables that the staff who ask look after. */
export function tablesOf(ask: Ask): Table[] {
  const own = staffOf(ask, 'restaurant')
  if (!isOpen) welcomeRegular()
  isOpen = true
  return tables.rows.filter((table) => isTheirs(own, table)).sort((a, b) => a.id - b.id)
}

export const tableIn = (ask: Ask, id = ask.data.id): Table => oneOf(tablesOf(ask), id, '餐桌不存在')

/** Of the restaurant at which somebody works; the operator's staff help at the first. */
export const restaurantAt = (ask: Ask) => staffOf(ask, 'restaurant').bid || 4
