/*
 * Plays taps on a small calendar through tapRun and compares the chosen slots, the text of the run
 * and the last refusal. The days lie around the new year, so that runs cross both a day and a
 * year.
 */
import { expect, it } from 'vitest'
import type { ChosenSlot, RunSlot } from '@/records/booking-time'
import { runText, tapRun } from './booking-time'

const days = [
  { year: '2026年', date: '12月30日' },
  { year: '2026年', date: '12月31日' },
  { year: '2027年', date: '01月01日' },
]

/** Three slots a day, numbered from 8 on; 13 is taken. The server sends texts. */
function slot(sort: number): [(typeof days)[number], RunSlot] {
  // Slot 12 is the second of the second day: 8 + 4 % 3 makes 9:00, and 4 / 3 rounded down picks
  // 12月31日.
  const hour = 8 + ((sort - 8) % 3)
  const times = { time: `${hour}:00`, time2: `${hour + 1}:00` }
  return [days[Math.floor((sort - 8) / 3)], { sort: String(sort), ...times, status: sort === 13 ? '0' : '1' }]
}

const only = '只能选择相邻的连续的时间段'

it.each<[taps: number[], chosen: number[], text: string, refusal?: string]>([
  [[], [], ''],
  [[9], [9], '2026年12月30日 9:00'],
  [[9, 10, 8], [9, 10, 8], '2026年12月30日 8:00-11:00'],
  [[9, 10, 12], [9, 10], '2026年12月30日 9:00-11:00', only],
  [[10, 11], [10, 11], '2026年12月30日 10:00-12月31日 9:00'],
  [[12, 13], [12], '2026年12月31日 9:00', '此时间不可选择'],
  [[14], [14], '2027年01月01日 8:00'],
  // A slot inside may be dropped, and taken again.
  [[8, 9, 10, 9], [8, 10], '2026年12月30日 8:00-11:00'],
  [[8, 9, 10, 9, 9], [8, 10, 9], '2026年12月30日 8:00-11:00'],
  [[9, 9], [], ''],
])('taps on %j choose %j: %s', (taps, chosen, text, refusal) => {
  let run: ChosenSlot[] = []
  let refused: string | undefined
  // A text is a refusal and leaves the run as it was, so later taps go on from there.
  for (const tap of taps) {
    const answer = tapRun(run, ...slot(tap))
    if (typeof answer === 'string') refused = answer
    else run = answer
  }
  expect([run.map(({ sort }) => Number(sort)), runText(run), refused]).toEqual([chosen, text, refusal])
})

it('a run over the new year names both years', () => {
  // Each slot starts a run of its own, because tapRun would refuse 14 next to 12 without 13.
  const entry = (sort: number) => tapRun([], ...slot(sort)) as ChosenSlot[]
  expect(runText([...entry(12), ...entry(14)])).toBe('2026年12月31日 9:00-2027年01月01日 9:00')
})
