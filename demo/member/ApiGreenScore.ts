import { memberOf, type Ask } from '../ask'
import { news } from './member-news'

/** The member takes the red packet. */
export function quitHb(ask: Ask) {
  news.packet.add(memberOf(ask))
  return { status: 1, msg: '已收下，折成绿色积分' }
}

export function closeHb(ask: Ask) {
  news.packet.add(memberOf(ask))
  return { status: 1 }
}
