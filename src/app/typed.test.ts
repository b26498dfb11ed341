import { expect, it } from 'vitest'
import { amountMeant, amountTyped } from './typed'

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
