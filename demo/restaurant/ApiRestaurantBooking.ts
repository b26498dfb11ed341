/*
 * Serves the booking pages: the form with its times, the tables of a restaurant, and what the
 * member has booked. Requests are only turned into arguments here; whether a table can be had and
 * what it costs is decided by `tableFor` and `book`.
 */
import { memberOf, pageOf, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { book, bookings, tableFor, timesToCome } from './bookings'
import { tableOf, tableRecord, tables } from './tables'

export const add: Endpoint = {
  get(ask) {
    memberOf(ask)
    const table = tableOf(ask)
    return {
      status: 1,
      timeArr: timesToCome(),
      table: table ? tableRecord(table) : '',
      restaurant_book_date: 0,
      is_book_order: 1,
    }
  },
  post(ask) {
    // `payorderid` comes back only for a table with a deposit, and so decides the message.
    const { id, payorderid } = book(memberOf(ask), Number(ask.data.bid), ask.data.info)
    return { status: 1, msg: payorderid ? '请支付定金' : '预定成功', id, payorderid }
  },
}

export function tableList(ask: Ask) {
  const { bid, time = '', renshu = 1 } = ask.data
  // A table with a negative status is left out; one that is taken or too small stays in the list
  // and says why.
  const rows = tables.rows.filter((table) => table.bid === Number(bid) && table.status >= 0)
  const datalist = pageOf(rows, ask).map((table) => tableFor(table, time, Number(renshu)))
  return { status: 1, datalist }
}

export function orderlist(ask: Ask): AnswerOf<'ApiRestaurantBooking/orderlist'> {
  const { bid } = ask.data
  const rows = bookings.of(ask).rows.filter((booking) => bid === undefined || booking.bid === Number(bid))
  return { status: 1, datalist: pageOf(rows, ask) }
}

export function detail(ask: Ask) {
  return { status: 1, detail: bookings.of(ask).find(ask.data.id, '预定不存在') }
}
