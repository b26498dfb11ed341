/*
 * Checks that a listed city isn't told twice, and that missing parts add nothing to the line.
 */
import { expect, it } from 'vitest'
import { storeAddress } from './store-address'

it.each([
  [
    { province: '上海市', city: '上海市', district: '黄浦区', address: '豫园路 1 号' },
    '上海市黄浦区豫园路 1 号',
  ],
  [{ province: '浙江省', city: '杭州市' }, '浙江省杭州市'],
  [{ address: '小满巷 8 号' }, '小满巷 8 号'],
])('%j is at %s', (store, line) => expect(storeAddress({ id: 1, name: '', ...store })).toBe(line))
