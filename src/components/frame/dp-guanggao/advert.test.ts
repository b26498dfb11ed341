/*
 * Checks where an advert can be skipped, for pictures and videos, covering or not, with settings
 * sent as numbers or as strings.
 */
import { expect, it } from 'vitest'
import { waysOut } from './advert'

it.each([
  ['picture', { ggskip: 1, skiptype: 2, showgg: 2 }, 'edge bottom'],
  ['picture', { ggskip: '1' }, 'edge'],
  ['picture', { ggskip: 1, ggcover: 1 }, 'edge'],
  ['picture', { ggskip: 1, ggcover: 1, skiptype: 2, showgg: 1 }, 'bottom'],
  ['picture', { ggskip: 0, showgg: 2, skiptype: 2 }, ''],
  ['video', { ggskip: 1 }, ''],
  ['video', { ggskip: 1, ggcover: 1 }, 'edge'],
  ['video', { ggskip: 1, skiptype: '2', showgg: '2' }, 'bottom'],
])('a %s advert with %j is skipped at: %s', (kind, param, ways) => {
  const { edge, bottom } = waysOut(kind === 'video', param)
  // Joins the ways that are open, edge first, so an advert that can't be skipped gives an empty
  // text.
  expect([edge && 'edge', bottom && 'bottom'].filter(Boolean).join(' ')).toBe(ways)
})
