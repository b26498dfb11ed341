/*
 * Lets members sign up for events and keeps the sign-ups as line orders. `getproductdetail` shows
 * the kinds of ticket, `buy` previews a choice, and `createOrder` takes the points and places an
 * order for the money; `chosen` checks the choice for both. `orderCollect` ends the order. Event
 * times are worked out from day offsets on each read, and the number of sign-ups is kept on the
 * shared event.
 */
import { memberOf, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { staffCode } from '../drawings/qr'
import { pay } from '../funds'
import { isRegular } from '../members'
import { heldOrder } from '../orders/all-orders'
import { lineOrders, lineOrdersOf, namedOrder } from '../orders/line-orders'
import { complete } from '../orders/order'
import { fromCents, inDays, timeText } from '../texts'
import { events } from './events'
import { textPage } from '../pages/blocks'
import { contactOf } from '../addresses/receivers'
import { oneDimension } from '../goods/specs'

const line = 'huodongbaoming'
/**
 * The first 16 characters keep the date with hours and minutes.
 */
const days = (count: number) => timeText(inDays(count)).slice(0, 16)

/**
 * Regular members start with two sample orders for the second event, one with status 1 and one
 * with status 3, so the order of `events.rows` matters here.
 */
const { place, endpoints } = lineOrders({
  name: line,
  folder: '/pagesB/huodongbaoming',
  samples: (member) =>
    isRegular(member) ? [1, 3].map((status) => ({ ...signup(events.rows[1], '成人', 2), status })) : [],
})
export const { orderlist, closeOrder, delOrder } = endpoints

/** Nothing is sent: who has signed up says that they were there. */
export function orderCollect(ask: Ask) {
  const order = namedOrder(ask, line)
  // Just status 1 can be completed, so a second confirmation is refused.
  if (order.status !== 1) refuse('该订单不能确认完成')
  complete(order, memberOf(ask))
  return { status: 1, msg: '已完成' }
}

/** The staff look at the orders of all members here, too. */
function asBuyer(ask: Ask): Ask {
  // An order of one's own, or a caller who is not staff, leaves the request as it is. Otherwise
  // staff get a copy whose session names the member who holds the order; the real session keeps
  // its member.
  const { member, staff } = ask.session
  const isOwn = member && lineOrdersOf(member, line).some(({ id }) => id === Number(ask.data.id))
  return isOwn || !staff ? ask : { ...ask, session: { ...ask.session, member: heldOrder(ask, line).member } }
}

export function orderdetail(ask: Ask) {
  const answer = endpoints.orderdetail(asBuyer(ask))
  const { detail } = answer
  // The code is shown only while the order has status 1, the same status that `orderCollect`
  // accepts.
  const hexiao_qr = detail.status === 1 ? staffCode('huodong_baoming', detail.ordernum) : ''
  return { ...answer, detail: { ...detail, hexiao_qr, freight_type: 3 } }
}

type Event = (typeof events.rows)[number]

/**
 * An event ends 0.3 days, a little over seven hours, after it starts. Sign-up shows as opened 20
 * days before an event that has started taking them, and as three days from now for one that has
 * not. With `day` 6 the countdown is 5天; it never falls below one day and is empty once the event
 * has ended. `isapply` counts the member's orders, leaving out status 4.
 */
function shown(event: Event, ask: Ask) {
  const mine = ask.session.member ? lineOrdersOf(ask.session.member, line) : []
  return {
    ...event,
    huodong_start_time: days(event.day),
    huodong_end_time: days(event.day + 0.3),
    start_time: days(event.isstart ? event.day - 20 : 3),
    countdown: event.isend ? '' : `${Math.max(event.day - 1, 1)}天`,
    isapply: mine.filter(({ proid, status }) => proid === event.id && status !== 4).length,
  }
}

export function prolist(ask: Ask): AnswerOf<'ApiHuodongBaoming/prolist'> {
  const { keyword = '' } = ask.data
  // An empty keyword is part of every name, so it finds all events.
  const found = events.rows.filter(({ name }) => name.includes(keyword))
  return { status: 1, datalist: pageOf(found, ask).map((event) => shown(event, ask)) }
}

export function product(ask: Ask) {
  const event = events.find(ask.data.id, '活动不存在')
  const pagecontent = textPage('费用含午餐和保险，请穿便于行走的鞋子。')
  return { status: 1, product: { ...shown(event, ask), pics: [event.pic] }, pagecontent }
}

/**
 * Children pay half in money and in points: 168 becomes 84.
 */
const specsOf = ({ sell_price, score_price }: Event) => [
  { id: 1, name: '成人', sell_price, score_price, stock: 50 },
  { id: 2, name: '儿童', sell_price: sell_price / 2, score_price: score_price / 2, stock: 20 },
]

export function getproductdetail(ask: Ask) {
  const event = events.find(ask.data.id, '活动不存在')
  const product = { ...shown(event, ask), perlimit: 4, status: 1 }
  return { status: 1, product, ...oneDimension('票种', specsOf(event)) }
}

function chosen({ data }: Ask) {
  // `prodata` is event, kind and number in one text: "1,2,3" means three children's tickets for
  // event 1. A missing number or 0 counts as 1.
  const [proid, ggid, num] = String(data.prodata).split(',').map(Number)
  const event = events.find(proid, '活动不存在')
  const guige = specsOf(event).find(({ id }) => id === ggid) ?? refuse('请选择服务')
  // Checked here so that neither the preview nor the order gets past it.
  if (event.isend || !event.isstart) refuse('现在不能报名')
  return { event, guige, num: num || 1 }
}

/**
 * Only a preview: no points are taken and no order is placed.
 */
export function buy(ask: Ask) {
  const { tel } = memberOf(ask)
  const { event, guige, num } = chosen(ask)
  const formdata = [{ key: 'radio', val1: '是否需要接站', val2: ['需要', '不需要'], val3: 1 }]
  return { status: 1, product: shown(event, ask), guige, num, ...contactOf({ tel }), formdata }
}

export function createOrder(ask: Ask) {
  const member = memberOf(ask)
  const { event, guige, num } = chosen(ask)
  const order = signup(event, guige.name, num)
  // Points are taken before the count goes up and the order is placed, so an error here leaves
  // both untouched. The money is paid later through `payorderid`.
  pay(member, 'score', order.totalscore, `报名${event.name.slice(0, 12)}`)
  event.apply_num += num
  const { linkman, tel } = ask.data
  return { status: 1, payorderid: place(member, { ...order, linkman, tel }) }
}

/** So many tickets of a kind. */
function signup(event: Event, kind: string, num: number) {
  // The `!` holds because callers pass a kind that specsOf itself names; renaming a kind means
  // changing the sample orders too.
  const { sell_price, score_price } = specsOf(event).find(({ name }) => name === kind)!
  return {
    bid: event.bid,
    proid: event.id,
    proname: event.name,
    propic: event.pic,
    ggname: kind,
    num,
    sell_price,
    totalprice: fromCents(sell_price * num * 100),
    totalscore: score_price * num,
    protype: 1,
    huodong_start_time: days(event.day),
    waits: true,
  }
}

export function proorderlist(ask: Ask): AnswerOf<'ApiHuodongBaoming/proorderlist'> {
  const { nickname, headimg } = memberOf(ask)
  // Only the asking member's own orders for this event, which is why one name and picture fit
  // every row.
  const mine = lineOrdersOf(ask, line).filter(({ proid }) => proid === Number(ask.data.proid))
  const rows = mine.map(({ id, num, createtime }) => ({ id, num, createtime, nickname, headimg }))
  return { status: 1, datalist: pageOf(rows, ask) }
}
