/*
 * Lists two fixed invitation rewards; their dates are worked out once, when the module loads.
 */
import { memberOf, pageOf, type Ask } from '../ask'
import { inDays, timeText } from '../texts'

const packets = ['会员0003', '会员0007'].map((friend, place) => ({
  id: place + 1,
  remark: `邀请${friend}注册`,
  money: '2.00',
  createtime: timeText(inDays(-(place + 1))),
}))

export function redpacketlist(ask: Ask) {
  memberOf(ask)
  return { status: 1, datalist: pageOf(packets, ask) }
}
