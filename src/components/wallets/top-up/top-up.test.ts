/*
 * Checks the price arithmetic in cents and the reading of both link forms.
 */
import { expect, it } from 'vitest'
import { priceOf, targetOf } from './top-up'

// '30' at '99.5': 3000 cents * 99.5 / 10000 is 29.85 yuan, so 2985 cents are paid and 15 saved.
it.each([
  [100, 98, 9800, 200],
  ['30', '99.5', 2985, 15],
  ['50', 100, 5000, 0],
  ['50', undefined, 5000, 0],
])('%s yuan at %s percent', (amount, percent, price, saving) => {
  expect(priceOf(amount, percent)).toEqual({ price, saving })
})

it('reads kind and city of either link', () => {
  // Encoded twice because targetOf decodes item twice, but address once.
  const item = encodeURIComponent(encodeURIComponent('{"type":"2","text":"水费"}'))
  const opt = { item, address: encodeURIComponent('杭州市') }
  expect(targetOf(opt, '')).toEqual({ kind: { type: '2', text: '水费' }, city: '杭州市' })
  expect(targetOf({ type: '1' }, '宁波市')).toEqual({ kind: { type: '1' }, city: '宁波市' })
  expect(targetOf({ item: '%7B' }, '')).toEqual({ kind: {}, city: '' })
})
