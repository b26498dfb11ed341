/*
 * Checks that a portion gets one key from the server's wording and the dialog's, and when a dish
 * leads to a single cart line.
 */
import { expect, it } from 'vitest'
import type { DishLine } from '@/records/dish'
import { onlyLine, prodataOf, wayText } from './dish-cart'

const egg = { title: '煎蛋', num: 2 }

/** As the server sends lines: numbers as texts, and the add-ons of a noodle soup beside a plain one. */
const list: DishLine[] = [
  { id: 7, proid: '1', ggid: '11', num: '2', name: '饭', jltitle: '', jldata: [] },
  { id: 8, proid: '2', ggid: '21', num: '1', name: '面', jldata: [egg], havejl: '1' },
  { id: 9, proid: '3', ggid: '31', num: '1', name: '汤' },
  { id: 10, proid: '3', ggid: '32', num: '1', name: '汤' },
]

it('knows a portion again, however the dialog words it', () => {
  // The add-on counted 0 is dropped from the key, so only 煎蛋2 remains, as in the stored line.
  const jldata = JSON.stringify([{ title: '笋', num: 0 }, egg])
  expect(wayText({ proid: 2, ggid: 21, jldata })).toBe(wayText(list[1]))
  expect(wayText({ proid: 2, ggid: 21 })).not.toBe(wayText(list[1]))
})

it('knows which line a dish has, unless there is something to choose', () => {
  // Dish 2 has an add-on, dish 3 fills two lines and dish 4 none, so only dish 1 yields its line.
  expect([1, 2, 3, 4].map((proid) => onlyLine(list, proid)?.id)).toEqual([7, undefined, undefined, undefined])
  expect(prodataOf(list)).toBe('1,11,2,7-2,21,1,8-3,31,1,9-3,32,1,10')
})
