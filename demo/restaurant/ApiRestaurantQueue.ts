/*
 * Lets a member join the queue of a restaurant, see how it stands, leave it and look back at their
 * tickets. Tickets of all members lie in one store, so each answer about one's own first compares
 * restaurant and member.
 */
import { memberOf, pageOf, refuse, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { draw, queueOf, restaurantOf, shown, tickets } from './queue'

function ownTickets(ask: Ask) {
  const [bid, member] = [restaurantOf(ask), memberOf(ask)]
  return tickets.rows.filter((ticket) => ticket.bid === bid && ticket.member === member)
}

export function index(ask: Ask): AnswerOf<'ApiRestaurantQueue/index'> {
  const own = ownTickets(ask)
  // The order of the two states must match the two names on the left. Either is undefined when the
  // member has no such ticket.
  const [myqueue, myjustqueue] = ['waiting', 'called'].map((wanted) => {
    const ticket = own.find(({ state }) => state === wanted)
    return ticket && shown(ticket)
  })
  return { ...queueOf(ask), myqueue, myjustqueue }
}

export const quhao: Endpoint = {
  get(ask) {
    const { nickname, tel } = memberOf(ask)
    return { ...queueOf(ask), linkman: nickname, tel, is_to_record: 1 }
  },
  post: (ask) => draw(ask, memberOf(ask)),
}

export function cancel(ask: Ask) {
  const ticket = tickets.find(ask.data.id, '号码不存在')
  // The id alone isn't enough: the ticket must be the member's own and still waiting, so one that
  // was called can't be cancelled any more.
  if (ticket.member !== memberOf(ask) || ticket.state !== 'waiting') refuse('该号码不能取消')
  ticket.state = 'cancelled'
  return { status: 1, msg: '已取消排队' }
}

export function record(ask: Ask): AnswerOf<'ApiRestaurantQueue/record'> {
  return { status: 1, datalist: pageOf(ownTickets(ask).map(shown), ask) }
}
