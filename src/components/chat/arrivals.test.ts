/*
 * Checks how messages are matched between pushes, lists and those still being sent, with and
 * without ids.
 */
import { expect, it } from 'vitest'
import { isNews, placeOfSent, unknownOf } from './arrivals'

const said = (content: string, more: object = {}) => ({ msgtype: 'text', content, createtime: 100, ...more })

it('knows a pushed message again in the list, and two alike as two', () => {
  // The known message has no id, so time and text decide. It uses up the first match only, which
  // leaves id 9 as new.
  const twice = [said('好', { id: 8 }), said('好', { id: 9 })]
  expect(unknownOf(twice, [said('好')])).toEqual([twice[1]])
  expect(unknownOf(twice, [said('好'), said('好')])).toEqual([])
})

it('takes every push but the one that a list has told already', () => {
  expect(isNews(said('好'), [said('好')])).toBe(true)
  expect(isNews(said('好'), [said('好', { id: 8 })])).toBe(false)
  expect(isNews(said('好', { id: 9 }), [said('好', { id: 8 })])).toBe(true)
})

it.each([
  ['1 < 2', 1],
  ['1 &lt; 2', 1],
  ['您好', 0],
  ['别的', -1],
])('finds what has arrived as "%s"', (content, place) => {
  expect(placeOfSent([said('您好 '), said('1 < 2')], said(content))).toBe(place)
})
