/*
 * Follows one order from purchase through payment to its last opening, with the clock moved by
 * hand to use up the hours.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { Stop } from '../ask'
import { asking } from '../ask-for-test'
import { pay } from '../payment/ApiPay'
import { createOrder, open, orderdetail, orderlist } from './ApiCerberuse'

// Gives the real clock back even when the test fails halfway.
afterEach(() => void vi.useRealTimers())

test('a door opens again and again until the hours that were paid for are over', () => {
  const guest = asking('13100000071')
  const { payorderid } = createOrder(guest({ proid: 2, num: 4 }))
  pay(guest({ orderid: payorderid, op: 'submit', typeid: 1 }))
  const [{ id }] = orderlist(guest()).datalist
  const look = () => orderdetail(guest({ id })).detail.status
  open(guest({ orderid: id }))
  expect([look(), look(), look()]).toEqual([2, 2, 2])
  vi.useFakeTimers({ now: Date.now() + 3 * 3600_000 })
  expect(open(guest({ orderid: id })).status).toBe(1)
  // Now 5 hours after the first opening, with 4 paid for: opening is refused, and the order shows
  // status 3.
  vi.setSystemTime(Date.now() + 2 * 3600_000)
  expect(() => open(guest({ orderid: id }))).toThrow(Stop)
  expect(look()).toBe(3)
})
