/*
 * Shows staff the bookings of the restaurants they look after, gathered from all members' own
 * lists. Both endpoints read the same sorted selection, so a booking elsewhere counts as not
 * found.
 */
import type { TableBooking } from '@/records/table-booking'
import { isAsked, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { memberWith } from '../members'
import { bookings } from '../restaurant/bookings'
import { isTheirs, staffOf } from '../staff/staff'
import { timeText } from '../texts'

/** Those to come, the next one first; then those of the past, the last one first. */
function bySoonest({ time: a = '' }: TableBooking, { time: b = '' }: TableBooking) {
  // Times are compared as text. A booking without a time is '', which is later than nothing, so it
  // ends up last among the past ones.
  const [isLaterA, isLaterB] = [a, b].map((time) => time > timeText())
  if (isLaterA !== isLaterB) return isLaterA ? -1 : 1
  return isLaterA ? a.localeCompare(b) : b.localeCompare(a)
}

function bookingsFor(ask: Ask) {
  const own = staffOf(ask, 'restaurant')
  // Makes this member's bookings if nobody has asked for them yet; otherwise `all` could be empty.
  bookings.of(memberWith('13800000002'))
  return bookings.all
    .flatMap(({ rows }) => rows)
    .filter((booking) => isTheirs(own, booking))
    .sort(bySoonest)
}

export function index(ask: Ask): AnswerOf<'ApiAdminRestaurantBookingOrder/index'> {
  const found = bookingsFor(ask).filter(({ linkman, tel, status }) =>
    isAsked(ask, status, `${linkman} ${tel}`),
  )
  return { status: 1, datalist: pageOf(found, ask) }
}

export function detail(ask: Ask) {
  const found = bookingsFor(ask).find(({ id }) => id === Number(ask.data.id))
  return { status: 1, detail: found ?? refuse('预定不存在') }
}
