/*
 * Follows ticks through the functions that change them and checks what is taken in the end. Ids
 * come in the order of the list, not of ticking, and one taken item without a price empties the
 * whole total.
 */
import { expect, it } from 'vitest'
import { takenOf, tick, tickAll, withTicks, type ChoiceItem } from './item-choice'

const item = (id: number, sell_price: string, its: Partial<ChoiceItem>): ChoiceItem => ({
  id,
  sell_price,
  pic: '',
  name: '',
  ...its,
})
/**
 * Ticks come in the forms '1', 0 and true, and the first item is compulsory, so `tickAll` with
 * false still leaves 5.
 */
const items = [
  item(5, '0.10', { isbx: '1', checked: '1' }),
  item(3, '0.20', { checked: 0 }),
  item(4, '19.9', { checked: true }),
]

it.each<[string, ChoiceItem[], ids: number[], total: string]>([
  ['what the server ticks', items, [5, 4], '20.00'],
  ['one more', tick(items, items[1]), [5, 3, 4], '20.20'],
  ['one less', tick(items, items[2]), [5], '0.10'],
  ['no optional one', tickAll(items, false), [5], '0.10'],
  ['all', tickAll(items, true), [5, 3, 4], '20.20'],
  ['what was ticked before a load', withTicks(items, tick(items, items[1])), [5, 3, 4], '20.20'],
  ['nothing', [], [], '0.00'],
  ['one without a price', [items[0], item(6, '', { checked: 1 })], [5, 6], ''],
])('takes %s', (_, chosen, ids, total) => expect(takenOf(chosen)).toEqual({ ids, total }))
