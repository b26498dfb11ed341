/*
 * Works back from the final angle to the part on top.
 */
import { expect, it } from 'vitest'
import { angleTo } from './wheel-turn'

it.each([
  [0, 0, 6],
  [0, 5, 6],
  [2130, 2, 8],
  [-725.5, 3, 7],
])('a wheel at %s stops with part %s of %s at the top, after at least five turns', (angle, place, parts) => {
  const end = angleTo(angle, place, parts)
  // For 2130, part 2 of 8: 4207.5 degrees gives 0.3125, times 8 is 2.5.
  const top = (((-end / 360) % 1) + 1) % 1
  expect(Math.floor(top * parts)).toBe(place)
  expect(end - angle).toBeGreaterThanOrEqual(5 * 360)
  expect(end - angle).toBeLessThan(6 * 360)
})
