/*
 * Types plates key by key through the pure functions and checks that keys which don't fit their
 * place are dropped.
 */
import { expect, it } from 'vitest'
import { erase, isComplete, plateOf, type } from './plate'

const typed = (text: string, start = '') => [...text].reduce(type, plateOf(start)).places.join('')

it.each([
  ['浙A12345', '浙A12345'],
  ['粤BD12345', '粤BD12345'],
  ['浙5A挂1234挂', '浙A1234挂'],
  ['A浙C', '浙C'],
  ['使014578', '使014578'],
  ['沪A0023领', '沪A0023领'],
])('typing %s gives %s', (keys, plate) => {
  expect(typed(keys)).toBe(plate)
})

it('goes on where the plate of before ends, and deletes backwards', () => {
  const old = plateOf('浙A12345')
  // Seven characters leave place 7 empty, so the first erase clears place 6 and the second place
  // 5.
  expect(old.current).toBe(7)
  const shorter = erase(erase(old))
  expect(shorter).toEqual({ places: ['浙', 'A', '1', '2', '3', '', '', ''], current: 5 })
  expect([isComplete(old), isComplete(shorter)]).toEqual([true, false])
  expect(erase(plateOf('')).current).toBe(0)
})
