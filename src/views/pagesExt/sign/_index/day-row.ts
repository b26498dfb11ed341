import { toNumber } from '@/app'

const shown = 7

/** The days in a row around the next one, with the points that each brings. The last reward holds for all further days. */
export function dayRow(rewards: (number | string)[], signed: unknown) {
  if (!rewards.length) return []
  const done = toNumber(signed)
  const first = Math.max(1, done - shown + 3)
  return Array.from({ length: shown }, (_, place) => {
    const day = first + place
    return { day, reward: rewards[Math.min(day, rewards.length) - 1], done: day <= done }
  })
}
