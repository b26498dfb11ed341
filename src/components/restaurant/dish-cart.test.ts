import { expect, it } from 'vitest'
import type { DishLine } from '@/records/dish'
import { linesWith, onlyLine, prodataOf, type CartChange } from './dish-cart'

const egg = { title: '煎蛋', num: 2 }

/** As the server sends lines: numbers as texts, and the add-ons of a noodle soup beside a plain one. */
const list: DishLine[] = [
  { id: 7, proid: '1', ggid: '11', num: '2', name: '饭', jltitle: '', jldata: [] },
  { id: 8, proid: '2', ggid: '21', num: '1', name: '面', jldata: [egg], havejl: '1' },
  { id: 9, proid: '3', ggid: '31', num: '1', name: '汤' },
]

const change = (line: Partial<DishLine>, num: number): CartChange => ({
  line: { proid: 0, ggid: 0, name: '', num, ...line },
  num,
  sent: false,
})

it.each<[string, CartChange[], string]>([
  ['nothing', [], '饭2 面1 汤1'],
  ['one more of a line', [change({ proid: 1, ggid: 11 }, 1)], '饭3 面1 汤1'],
  ['the last of a line', [change({ proid: 3, ggid: 31 }, -1)], '饭2 面1'],
  [
    'the same add-ons from the dialog',
    [change({ proid: 2, ggid: 21, jldata: JSON.stringify([{ title: '笋', num: 0 }, egg]) }, 2)],
    '饭2 面3 汤1',
  ],
  ['another way to eat it', [change({ proid: 2, ggid: 21, name: '素面' }, 1)], '饭2 面1 汤1 素面1'],
])('shows the cart with %s', (_, changes, shown) => {
  const lines = linesWith({ list }, changes)
  expect(lines.map(({ name, num }) => `${name}${num}`).join(' ')).toBe(shown)
})

it('knows which line a dish has, unless there is something to choose', () => {
  const lines = linesWith({ list }, [change({ proid: 3, ggid: 32 }, 1)])
  expect([1, 2, 3, 4].map((proid) => onlyLine(lines, proid)?.id)).toEqual([
    7,
    undefined,
    undefined,
    undefined,
  ])
  expect(prodataOf({ list })).toBe('1,11,2,7-2,21,1,8-3,31,1,9')
})
