/*
 * Serves the customer's side of the chat, with messages narrowed to one merchant, and lets staff
 * mark a customer's messages as read.
 */
import { memberOf, pageOf, refuse, type Ask } from '../ask'
import { staffOf } from '../staff/staff'
import { customerOf, markRead, messages } from './messages'
import { now } from '../texts'

export function index(ask: Ask) {
  memberOf(ask)
  return { status: 1, nowtime: now() }
}

export function getmessagelist(ask: Ask) {
  // Without a bid, the conversation with merchant 0 is meant.
  const rows = messages.of(ask).rows.filter(({ bid }) => bid === Number(ask.data.bid ?? 0))
  return { status: 1, data: pageOf(rows, ask).reverse() }
}

/** The staff have seen what a customer has written. */
export function isread(ask: Ask) {
  markRead(staffOf(ask, 'zixun'), customerOf(ask.data.mid) ?? refuse('会员不存在'))
  return { status: 1 }
}
