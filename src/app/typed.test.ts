/*
 * Tables of typed or pasted text against what is read from it. Amounts pass through `amountTyped`
 * first, and `amountMeant` sees only what that has let through.
 */
import { expect, it } from 'vitest'
import { amountMeant, amountTyped, phoneGrouped, phoneMeant } from './typed'

// "1,280.00" has three digits behind its comma, so the comma groups; in "12,5" it is the decimal
// point.
it.each([
  ['', '', ''],
  ['9.', '9', '9'],
  ['.5', '0.5', undefined],
  ['0100.50', '100.50', undefined],
  ['100.504', undefined, undefined],
  ['1e2', undefined, undefined],
  ['-1', undefined, undefined],
  ['9.9.9', undefined, undefined],
  [' ￥１,280.00 ', '1280.00', undefined],
  ['12,5', '12.5', undefined],
  ['2.5', '2.5', undefined],
  ['25', '25', '25'],
])('"%s" is the amount %s, as a whole one %s', (text, amount, whole) => {
  const read = (isWhole: boolean) => {
    const typed = amountTyped(text, isWhole)
    return typed === undefined ? undefined : amountMeant(typed)
  }
  expect([read(false), read(true)]).toEqual([amount, whole])
})

// Ten digits are no mobile number, so they only lose their blanks; 22 digits exceed 15 and stay as
// typed.
it.each([
  ['138 0000 0001', '13800000001'],
  ['+86 138-0000-0001', '13800000001'],
  ['\u202d8613800000001\u202c', '13800000001'],
  [' 0755-12345678 ', '0755-12345678'],
  ['+852 1234 5678', '+85212345678'],
  ['138 0000 000', '1380000000'],
  ['13800001111 13900002222', '13800001111 13900002222'],
])('"%s" is the phone number %s', (typed, meant) => expect(phoneMeant(typed)).toBe(meant))

// A shorter text is a deletion and stays untouched; twelve digits give back what stood before.
it.each([
  ['13', '1', '13'],
  ['138', '13', '138 '],
  ['138', '138 ', '138'],
  ['1380', '138', '138 0'],
  ['138 0000', '138 000', '138 0000 '],
  ['+86 13800000001', '', '138 0000 0001'],
  ['138 0000 000', '138 0000 0001', '138 0000 000'],
  ['138 90000 0001', '138 0000 0001', '138 0000 0001'],
])('"%s" typed after "%s"', (typed, before, shown) => expect(phoneGrouped(typed, before)).toBe(shown))
