/*
 * Checks that lines are dealt out to parcels by the ids in `express_ogids`.
 */
import { expect, it } from 'vitest'
import type { OrderRecord } from '@/records/order'
import { parcelsOf } from './parcels'

it('knows which lines travel in which parcel', () => {
  const express_content =
    '{"a":{"express_com":"X","express_no":"1","express_ogids":"3,4"},"b":{"express_com":"Y","express_no":"2"}}'
  const order = { express_content, prolist: [{ id: 3 }, { id: 5 }] } as unknown as OrderRecord
  expect(parcelsOf(order).map(({ express_no, lines }) => [express_no, lines.length])).toEqual([['1', 1], ['2', 0]]) // prettier-ignore
  expect(parcelsOf({ prolist: [] } as unknown as OrderRecord)).toEqual([])
})
