import { toNumber } from '@/app'
import type { ContestAnswer } from '@/records/vote'

/** Whether one can vote, and how many seconds until that changes, by the server's clock. */
export function stateOf({ info, nowtime }: ContestAnswer) {
  const now = toNumber(nowtime) || Date.now() / 1000
  const end = toNumber(info.endtime)
  const until = (time: number) => Math.max(0, Math.ceil(time - now))
  const toStart = until(toNumber(info.starttime))
  if (toStart) return { words: '距活动开始还有', seconds: toStart, isOpen: false }
  if (!end) return { words: '活动进行中', seconds: 0, isOpen: true }
  const toEnd = until(end)
  return { words: toEnd ? '距活动结束还剩' : '活动已结束', seconds: toEnd, isOpen: toEnd > 0 }
}
