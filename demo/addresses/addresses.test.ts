/*
 * Posts an address for an errand and then one of the member's own for parcels, and expects the
 * default of kind 1 to stay the very same row after each.
 */
import { expect, test } from 'vitest'
import { asking } from '../ask-for-test'
import { addressadd } from './ApiAddress'
import { defaultAddress } from './addresses'

test('nobody is sent to the receiver of an errand', () => {
  const member = asking('13100000061')
  const home = defaultAddress(member().session.member!, 1)
  const entry = { name: '周小舟', tel: '13900001111', area: '浙江省杭州市滨江区', address: '星光路 20 号' }
  addressadd.post(member({ ...entry, type: 1, source: 'paotui' }))
  expect(defaultAddress(member().session.member!, 1)).toBe(home)
  // Also where the default is an address for parcels.
  addressadd.post(member({ ...entry, type: 0, area: '浙江省,杭州市,滨江区' }))
  expect(defaultAddress(member().session.member!, 1)).toBe(home)
})
