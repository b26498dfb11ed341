/*
 * Plays a series of taps, each starting from the sort that the one before it gave, and compares
 * the orders.
 */
import { expect, it } from 'vitest'
import { nextSort, productSorts, type Sort } from './sort'

// Only the order before counts, not its field: 价格 after a descending 销量 begins ascending.
it.each([
  ['价格 价格 价格', 'asc desc asc'],
  ['销量 价格 价格', 'desc asc desc'],
  ['价格 综合 价格', 'asc desc asc'],
  ['价格 价格 销量 销量', 'asc desc desc desc'],
])('taps on %s sort %s', (taps, orders) => {
  let sort: Sort = { field: '', order: '' }
  const seen = taps.split(' ').map((name) => {
    sort = nextSort(
      productSorts.find((choice) => choice.name === name)!,
      sort,
    )
    return sort.order
  })
  expect(seen.join(' ')).toBe(orders)
})
