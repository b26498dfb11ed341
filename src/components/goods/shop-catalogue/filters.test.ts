/*
 * Replays taps on product groups and changes of parameters, and checks which choice is left.
 */
import { expect, it } from 'vitest'
import { withGroup, withParam, type Filters, type Id } from './filters'

it.each([
  ['', [3, 4, 3], true, [4]],
  ['', [3, '4', ''], true, []],
  ['3', [4], true, ['3', 4]],
  ['3', [3], true, []],
  ['3', [4, 5], false, 5],
  ['3', [''], false, ''],
] satisfies [Filters['gid'], Id[], boolean, Filters['gid']][])(
  'from %j taps on %j (several: %s) leave %j',
  (from, taps, many, left) => {
    // Each tap starts from what the last one left: 3, 4, 3 goes [3], [3, 4], [4]. A '3' from the
    // page's address and a tapped 3 count as the same group.
    expect(taps.reduce((chosen, id) => withGroup(chosen, id, many), from as Filters['gid'])).toEqual(left)
  },
)

it('keeps one value per parameter and drops "全部"', () => {
  const chosen = withParam(withParam({ use: '送礼' }, 'material', '陶瓷'), 'material', '木')
  expect(chosen).toEqual({ use: '送礼', material: '木' })
  expect(withParam(chosen, 'use', '')).toEqual({ material: '木' })
})
