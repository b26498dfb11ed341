/*
 * Checks the card form from the stored card to the first fault, and the blocks that make up an
 * introduction. The fault cases go through `entryOf` first, so they also cover how missing values
 * become empty texts.
 */
import { expect, it } from 'vitest'
import { fieldList } from '@/components/cards/card-words'
import { entryOf, faultOf } from './card-form'
import { moved, pictureBlock, reworded, textBlock, textOf } from './introduction'

/**
 * `weixin` has no `required`, so leaving it empty never shows up as a fault below.
 */
const fields = fieldList({ tel: { name: '电话', required: 1 }, weixin: { name: '微信' } })

// Each row adds what the row before was told to fill in, which fixes the order of the checks; any
// one of the three titles is enough.
it.each([
  [{}, '请上传个人照片'],
  [{ headimg: 'a.png' }, '请输入姓名'],
  [{ headimg: 'a.png', realname: '林晓夏' }, '请填写至少一个头衔'],
  [{ headimg: 'a.png', realname: '林晓夏', touxian3: '店长' }, '请输入电话'],
  [{ headimg: 'a.png', realname: '林晓夏', touxian3: '店长', tel: '137' }, false],
])('%j: %s', (card, told) => {
  const fault = faultOf(entryOf(card, fields), fields)
  expect(Array.isArray(fault) ? fault[0] : fault).toBe(told)
})

it('keeps one of several photos', () => {
  expect(entryOf({ headimg: 'a.png,b.png' }, fields)).toMatchObject({ headimg: 'a.png', bgpic: '' })
})

it('shows what the card keeps from others', () => {
  expect(entryOf({ weixin: '' }, fields, { weixin: 'tea' }).weixin).toBe('tea')
})

it('moves and rewords what introduces somebody', () => {
  const [first, second] = [textBlock('一'), pictureBlock(['a.png', 'b.png'])]
  expect(moved([first, second], 0, 1)).toEqual([second, first])
  expect(moved([first, second], 0, -1)).toEqual([first, second])
  expect(textOf(reworded(first, '二'))).toBe('二')
  // Both pictures may be made within the same millisecond, so the random part of the id has to
  // tell them apart.
  expect(new Set((second.data as { id: string }[]).map(({ id }) => id)).size).toBe(2)
})
