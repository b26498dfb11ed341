/*
 * Decides which messages get a time above them and words it by age, all in seconds.
 */
import { timeText, toNumber } from '@/app'

const together = 600

/** The times that stand above messages: only after a pause, and "" for the others. */
export function timeLabels(messages: { createtime: unknown }[], now: number): string[] {
  return messages.map(({ createtime }, place) => {
    const time = toNumber(createtime)
    const before = toNumber(messages[place - 1]?.createtime)
    return time - before > together ? labelOf(time, now) : ''
  })
}

function labelOf(time: number, now: number): string {
  const passed = now - time
  if (passed <= 0) return ''
  if (passed <= 180) return '刚刚'
  // Local midnight of the current day. A message at exactly that second still counts as yesterday,
  // since the comparison below is strict.
  const midnight = new Date(now * 1000).setHours(0, 0, 0, 0) / 1000
  if (time > midnight) return timeText(time, 'H:i')
  return time > midnight - 86400 ? `昨天${timeText(time, 'H:i')}` : timeText(time, 'Y年m月d日 H:i:s')
}
