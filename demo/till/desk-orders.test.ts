/*
 * Takes a desk order through its code and then through the shop's delOrder, to prove that the two
 * kinds of orders stay apart.
 */
import { expect, test } from 'vitest'
import { asking } from '../ask-for-test'
import { delOrder } from '../orders/ApiOrder'
import { orders } from '../orders/orders'
import { meantBy } from '../verification/meant'
import { getCashierOrder } from './ApiOrder-desk'
import { deskOrders } from './desk-orders'

test('an order of the cash desk is complete once it is fetched, and removed alone', () => {
  const buyer = asking('13100000051')
  // This array is looked at again after the removal, so the test relies on rows staying the same
  // array.
  const desk = deskOrders.of(buyer()).rows
  const fetched = desk.find(({ freight_type }) => freight_type === 1)!
  const inShop = orders.of(buyer()).rows.length
  meantBy({ type: 'shop', co: fetched.ordernum })!.use(1)
  expect(getCashierOrder(buyer({ st: 1 })).datalist).toContainEqual(
    expect.objectContaining({ id: fetched.id }),
  )
  delOrder(buyer({ orderid: fetched.id }))
  expect(desk).not.toContain(fetched)
  expect(orders.of(buyer()).rows).toHaveLength(inShop)
})
