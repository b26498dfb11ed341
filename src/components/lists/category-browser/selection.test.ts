/*
 * Checks which places are chosen, and which category is listed, after opening a page, choosing an
 * entry, or getting a changed tree. One small tree of three levels serves all cases, while the
 * layout of the levels comes from `kinds`. Choices are passed on as the functions return them, so
 * the later cases rest on chooseLeft and chooseStrip too.
 */
import { describe, expect, it } from 'vitest'
import { kinds, type KindName } from '@/components/goods/classify/kinds'
import { chosenIn, chooseLeft, chooseStrip, openAt, stripOf } from './selection'

const tree = [
  { id: 1, name: '居家', child: [{ id: 11, name: '收纳', child: [{ id: 111, name: '篮筐' }] }] },
  {
    id: 2,
    name: '厨房',
    child: [
      { id: 21, name: '锅具', child: [] },
      { id: 22, name: '杯壶', child: [{ id: 221, name: '杯子' }] },
    ],
  },
]

// The places are top, left and strip, then the listed id. Category 22 is the second child of the
// second entry: with tabs that is top 1, left 1, without them left 1, strip 1. Category 221 is on
// the third level, which openAt doesn't search, so the page opens as if no category were given.
it.each([
  ['classify', undefined, [0, -1, -1, 0]],
  ['classify', '2', [0, 1, -1, '2']],
  ['classify', '22', [0, 1, 1, '22']],
  ['classify', '221', [0, -1, -1, 0]],
  ['classify2', undefined, [0, -1, -1, 1]],
  ['classify2', '2', [1, -1, -1, '2']],
  ['classify2', '22', [1, 1, -1, '22']],
  ['classify2', '221', [0, -1, -1, 1]],
  ['categorypage', undefined, [0, -1, -1, 1]],
  ['categorypage', '2', [1, -1, -1, '2']],
  ['categorypage', '22', [1, 1, -1, '22']],
] as const)('%s opened with category %s begins at %j', (name, cid, places) => {
  const { top, left, strip, cid: listed } = openAt(tree, kinds[name as KindName], cid)
  expect([top, left, strip, listed]).toEqual(places)
})

describe('"全部" of the column', () => {
  it.each([
    ['classify', 0],
    ['classify2', 2],
    ['categorypage', 2],
  ] as const)('of %s lists category %i and has no strip', (name, cid) => {
    // A place of -1 finds no entry in the column, so the id of the tab is listed, here 2, or 0
    // where there are no tabs.
    const chosen = chooseLeft(tree, kinds[name], 1, -1)
    expect(chosen).toMatchObject({ left: -1, cid })
    expect(stripOf(tree, kinds[name], chosen)).toBeUndefined()
  })
})

it('lists an entry of the strip, and its parent for "全部"', () => {
  const chosen = chooseLeft(tree, kinds.classify2, 1, 1)
  expect(chooseStrip(tree, kinds.classify2, chosen, 0)).toMatchObject({ left: 1, strip: 0, cid: 221 })
  expect(chooseStrip(tree, kinds.classify2, chosen, -1)).toMatchObject({ strip: -1, cid: 22 })
})

// The choice is 厨房, 杯壶, 杯子. Places are found again by id, so swapping the tabs moves only top,
// from 1 to 0. Without 杯壶 its tab is listed; without the tab too, the page opens afresh on the
// first one.
it.each([
  ['stands elsewhere', [tree[1], tree[0]], { top: 0, left: 1, strip: 0, cid: 221 }],
  ['has gone with its parent', [{ ...tree[1], child: [tree[1].child[0]] }], { top: 0, left: -1, cid: 2 }],
  ['has gone altogether', [tree[0]], { top: 0, left: -1, cid: 1 }],
])('a chosen category that %s', (_, now, place) => {
  const chosen = chooseStrip(tree, kinds.classify2, chooseLeft(tree, kinds.classify2, 1, 1), 0)
  expect(chosenIn(now, tree, kinds.classify2, chosen)).toMatchObject(place)
})

it('an empty tree lists everything', () => {
  expect(openAt([], kinds.classify2)).toMatchObject({ cid: 0 })
})
