/*
 * Checks the proposed day and time; slots run hourly from 9:00, so statuses 0, 1, 1 give 10:00 on
 * the first day.
 */
import { expect, it } from 'vitest'
import { firstTime } from './first-time'

const days = [{ date: '05月03日' }, { date: '05月04日' }]

it.each([
  [days, ['0', '1', '1'], '05月03日 10:00'],
  [days, [0, 0], '05月04日 9:00'],
  [days.slice(1), [0, 0], ''],
  [days, [], ''],
])('of %j with slots %j it proposes %s', (offered, states, text) => {
  const slots = states.map((status, place) => ({ time: `${9 + place}:00`, status }))
  expect(firstTime(offered, slots)).toBe(text)
})
