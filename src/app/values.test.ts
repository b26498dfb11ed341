/*
 * Pins down how values of the server are compared, parsed and put into texts, with direct calls
 * and no mocks. Expected prices are written out as texts, since rounding and the number of
 * decimals are part of what is checked.
 */
import { expect, it } from 'vitest'
import { parseJSON } from './checks'
import { cents, priced, yuan } from './money'
import { filled, same, toList } from './values'

it('compares server values by what they mean', () => {
  const alike = [[1, '1'], ['0.00', 0], [true, 1], ['all', 'all']] // prettier-ignore
  const unlike = [['', 0], [undefined, undefined], [null, 0], ['a', 'b']] // prettier-ignore
  expect(alike.filter(([a, b]) => !same(a, b))).toEqual([])
  // `Number('')` is 0, so without the early return in `same` an empty text would equal 0.
  expect(unlike.filter(([a, b]) => same(a, b))).toEqual([])
})

it('takes lists in every form that the server gives them', () => {
  expect(toList('')).toEqual([])
  expect(toList({ 3: 'a', 7: 'b' })).toEqual(['a', 'b'])
})

it('takes null for missing, and leaves other places of a list as they are', () => {
  // `rows` holds no plain value, so its empty places go; `pair` holds a text and a number, so its
  // null keeps its place as undefined.
  const text = '{"name":null,"rows":[null,{"pic":null},""],"pair":["楼层",null,2],"none":[null]}'
  const { name = 'default', ...rest } = parseJSON<Record<string, unknown>>(text)!
  expect(name).toBe('default')
  // `toEqual` ignores undefined fields, so a row whose `pic` became undefined matches `{}`.
  expect(rest).toEqual({ rows: [{}], pair: ['楼层', undefined, 2], none: [] })
})

it('reads names in one direction, so that they reverse no number behind them', () => {
  // The doubled backslash leaves an escape in the JSON text, so the mark exists only once the text
  // is parsed.
  expect(parseJSON('{"people":[{"name":"老王\\u202e"}]}')).toEqual({ people: [{ name: '老王' }] })
})

it('says nothing around a missing value', () => {
  const words = (minprice?: unknown, money?: unknown) => filled`满${minprice}减${yuan(money)}`
  expect([words(59, 0), words(59), words('', 5)]).toEqual(['满59减0.00', '', ''])
})

// 1.005 is stored slightly below its decimal value, so plain rounding of the binary number would
// give 1.00.
it.each([
  [1.005, '1.01'],
  ['12.5', '12.50'],
  [0.1 + 0.2, '0.30'],
  [1.1 * 1.15, '1.27'],
  [-1.005, '-1.01'],
  ['', '--'],
  ['39.9-59', '39.90-59.00'],
])('%s is %s yuan', (amount, text) => expect(priced(amount)).toBe(`￥${text}`))

it('gives words in place of a price no money sign', () => {
  expect(priced('登录可见')).toBe('登录可见')
})

it('adds in cents what binary fractions would lose', () => {
  // `cents(19.99)` has to be the whole number 1999, and three times that is exactly 5997.
  expect(cents(19.99) * 3).toBe(5997)
})
