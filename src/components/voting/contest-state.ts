import { toNumber } from '@/app'
import type { ContestAnswer } from '@/records/vote'

/** Whether one can vote, and the moment at which that changes, by the server's clock; 0 when it won't. */
export function stateOf({ info, nowtime }: ContestAnswer) {
  const now = toNumber(nowtime) || Date.now() / 1000
  const [start, end] = [toNumber(info.starttime), toNumber(info.endtime)]
  if (start > now) return { words: '距活动开始还有', until: start, isOpen: false }
  if (!end) return { words: '活动进行中', until: 0, isOpen: true }
  if (end > now) return { words: '距活动结束还剩', until: end, isOpen: true }
  return { words: '活动已结束', until: 0, isOpen: false }
}
