/*
 * Checks that a step to the next place gives only one of the three slides new content.
 */
import { expect, it } from 'vitest'
import { slotsAround } from './film-places'

it.each([-4, -1, 0, 1, 2, 100])(
  'at place %d two of three slides stay what they are at the next one',
  (place) => {
    const [now, next] = [slotsAround(place), slotsAround(place + 1)]
    expect([...now].sort((a, b) => a - b)).toEqual([place - 1, place, place + 1])
    // From place 0 to 1 the slots go from [0, 1, -1] to [0, 1, 2]: only the last one changes.
    expect(now.filter((at, slot) => at === next[slot])).toHaveLength(2)
  },
)
