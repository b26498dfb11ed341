import { memberOf, pageOf, type Ask } from '../ask'
import { messages } from './messages'

export function index(ask: Ask) {
  memberOf(ask)
  return { status: 1, nowtime: Math.round(Date.now() / 1000) }
}

export function getmessagelist(ask: Ask) {
  const rows = messages.of(ask).rows.filter(({ bid }) => bid === Number(ask.data.bid ?? 0))
  return { status: 1, data: pageOf(rows, ask).reverse() }
}
