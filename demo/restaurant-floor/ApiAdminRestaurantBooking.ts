/*
 * Lets staff book a table on behalf of a guest and see which tables suit a time and a number of
 * guests. The tables come from those that the asking staff look after.
 */
import { memberOf, pageOf, type Ask, type Endpoint } from '../ask'
import { memberWith } from '../members'
import { book, tableFor, timesToCome } from '../restaurant/bookings'
import { tableRecord } from '../restaurant/tables'
import { restaurantAt, tableIn, tablesOf } from './floor'

/** Staff book for somebody who has called, and who finds it in their own app. */
export const add: Endpoint = {
  get(ask) {
    const { tableId } = ask.data
    const table = Number(tableId) ? tableRecord(tableIn(ask, tableId)) : ''
    return { status: 1, timeArr: timesToCome(), table }
  },
  post(ask) {
    const bid = restaurantAt(ask)
    const { info } = ask.data
    const page = '/admin/restaurant/bookingorderdetail'
    // Two members take part: the guest, found by the phone number entered, and the one who asks.
    const { id, payorderid } = book(memberWith(info.tel), bid, info, memberOf(ask), page)
    return { status: 1, msg: payorderid ? '请支付定金' : '预定成功', id, payorderid }
  },
}

export function tableList(ask: Ask) {
  const { time = '', renshu = 1 } = ask.data
  // Drops tables that are switched off (-1) before paging, so that they take no places on a page.
  const rows = tablesOf(ask).filter(({ status }) => status >= 0)
  const datalist = pageOf(rows, ask).map((table) => tableFor(table, time, Number(renshu)))
  return { status: 1, datalist }
}
