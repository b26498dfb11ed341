/*
 * Answers with pages of twelve fixed rows, one per day counting back from today, alike for
 * everyone.
 */
import { memberOf, pageOf, type Ask } from '../ask'
import { inDays, timeText } from '../texts'

const releases = Array.from({ length: 12 }, (_, day) => ({
  id: day + 1,
  remark: '每日释放',
  money: '3.20',
  createtime: timeText(inDays(-day)),
}))

export function details(ask: Ask) {
  memberOf(ask)
  return { status: 1, datalist: pageOf(releases, ask) }
}
