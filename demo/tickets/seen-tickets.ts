import { refuse, type Ask } from '../ask'
import { members } from '../members'
import { isTheirs, staffOf } from '../staff/staff'
import { categoryWith, tickets, welcomeTickets, type Ticket } from './tickets'

/** A ticket with who has submitted it, and what the staff do next. */
export function shown({ steps, ...ticket }: Ticket) {
  const { nickname, headimg } = members.find(({ id }) => id === ticket.mid) ?? {}
  const clname = steps.length ? '继续处理' : '开始处理'
  return { ...ticket, nickname, headimg, cname: categoryWith(ticket.cid)?.name, clname }
}

const isUnpaid = ({ status, payorderid, paystatus }: Ticket) => !status && !!payorderid && !paystatus

export const isUnder =
  (st: unknown = 'all') =>
  (ticket: Ticket) =>
    st === 'all' ||
    (String(st) === '10' ? isUnpaid(ticket) : ticket.status === Number(st) && !isUnpaid(ticket))

/** Those that somebody of the staff works on. */
export function ticketsOf(ask: Ask): Ticket[] {
  const staff = staffOf(ask, 'workorder')
  welcomeTickets()
  return tickets.rows.filter((ticket) => !ticket.uid && isTheirs(staff, ticket))
}

/** Those that they have submitted themselves. */
export function submittedBy(ask: Ask): Ticket[] {
  const { id } = staffOf(ask, 'workorder')
  welcomeTickets()
  return tickets.rows.filter(({ uid }) => uid === id)
}

/** The ticket that a request names, for its member and for the staff whom it concerns. */
export function ticketFor(ask: Ask): Ticket {
  const { session, data } = ask
  const theirs = session.staff ? [...ticketsOf(ask), ...submittedBy(ask)] : []
  const own = tickets.rows.filter(({ mid, uid }) => session.member?.id === mid && !uid)
  return [...theirs, ...own].find(({ id }) => id === Number(data.id)) ?? refuse('工单不存在')
}
