import { isAsked, pageOf, refuse, type Ask } from '../ask'
import { memberWith } from '../members'
import { bookings } from '../restaurant/bookings'
import { isTheirs, staffOf } from '../staff/staff'

function bookingsFor(ask: Ask) {
  const own = staffOf(ask, 'restaurant')
  bookings.of(memberWith('13800000002'))
  return bookings.all
    .flatMap(({ rows }) => rows)
    .filter((booking) => isTheirs(own, booking))
    .sort((a, b) => b.id - a.id)
}

export function index(ask: Ask) {
  const found = bookingsFor(ask).filter(({ linkman, tel, status }) =>
    isAsked(ask, status, `${linkman} ${tel}`),
  )
  return { status: 1, datalist: pageOf(found, ask) }
}

export function detail(ask: Ask) {
  const found = bookingsFor(ask).find(({ id }) => id === Number(ask.data.id))
  return { status: 1, detail: found ?? refuse('预定不存在') }
}
