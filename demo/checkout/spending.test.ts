import { expect, test } from 'vitest'
import { Stop } from '../ask'
import { pay } from '../funds'
import { memberWith } from '../members'
import { paidByPoints, worthOfPoints } from './spending'

test('an order isn’t placed at another total than its checkout has told', () => {
  const member = memberWith('13100000031')
  worthOfPoints(member)
  pay(member, 'score', 200, '转赠')
  // What is left still pays as much of a small order, and half of it is the most.
  expect(paidByPoints(member, 1800, 1)).toBe(900)
  expect(() => paidByPoints(member, 6900, 1)).toThrow(Stop)
  expect(paidByPoints(member, 6900, 0)).toBe(0)
  worthOfPoints(member)
  expect(paidByPoints(member, 6900, 1)).toBe(1000)
})
