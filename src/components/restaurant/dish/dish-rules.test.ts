/*
 * Pins the order of the checks in wayToOrder: sold out wins over buying at once, which wins over
 * the freight type.
 */
import { expect, it } from 'vitest'
import type { DishRecord } from '@/records/dish'
import { wayToOrder } from './dish-rules'

it.each<[Partial<DishRecord>, ReturnType<typeof wayToOrder>]>([
  [{}, 'add'],
  [{ duli_buy: 1 }, 'buy'],
  [{ freighttype: 3 }, undefined],
  [{ freighttype: '4', duli_buy: '1' }, 'buy'],
  [{ stock: 0 }, 'gone'],
  [{ stock_daily: 10, sales_daily: '10' }, 'gone'],
  [{ stock: 0, freighttype: 4 }, 'gone'],
])('a dish with %j can be ordered by "%s"', (own, way) => {
  // Spread last, a case's fields replace these defaults, which alone give "add".
  const dish = { id: 1, name: '', pic: '', sell_price: 9, stock: 5, stock_daily: 99, sales_daily: 0, ...own }
  expect(wayToOrder(dish)).toBe(way)
})
