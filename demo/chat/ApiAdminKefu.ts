/*
 * Gives a merchant's staff their conversations with customers: the list of who has written, the
 * head of one conversation and its messages. Every endpoint passes staffOf with "zixun", and
 * messages are narrowed to the bid of the staff, so what a member writes to another merchant stays
 * out. customerIn decides whose conversation may be opened.
 */
import { memberOf, pageOf, refuse, type AnswerOf, type Ask } from '../ask'
import { staffToken } from '../socket'
import { membersOf } from '../staff/known-members'
import { rightsOf, staffOf } from '../staff/staff'
import { conversation, customerOf, messages, welcomeAsker } from './messages'
import { now } from '../texts'

/** Who has written, those who wait for an answer first. */
export function index(ask: Ask): AnswerOf<'ApiAdminKefu/index'> {
  const staff = staffOf(ask, 'zixun')
  // Has to run before the entries are read, as it may add the message of a customer who is
  // waiting.
  welcomeAsker()
  const found = messages.entries
    .map(([{ id: mid, nickname }, { rows }]) => {
      const own = rows.filter(({ bid }) => bid === staff.bid)
      // Automatic answers are passed over, so a customer answered only by the demo keeps isreply 0
      // and sorts to the front. With no messages for this merchant the row has no id, and the
      // filter below drops it.
      const newest = own.find(({ isAutomatic }) => !isAutomatic) ?? own[0]
      return { ...newest, mid, nickname, noread: own.filter(({ unread }) => unread).length }
    })
    .filter(({ id, nickname }) => id && nickname.includes(ask.data.keyword ?? ''))
    .sort((a, b) => Number(a.isreply) - Number(b.isreply) || b.createtime - a.createtime)
  return {
    status: 1,
    datalist: pageOf(found, ask),
    auth_data: rightsOf(staff),
  }
}

/** Somebody who has written to the merchant of who asks, or bought there. */
function customerIn(ask: Ask) {
  const staff = staffOf(ask, 'zixun')
  const member = customerOf(ask.data.mid)
  const isKnown = member && (conversation(staff, member).length || membersOf(staff).includes(member))
  return isKnown ? member : refuse('会员不存在')
}

export function message(ask: Ask) {
  const staff = staffOf(ask, 'zixun')
  memberOf(ask)
  const { id, nickname, headimg } = customerIn(ask)
  return {
    status: 1,
    token: staffToken(ask.session.id),
    uid: staff.id,
    nowtime: now(),
    tomember: { id, nickname, headimg },
  }
}

export function getmessagelist(ask: Ask) {
  const found = conversation(staffOf(ask, 'zixun'), customerIn(ask)).filter(({ content }) =>
    content.includes(ask.data.keyword ?? ''),
  )
  // Rows run newest first, so the first page holds the latest messages; reversing it puts the
  // oldest of them on top.
  return { status: 1, data: pageOf(found, ask).reverse() }
}
