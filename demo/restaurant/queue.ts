import { refuse, type Ask } from '../ask'
import type { Member } from '../members'
import { sellerOf } from '../merchants/merchants'
import { ofAll } from '../records'
import { hear, socketToken, tellRoom } from '../socket'
import { now } from '../texts'

interface Ticket {
  id: number
  bid: number
  cid: number
  queue_no: string
  create_time: number
  call_time?: number
  state: 'waiting' | 'called' | 'seated' | 'missed' | 'cancelled'
  renshu: number
  linkman?: string
  tel?: string
  /** Nobody for a guest who came without the app. */
  member?: Member
}

/** Parties of a similar size wait in one queue. */
interface Category {
  id: number
  /** The restaurant that has it; each has those without one. */
  bid?: number
  name: string
  /** What its numbers begin with. */
  code: string
  seat_min: number
  seat_max: number
  sort: number
  /** 0: guests don't see it. */
  status: number
  /** How long a party waits for the one before. */
  minutes: number
  /** Parties that are there first. */
  guests: number
}

export const categories = ofAll<Category>([
  { name: '小桌', code: 'A', seat_min: 1, seat_max: 2, minutes: 5, guests: 1, sort: 1, status: 1 },
  { name: '中桌', code: 'B', seat_min: 3, seat_max: 4, minutes: 8, guests: 3, sort: 2, status: 1 },
  { name: '大桌', code: 'C', seat_min: 5, seat_max: 8, minutes: 12, guests: 2, sort: 3, status: 1 },
  { name: '包间', code: 'D', seat_min: 9, seat_max: 20, minutes: 30, guests: 0, sort: 4, status: 1 },
])
export const categoriesAt = (bid: number) =>
  categories.rows.filter((own) => own.bid === undefined || own.bid === bid).sort((a, b) => a.sort - b.sort)
export const tickets = ofAll<Ticket>()

const roomOf = (bid: number) => `queue-${bid}`
export const restaurantOf = ({ data }: Ask) => Number(data.bid) || 0

hear('restaurant_queue', (_member, { bid }, { join }) => join(roomOf(Number(bid))))

/** Others are in the queue before the first member looks at it. */
const opened = new Set<number>()
function open(bid: number) {
  if (opened.has(bid)) return
  opened.add(bid)
  for (const { id, guests, seat_max } of categories.rows)
    for (let count = 0; count < guests; count++) add(bid, id, { renshu: seat_max })
}

export function waitingIn(bid: number, cid: number): Ticket[] {
  return tickets.rows.filter((row) => row.bid === bid && row.cid === cid && row.state === 'waiting').reverse()
}

function add(
  bid: number,
  cid: number,
  guests: Pick<Ticket, 'renshu' | 'linkman' | 'tel' | 'member'>,
): Ticket {
  const { code } = categories.find(cid, '队列不存在')
  const count = tickets.rows.filter((row) => row.bid === bid && row.cid === cid).length
  const queue_no = `${code}${String(count + 1).padStart(3, '0')}`
  return tickets.add({ ...guests, bid, cid, queue_no, create_time: now(), state: 'waiting' })
}

export function queueOf(ask: Ask, bid = restaurantOf(ask)) {
  open(bid)
  const { name, logo, desc } = sellerOf(bid)
  return {
    status: 1,
    business: { name, logo, desc, pic: '/upload/bowls.svg' },
    notice: '过号请重新取号，叫号后请在 5 分钟内到店用餐。',
    clist: categoriesAt(bid)
      .filter(({ status }) => status)
      .map(({ id, name, seat_min, seat_max, minutes }) => {
        const waitnum = waitingIn(bid, id).length
        return { id, name, seat_min, seat_max, waitnum, need_minute: waitnum * minutes }
      }),
    token: socketToken(ask.session.id),
  }
}

/** A number as its owner sees it. */
export function shown(ticket: Ticket) {
  const { id, bid, cid, queue_no, create_time, call_time, state } = ticket
  const { name, minutes } = categories.find(cid)
  const beforenum = state === 'waiting' ? waitingIn(bid, cid).indexOf(ticket) : 0
  const words = {
    waiting: '排队中',
    called: '已叫号',
    seated: '已入座',
    missed: '已过号',
    cancelled: '已取消',
  }
  const times = { create_time, call_time, beforenum, need_minute: (beforenum + 1) * minutes }
  return { id, queue_no, cname: name, ...times, statusLabel: words[state] }
}

export function draw(ask: Ask, member?: Member, bid = restaurantOf(ask)) {
  const { renshu, cid, linkman, tel } = ask.data
  open(bid)
  if (closed.has(bid)) refuse('餐厅暂未开放排队')
  if (!(renshu > 0)) refuse('请选择用餐人数')
  const isWaiting = tickets.rows.some((row) => row.member === member && row.state === 'waiting')
  if (member && isWaiting) refuse('您已在排队，请勿重复取号')
  const ticket = add(bid, Number(cid), { renshu, linkman, tel, member })
  if (member) serve(ticket)
  return { status: 1, msg: `取号成功，您的号码是 ${ticket.queue_no}` }
}

/** Restaurants that take no guests into their queue, and those whose staff call the numbers themselves. */
export const closed = new Set<number>()
export const attended = new Set<number>()

const timeForATable = 4000
const timeToCome = 90_000

/** The demo's staff call one party after the other, and give the table away when nobody comes. */
function serve(ticket: Ticket) {
  setTimeout(() => {
    if (ticket.state !== 'waiting' || attended.has(ticket.bid)) return
    call(waitingIn(ticket.bid, ticket.cid)[0])
    if (ticket.state === 'waiting') serve(ticket)
    else setTimeout(() => ticket.state === 'called' && skip(ticket), timeToCome).unref()
  }, timeForATable).unref()
}

export function call(ticket: Ticket) {
  Object.assign(ticket, { state: 'called', call_time: now() })
  tellAll(ticket.bid, 'callno')
}

/** Nobody has come, or somebody sits down. */
export function skip(ticket: Ticket, state: 'missed' | 'seated' = 'missed') {
  ticket.state = state
  tellAll(ticket.bid, 'callno')
}

function tellAll(bid: number, what: 'add' | 'callno' | 'cancel') {
  tellRoom(roomOf(bid), `restaurant_queue_${what}`, { bid })
}

// What one app has done is passed on to all.
hear('restaurant_queue_add', (_member, { bid }) => tellAll(Number(bid), 'add'))
hear('restaurant_queue_cancel', (_member, { bid }) => tellAll(Number(bid), 'cancel'))
