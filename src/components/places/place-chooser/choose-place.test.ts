/*
 * Checks when a searched name, handwriting or the map decides the address.
 */
import { expect, it } from 'vitest'
import { addressAt } from './choose-place'

it.each([
  ['', '文三路 100 号 3 楼', '文三路 100 号 3 楼'],
  ['', '', '浙江省杭州市西湖区'],
  ['', '浙江省杭州市上城区', '浙江省杭州市西湖区'],
  ['溪口茶村', '文三路 100 号', '浙江省杭州市西湖区溪口茶村'],
  ['杭州市西湖区文三路100号', '', '浙江省杭州市西湖区文三路100号'],
  ['浙江省杭州市文三路', '', '浙江省杭州市文三路'],
])('searched for "%s" over "%s", the address is %s', (name, written, expected) => {
  // Handwriting equal to `before` counts as coming from the map, so 西湖区 replaces 上城区.
  const [address, before] = ['浙江省杭州市西湖区', '浙江省杭州市上城区']
  const place = { latitude: 30, longitude: 120, address, name, before }
  expect(addressAt(place, written)).toBe(expected)
})
