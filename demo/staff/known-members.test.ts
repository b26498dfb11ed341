/*
 * Checks that staff of a merchant reach only their own customers and queue, while the operator's
 * staff find members without such a tie. The tests share the demo's in-memory data, so what they
 * add or move stays for later ones.
 */
import { expect, test } from 'vitest'
import { Stop } from '../ask'
import { asking } from '../ask-for-test'
import { searchmember } from '../member-search/ApiSearchmember'
import { newOrder } from '../orders/order'
import { orders } from '../orders/orders'
import { changeno, index } from './ApiAdminQueueFree'

test('a merchant knows those who have bought there, and a member nobody', () => {
  const buyer = asking('13100000061')
  // Without an account the asker is an ordinary member, and the search throws Stop.
  const find = (account?: string) =>
    searchmember(asking('13100000062', account)({ keyword: '13100000061' })).count
  expect(find).toThrow(Stop)
  expect([find('admin'), find('noodles')]).toEqual([1, 0])
  // One order at merchant 4, where "noodles" works, is enough to make the buyer known there.
  orders.of(buyer()).add(newOrder({ bid: 4, totalprice: '9.00', prolist: [] }))
  expect(find('noodles')).toBe(1)
})

test('a merchant has a queue of its own', () => {
  const tea = asking('13900000002', 'tea')
  const queue = () =>
    [index(tea({ status: '0' })).datalist].flat().filter(Boolean) as { id: number; queue_no: number }[]
  const [first, second] = queue()
  expect([first.queue_no, second.queue_no]).toEqual([1, 2])
  changeno(tea({ id: second.id, no: '1' }))
  expect(queue()[0].id).toBe(second.id)
  // The place exists, but staff of another merchant are refused it.
  expect(() => changeno(asking('13900000003', 'noodles')({ id: first.id, no: '1' }))).toThrow(Stop)
})
