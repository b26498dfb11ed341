/*
 * Lets members submit tickets, pay for those that cost something, follow them and answer the
 * staff's steps. A submission is stored first and then checked against the fields of its type; if
 * it costs money, askToPay gets a callback that marks the ticket paid. Later requests look among
 * the member's own tickets, except selectjindu, which goes through ticketFor and so serves the
 * staff too.
 */
import { memberOf, oneOf, pageOf, refuse, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { orders } from '../orders/orders'
import { askToPay } from '../payment/pay-orders'
import { timeText } from '../texts'
import { isUnder, shown, ticketFor } from './seen-tickets'
import { addTicket, fieldsOf, tickets, ticketTypes, type Ticket } from './tickets'

export const index: Endpoint = {
  get(ask): AnswerOf<'ApiWorkorder/index'> {
    memberOf(ask)
    const data = ticketTypes.rows.map(({ id, name, money, groups }) => ({
      id,
      name,
      money,
      payset: money ? 1 : 0,
      content: groups.flatMap(({ fields }) => fields),
    }))
    return { status: 1, data }
  },
  post(ask) {
    const member = memberOf(ask)
    const { type, id, formid, ...entries } = ask.data
    // Only for type 1 is the id that of an order, sought among the asker's orders. Its bid becomes
    // the ticket's; without an order bid is 0.
    const order = String(type) === '1' ? orders.of(ask).find(id, '订单不存在') : undefined
    // Only keys such as form0 or form12 are taken over, so a request can't set status or money
    // through the spread below.
    const values = Object.fromEntries(Object.entries(entries).filter(([key]) => /^form\d+$/.test(key)))
    const about = { formid: Number(formid), mid: member.id, bid: order?.bid ?? 0 }
    const ticket = addTicket({ ...values, ...about })
    if (order) Object.assign(ticket, { orderid: order.id, ordernum: order.ordernum })
    // A val3 of 1 marks a required field. The place counts through all groups, so form3 is the
    // first contact field of the repair type.
    const missing = fieldsOf(ticket).find(
      ({ val3 }, place) => val3 === 1 && !String(values[`form${place}`] ?? ''),
    )
    if (missing) {
      // The ticket is in the store already and would stay there if refuse came first.
      tickets.remove(ticket.id)
      refuse(`${missing.val1}必填`)
    }
    const money = Number(ticket.money ?? 0)
    if (!money) return { status: 1, msg: '提交成功' }
    const then = ({ paytype, paytime }: Partial<Ticket>) =>
      Object.assign(ticket, { paystatus: 1, paytype, paytime })
    const tourl = `/pagesB/workorder/detail?id=${ticket.id}`
    // With status 0, a payorderid and no paystatus, isUnpaid holds, so the ticket is listed under
    // 10 until then sets paystatus to 1.
    ticket.paystatus = 0
    ticket.payorderid = askToPay(member, { title: ticket.title, money, tourl, then })
    return { status: 1, msg: '提交成功', payorderid: ticket.payorderid }
  },
}

const ownOf = (ask: Ask) => {
  const { id } = memberOf(ask)
  // Staff tickets can carry this member's mid as well, so those with a uid are left out.
  return tickets.rows.filter(({ mid, uid }) => mid === id && !uid)
}

export function record(ask: Ask) {
  return { status: 1, data: pageOf(ownOf(ask).filter(isUnder(ask.data.st)), ask).map(shown) }
}

export function detail(ask: Ask): AnswerOf<'ApiWorkorder/detail'> {
  const ticket = ownTicket(ask)
  const payset = ticket.money ? 1 : 0
  return { status: 1, detail: shown(ticket), form: { payset }, formcontent: fieldsOf(ticket) }
}

const ownTicket = (ask: Ask) => oneOf(ownOf(ask), ask.data.id, '工单不存在')

/** For the member whose ticket it is, and the staff. */
export function selectjindu(ask: Ask): AnswerOf<'ApiWorkorder/selectjindu'> {
  return { status: 1, data: ticketFor(ask).steps }
}

export function reply(ask: Ask) {
  const { jdid, hfremark, hfcontent_pic } = ask.data
  const step = oneOf(ownTicket(ask).steps, jdid, '进度不存在')
  // The list is missing before the first reply. Replies are appended, the oldest first, unlike the
  // steps.
  step.hflist = [...(step.hflist || []), { hfremark, hfcontent_pic, hftime: timeText() }]
  return { status: 1, msg: '回复成功' }
}

export function comment(ask: Ask) {
  const ticket = ownTicket(ask)
  if (ticket.status !== 2) refuse('工单还没有完成')
  Object.assign(ticket, { iscomment: 1, comment_status: ask.data.comment_status })
  return { status: 1, msg: '评价成功' }
}
