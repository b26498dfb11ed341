/*
 * Answers the staff's requests about tickets: filtered lists, one ticket with its form, and the
 * steps that reject, advance, recategorise or delete it. Handlers that work on one ticket first
 * narrow the store with ticketsOf or submittedBy and then pick by id, so an id outside that set
 * ends like an unknown one. They change the ticket object in place, and the member's handlers read
 * the same store, so a new status or step shows there at once.
 */
import { oneOf, pageOf, refuse, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { members } from '../members'
import { payBack } from '../payment/pay-back'
import { push } from '../socket'
import { timeText } from '../texts'
import { isUnder, shown, submittedBy, ticketsOf } from './seen-tickets'
import {
  categories,
  categoryWith,
  fieldsOf,
  flows,
  groupsOf,
  tickets,
  ticketTypes,
  type Ticket,
} from './tickets'

const found = (all: Ticket[], { data }: Ask) => oneOf(all, data.id, '工单不存在')

export function formlog(ask: Ask): AnswerOf<'ApiAdminWorkorder/formlog'> {
  const { st, cid, formid, keyword = '', begindate = '', enddate = '' } = ask.data
  const isWanted = (ticket: Ticket) => {
    // The day is compared as text, and both ends of the span count as inside it.
    const day = String(ticket.createtime).slice(0, 10)
    const { nickname, title } = shown(ticket)
    // A filter that is empty or absent lets each ticket pass. The form's answers are joined with
    // commas in the searched text.
    return (
      (!cid || ticket.cid === Number(cid)) &&
      (!formid || ticket.formid === Number(formid)) &&
      (!begindate || day >= begindate) &&
      (!enddate || day <= enddate) &&
      `${nickname}${title}${fieldsOf(ticket).map((_, place) => ticket[`form${place}`])}`.includes(keyword)
    )
  }
  const rows = ticketsOf(ask).filter(isUnder(st)).filter(isWanted)
  const catelist = ticketTypes.rows.map(({ id, name }) => ({ id, name }))
  return { status: 1, data: pageOf(rows, ask).map(shown), catelist }
}

export function myformlog(ask: Ask) {
  const { st, formid } = ask.data
  const rows = submittedBy(ask)
    .filter(isUnder(st))
    .filter((ticket) => !formid || ticket.formid === Number(formid))
  return { status: 1, data: pageOf(rows, ask).map(shown) }
}

/**
 * The callers differ in formcontent alone: formdetail passes groups with numbered fields,
 * myformdetail one flat list.
 */
const detailOf = <T>(ticket: Ticket, formcontent: T[]) => ({
  status: 1,
  detail: shown(ticket),
  form: { payset: ticket.money ? 1 : 0 },
  formcontent,
})

export function formdetail(ask: Ask): AnswerOf<'ApiAdminWorkorder/formdetail'> {
  const ticket = found(ticketsOf(ask), ask)
  return detailOf(ticket, groupsOf(ticket))
}

export function myformdetail(ask: Ask): AnswerOf<'ApiAdminWorkorder/myformdetail'> {
  const ticket = found(submittedBy(ask), ask)
  return detailOf(ticket, fieldsOf(ticket))
}

export function formdel(ask: Ask) {
  // Both sets are needed, as ticketsOf leaves out tickets with a uid.
  const { id } = found([...ticketsOf(ask), ...submittedBy(ask)], ask)
  tickets.remove(id)
  return { status: 1, msg: '删除成功' }
}

/**
 * A ticket whose mid matches no member is passed over silently, so the change made before still
 * stands.
 */
const tell = ({ id, mid }: Ticket, desc: string) => {
  const member = members.find((member) => member.id === mid)
  if (member)
    push(member, 'notice', { title: '您的工单有新进展', desc, tourl: `/pagesB/workorder/detail?id=${id}` })
}

/** The staff reject a ticket that they haven't begun with. */
export function setst(ask: Ask) {
  const ticket = found(ticketsOf(ask), ask)
  if (ticket.status > 0) refuse('工单已在处理，不能驳回')
  Object.assign(ticket, { status: -1, reason: ask.data.reason })
  const member = members.find(({ id }) => id === ticket.mid)
  if (member && ticket.paystatus) {
    payBack(member, ticket, Number(ticket.money), '工单驳回退回')
    ticket.isrefund = 1
  }
  tell(ticket, `已驳回 ${ask.data.reason}`)
  return { status: 1, msg: '已驳回' }
}

export function getliucheng(ask: Ask): AnswerOf<'ApiAdminWorkorder/getliucheng'> {
  // The list is dropped; the call still runs staffOf for 'workorder' before the flows go out.
  ticketsOf(ask)
  return { status: 1, datalist: flows }
}

export function jindu(ask: Ask) {
  const ticket = found(ticketsOf(ask), ask)
  const flow = oneOf(flows, ask.data.liucheng, '请选择处理流程')
  // Rejected (-1) and finished (2) tickets take no more steps, while 0 and 1 do.
  if (ticket.status < 0 || ticket.status === 2) refuse('工单已经结束')
  const { length } = ticket.steps
  // The newest step goes first and ids count up from the old length: after two steps the next gets
  // id 3. A new array is built because welcomeTickets hands one steps array to several tickets.
  ticket.steps = [
    { id: length + 1, time: timeText(), desc: flow.name, remark: ask.data.content },
    ...ticket.steps,
  ]
  ticket.status = flow.status
  tell(ticket, flow.name)
  return { status: 1, msg: '提交成功' }
}

export const updatecate: Endpoint = {
  get(ask): AnswerOf<'ApiAdminWorkorder/updatecate'> {
    const { cid } = found(ticketsOf(ask), ask)
    return { status: 1, clist: categories, cids: [cid], cnames: categoryWith(cid)?.name }
  },
  post(ask) {
    // Only the first of cids counts. categoryWith looks among the children, so 11 is found and the
    // parent 1 is refused.
    const category = categoryWith(ask.data.cids?.[0]) ?? refuse('请选择工单分类')
    found(ticketsOf(ask), ask).cid = category.id
    return { status: 1, msg: '修改成功' }
  },
}
