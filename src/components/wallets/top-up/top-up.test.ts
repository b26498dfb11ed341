import { expect, it } from 'vitest'
import { groupPhone, priceOf, targetOf } from './top-up'

it.each([
  [100, 98, 9800, 200],
  ['30', '99.5', 2985, 15],
  ['50', 100, 5000, 0],
  ['50', undefined, 5000, 0],
])('%s yuan at %s percent', (amount, percent, price, saving) => {
  expect(priceOf(amount, percent)).toEqual({ price, saving })
})

it.each([
  ['13', '1', '13'],
  ['138', '13', '138 '],
  ['138', '138 ', '138'],
  ['1380', '138', '138 0'],
  ['138 0000', '138 000', '138 0000 '],
  ['13800000001', '', '138 0000 0001'],
  ['138 0000 000', '138 0000 0001', '138 0000 000'],
])('"%s" typed after "%s"', (typed, before, shown) => expect(groupPhone(typed, before)).toBe(shown))

it('reads kind and city of either link', () => {
  const item = encodeURIComponent(encodeURIComponent('{"type":"2","text":"水费"}'))
  const opt = { item, address: encodeURIComponent('杭州市') }
  expect(targetOf(opt, '')).toEqual({ kind: { type: '2', text: '水费' }, city: '杭州市' })
  expect(targetOf({ type: '1' }, '宁波市')).toEqual({ kind: { type: '1' }, city: '宁波市' })
  expect(targetOf({ item: '%7B' }, '')).toEqual({ kind: {}, city: '' })
})
