/*
 * Checks what plus, minus, typing and leaving the field make of a quantity, and then how the drawn
 * stepper treats a new number while it has the focus. The first part needs no component: each
 * function takes a number and limits, and answers with the number that counts and the words to
 * tell, if any. The limits below differ in which bound stops first.
 */
import { nextTick, reactive } from 'vue'
import { expect, it } from 'vitest'
import { drawForTest } from '@/app/draw-for-test'
import QuantityStepper from './quantity-stepper.vue'
import { minus, plus, settled, typed, type Limits } from './quantity'

const least = { num: 3, told: '3件起售' }
const most = { num: 5, told: '限购5件' }
const shop: Limits = { least, stock: 20, most }
/**
 * The stock of 2 lies below the 5 of an order, so 9 settles at 2 and the stock is blamed, not the
 * order limit.
 */
const scarce: Limits = { least: { num: 1 }, stock: 2, most }
const event: Limits = { least: { num: 1 }, most, mayExceed: true }
const row: Limits = { least, stock: 20, most, optional: true }

// `toEqual` passes over undefined fields, so an outcome with `told: undefined` still matches one
// that names only `num`.
it.each([
  ['plus', plus(4, shop), { num: 5 }],
  ['plus over the most of an order', plus(5, shop), most],
  ['plus over the stock', plus(2, scarce), { num: 2, told: '库存不足' }],
  ['minus', minus(4, shop), { num: 3 }],
  ['minus below the least', minus(3, shop), least],
  ['minus at 1 says nothing', minus(1, scarce), { num: 1 }],
  ['the first digit of a number', typed('1', 4, shop), { num: 1 }],
  ['... is raised when the field is left', settled(1, shop), least],
  ['too many are told', typed('9', 4, shop), { num: 4, told: '限购5件' }],
  ['... and become fewer when the field is left', settled(9, shop), most],
  ['more than there are', settled(9, scarce), { num: 2, told: '库存不足' }],
  ['of nothing', settled(9, { ...scarce, stock: 0 }), { num: 1, told: '库存不足' }],
  ['an emptied field', typed('', 4, shop), { num: 4 }],
  ['zero', typed('0', 4, shop), { num: 4 }],
  ['zero, where it counts as one', typed('0', 4, { ...scarce, falls: true }), { num: 1 }],
  ['a number that the checkout judges', settled(9, event), { num: 9 }],
  ['... though plus ends there', plus(5, event), most],
  ['a row may be emptied', typed('', 4, row), { num: 0 }],
  ['... by minus from 1', minus(1, row), { num: 0 }],
  ['... from below the least', minus(2, row), { num: 0 }],
  ['... not from the least', minus(3, row), least],
  ['a row below the least falls back', settled(2, row), { num: 0, told: '3件起售' }],
  ['a row at 0 stays', settled(0, row), { num: 0 }],
])('%s', (_, outcome, expected) => expect(outcome).toEqual(expected))

it('what is typed replaces the number, also one that a load has just brought', async () => {
  const props = reactive({ num: 4 })
  const drawn = drawForTest(QuantityStepper, props)
  // An element takes the focus only while it is in the document.
  document.body.append(drawn)
  const input = drawn.querySelector('input')!
  input.focus()
  props.num = 30
  await nextTick()
  await nextTick()
  // A selection from 0 to 2 covers all of "30", so the next digit typed replaces it.
  expect([input.value, input.selectionStart, input.selectionEnd]).toEqual(['30', 0, 2])
  drawn.remove()
})
