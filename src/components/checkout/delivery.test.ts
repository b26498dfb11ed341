/*
 * Checks how the delivery helpers settle on an option, a store and a time, and what they tell the
 * member about an option. The rule under test is mostly a fallback: the member's own pick counts
 * while it is still offered, then the proposed one. `store` and `option` build the smallest
 * records that the helpers accept.
 */
import { describe, expect, it } from 'vitest'
import type { DeliveryOption } from '@/records/checkout'
import {
  chosenOption,
  chosenStore,
  chosenTime,
  nearestStores,
  needsAddress,
  noticesOf,
  refusalOf,
} from './delivery'

/**
 * A latitude of 0 makes the longitude 0 too, which stands for a store whose place is unknown.
 */
const store = (id: number, latitude = 0) => ({ id, name: `店${id}`, latitude, longitude: latitude && 120 })
const option = (id: number, more: Partial<DeliveryOption> = {}): DeliveryOption => ({
  id,
  name: '',
  pstype: 0,
  freight_price: 0,
  ...more,
})
const options = [option(7), option(8)]

// `chosen` is an id, but `preset` is a position in the list: '1' means the second option, id 8.
// When neither fits, as with 9 and 5, the first option is taken.
it.each([
  [undefined, undefined, 7],
  [undefined, '1', 8],
  ['8', 0, 8],
  [9, 1, 8],
  [9, 5, 7],
])('chosen %s, proposed %s: option %s', (chosen, preset, id) => {
  expect(chosenOption(options, { option: chosen }, preset)?.id).toBe(id)
})

it.each([
  ['the member’s', '3', '2', '3'],
  ['the proposed one', undefined, '2', '2'],
  ['the proposed one, where the member’s isn’t offered', '9', '2', '2'],
  ['none that isn’t offered', '9', '8', undefined],
])('%s is the time', (_, chosen, proposed, value) => {
  const pstimeArr = ['2', '3'].map((value) => ({ title: '', value }))
  const time = chosen ? { title: '', value: chosen } : undefined
  expect(chosenTime(option(1, { pstimeset: 1, pstimeArr }), { time }, proposed)?.value).toBe(value)
  // With `pstimeset` off no time is offered, so even a matching pick gives nothing.
  expect(chosenTime(option(1, { pstimeset: 0, pstimeArr }), { time }, proposed)).toBeUndefined()
})

describe('stores by distance', () => {
  const pickup = option(1, {
    pstype: '1',
    storekey: 1,
    storedata: [store(1, 30.9), store(2, 30.5), store(3), store(4, 30.1)],
  })
  const here = { latitude: 30, longitude: 120 }
  // Sorting resets `storekey` to 0, so `near` proposes store 4, while `pickup` still points at
  // position 1, store 2.
  const near = nearestStores(pickup, here)

  it('come nearest first, unknown places last', () => {
    expect(near.storedata).toMatchObject([
      { id: 4, juli: '11.13千米' },
      { id: 2, juli: '55.66千米' },
      { id: 1 },
      { id: 3, juli: '' },
    ])
  })

  it.each([
    ['the server’s proposal', pickup, undefined, 2],
    ['the nearest', near, undefined, 4],
    ['a tapped one stays', near, '1', 1],
    ['one that has gone', near, 9, 4],
    ['the server’s proposal where it stays', nearestStores(pickup, here, true), undefined, 2],
  ])('%s', (_, from, tapped, id) => {
    // The tap under key 2 belongs to another option and must not count here; otherwise the rows
    // without a tap would give store 1.
    expect(chosenStore(from, { stores: { 1: tapped!, 2: 1 } })?.id).toBe(id)
  })
})

it.each([
  [0, true, undefined],
  ['1', false, '无可自提门店'],
  [2, true, undefined],
  [4, false, undefined],
  [5, true, '无可配送门店'],
])('kind %s: address %s, without stores %s', (pstype, address, refusal) => {
  expect(needsAddress(option(1, { pstype }))).toBe(address)
  expect(refusalOf(option(1, { pstype, storedata: '' }))).toBe(refusal)
})

// 50 − 38.50 leaves 11.50 to go; an amount that just reaches the minimum gives no notice.
it.each([
  [{ minpriceset: 1, minprice: '50' }, 38.5, ['满50元起送，还差11.50元']],
  [{ minpriceset: 1, minprice: 50 }, '50.00', []],
  [{ minpriceset: 0, minprice: 50, isoutjuli: '1', desc: '慢' }, 1, ['超出配送范围', '慢']],
])('%j and goods for %s: %j', (more, amount, notices) => {
  expect(noticesOf(option(1, more), amount)).toEqual(notices)
})
