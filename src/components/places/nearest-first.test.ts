/*
 * Checks the order by distance, and that a place without coordinates moves to the end instead of
 * dropping out.
 */
import { expect, it } from 'vitest'
import { nearestFirst } from './nearest-first'

it('puts the nearest place first and those without a place last', () => {
  const stores = [
    { name: '远', latitude: 31, longitude: 120 },
    { name: '无' },
    { name: '近', latitude: 30.1, longitude: 120 },
  ]
  expect(nearestFirst(stores, { latitude: 30, longitude: 120 }).map(({ place }) => place.name)).toEqual([
    '近',
    '远',
    '无',
  ])
})
