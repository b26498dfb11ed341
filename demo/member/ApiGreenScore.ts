/*
 * Settles the red packet: taking it credits green score, closing it doesn't, and both record it as
 * dealt with.
 */
import { memberOf, type Ask } from '../ask'
import { earn } from '../funds'
import { isAwaited, news, packetMoney } from './member-news'

/** The member takes the red packet. */
export function quitHb(ask: Ask) {
  const member = memberOf(ask)
  // Must be asked before the packet is recorded below, so that a repeated call doesn't pay twice.
  if (isAwaited('packet', member)) earn(member, 'green_score', packetMoney, '红包折算')
  news.packet.add(member)
  return { status: 1, msg: '已收下，折成绿色积分' }
}

export function closeHb(ask: Ask) {
  news.packet.add(memberOf(ask))
  return { status: 1 }
}
