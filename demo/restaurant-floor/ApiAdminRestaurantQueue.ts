/*
 * Runs the queue of a restaurant from the staff's side: drawing numbers, calling them, seating or
 * skipping guests, and setting up the queues. Most requests first settle on a restaurant with
 * `queueAt`. A ticket must be waiting to be called, and called before it can be seated or skipped;
 * `ticketIn` enforces this order. Which restaurants are closed or attended is kept in sets shared
 * with the guests' side.
 */
import { refuse, type AnswerOf, type Ask, type Endpoint } from '../ask'
import {
  attended,
  call,
  categories,
  categoriesAt,
  closed,
  draw,
  queueOf,
  shown,
  skip,
  tickets,
  waitingIn,
} from '../restaurant/queue'
import { isTheirs, staffOf } from '../staff/staff'
import { restaurantAt } from './floor'

/** The counter's page names the restaurant; the operator's staff draw numbers at any. */
const queueAt = (ask: Ask) => staffOf(ask, 'restaurant').bid || Number(ask.data.bid) || restaurantAt(ask)

export const quhao: Endpoint = {
  // The contact fields come last, so the form starts with them blank whatever `queueOf` returns.
  get: (ask) => ({ ...queueOf(ask, queueAt(ask)), linkman: '', tel: '' }),
  post: (ask) => draw(ask, undefined, queueAt(ask)),
}

type Ticket = (typeof tickets.rows)[number]
const withGuests = (ticket: Ticket) => {
  const { renshu, linkman, tel, member } = ticket
  // What was entered with the ticket comes before the member's own data. An empty entry falls back
  // too, and a ticket without a member leaves the field undefined.
  return { ...shown(ticket), renshu, linkman: linkman || member?.nickname, tel: tel || member?.tel }
}

/** From now on the demo leaves it to the staff to call the numbers. */
export function index(ask: Ask): AnswerOf<'ApiAdminRestaurantQueue/index'> {
  const bid = queueAt(ask)
  // Merely opening this page marks the restaurant as attended. It is a set, so loading the page
  // again changes nothing.
  attended.add(bid)
  const { clist, token } = queueOf(ask, bid)
  return {
    status: 1,
    bid,
    token,
    clist: clist.map((queue) => {
      // Only the first one waiting is offered as next; an empty queue gives ''.
      const [next] = waitingIn(bid, queue.id)
      // Several numbers may be called at once, so all of them are listed. Tickets of all
      // restaurants share these rows, hence the check of `bid`.
      const called = tickets.rows.filter(
        (ticket) => ticket.bid === bid && ticket.cid === queue.id && ticket.state === 'called',
      )
      return { ...queue, next: next ? withGuests(next) : '', called: called.map(withGuests) }
    }),
  }
}

/**
 * Finds a ticket that is in the state which the step needs. One of another restaurant gets the
 * same answer as a missing one. `words` follows the number in the refusal, so A5 gives "A5还没有叫号".
 */
function ticketIn(ask: Ask, state: Ticket['state'], words: string) {
  const ticket = tickets.find(ask.data.id, '号码不存在')
  if (!isTheirs(staffOf(ask, 'restaurant'), ticket)) refuse('号码不存在')
  if (ticket.state !== state) refuse(`${ticket.queue_no}${words}`)
  return ticket
}

export function jiaohao(ask: Ask) {
  const ticket = ticketIn(ask, 'waiting', '不在排队中')
  call(ticket)
  return { status: 1, msg: `已叫号 ${ticket.queue_no}` }
}

/** Nobody has come to the table. */
export function guohao(ask: Ask) {
  skip(ticketIn(ask, 'called', '还没有叫号'))
  return { status: 1, msg: '已过号' }
}

export function ruzuo(ask: Ask) {
  // Takes the same way out of the queue as a skipped number, but ends as 'seated'.
  skip(ticketIn(ask, 'called', '还没有叫号'), 'seated')
  return { status: 1, msg: '已入座' }
}

export function categoryList(ask: Ask) {
  const bid = queueAt(ask)
  // The set holds the closed restaurants, so one that was never switched counts as open.
  return { status: 1, datalist: categoriesAt(bid), set: { status: closed.has(bid) ? 0 : 1 } }
}

export function setst(ask: Ask) {
  const bid = queueAt(ask)
  const isOpen = Number(ask.data.st) === 1
  if (isOpen) closed.delete(bid)
  else closed.add(bid)
  return { status: 1, msg: isOpen ? '已开启' : '已关闭' }
}

export const categoryEdit: Endpoint = {
  get(ask) {
    const { id } = ask.data
    return { status: 1, data: Number(id) ? categories.find(id, '队列不存在') : { status: 1, sort: 0 } }
  },
  post(ask) {
    const bid = queueAt(ask)
    const { id, name, code, status } = ask.data
    const [seat_min, seat_max, sort] = ['seat_min', 'seat_max', 'sort'].map((field) =>
      Number(ask.data[field]),
    )
    if (!name || !code) refuse('请输入队列名称和前缀')
    // Equal bounds are fine, so 4 to 4 passes and 5 to 4 doesn't. Fields that are missing or no
    // numbers become NaN, fail the comparison and are refused.
    if (!(seat_min > 0 && seat_max >= seat_min)) refuse('请输入正确的座位数')
    const entered = { name, code, seat_min, seat_max, sort, status: Number(status) }
    // The last argument completes new queues only; editing a known one leaves its restaurant,
    // minutes and guests alone.
    categories.save(id, entered, { bid, minutes: 10, guests: 0 })
    return { status: 1, msg: '保存成功' }
  },
}
