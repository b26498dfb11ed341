/*
 * Draws the switch already on and expects one `false` where `score2money` is 0, though
 * `scoredk_money` still says 12, or where the offer is missing; otherwise nothing may be emitted.
 */
import { expect, it, vi } from 'vitest'
import { drawForTest } from '@/app/draw-for-test'
import PointsSwitch from './points-switch.vue'

it.each([
  ['are worth nothing any more', { score2money: '0', scoredk_money: '12' }, [[false]]],
  ['aren’t taken here', undefined, [[false]]],
  ['are still offered', { score2money: '0.01', scoredk_money: '12' }, []],
])('chosen points that %s', (_, offer, changes) => {
  const change = vi.fn()
  drawForTest(PointsSwitch, { modelValue: true, offer, 'onUpdate:modelValue': change })
  expect(change.mock.calls).toEqual(changes)
})
