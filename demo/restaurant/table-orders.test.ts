import { expect, test } from 'vitest'
import type { Answer, Ask, Endpoint, Fields } from '../ask'
import { asking } from '../ask-for-test'
import { pay } from '../payment/ApiPay'
import * as floor from '../restaurant-floor/ApiAdminRestaurantTable'
import * as checkout from './ApiRestaurantShop-buy'
import * as menu from './ApiRestaurantShop-menu'
import { dineInLine } from './orders'
import { lineOrdersOf } from '../orders/line-orders'

const waiter = asking('13900000003', 'noodles')
const waiters = (endpoint: Endpoint, data: Fields) => (endpoint as (ask: Ask) => Answer)(waiter(data))

/** Puts a dish into the cart of a table and orders it there. */
function order(
  guest: ReturnType<typeof asking>,
  tableid: number,
  [proid, num]: [number, number],
  isFirst = false,
) {
  menu.addcart(guest({ tableid, proid, ggid: proid * 100 + 1, num }))
  const { cartList } = menu.index(guest({ tableid }))
  const prodata = (cartList.list as Fields[])
    .map(({ id }) => `${proid},${proid * 100 + 1},${num},${id}`)
    .join('-')
  const asked = guest({ tableid, buydata: [{ prodata, renshu: 2 }] })
  return isFirst ? checkout.createOrder(asked) : checkout.editOrder(asked)
}

const tableAt = (id: number) => waiters(floor.waiterDetail, { id })

/** What the lines of a bill come to. */
const sumOf = (bill: Fields) =>
  ['product_price', 'tea_fee', 'service_money', 'cuxiao_money'].reduce(
    (sum, name) => sum + Number(bill[name]),
    0,
  ) - ['leveldk_money', 'coupon_money', 'scoredk_money'].reduce((sum, name) => sum + Number(bill[name]), 0)

test('the bill of a table adds up with each dish, and drops its fee at the minimum', () => {
  const guest = asking('13100000011')
  order(guest, 3, [1003, 2], true)
  const [bill] = lineOrdersOf(guest(), dineInLine)
  expect(bill).toMatchObject({ service_money: '30.00', totalprice: '206.48' })
  order(guest, 3, [1003, 1])
  expect(sumOf(bill)).toBeCloseTo(Number(bill.totalprice))
  expect(bill.service_money).toBe('30.00')
  order(guest, 3, [1003, 1])
  expect(bill).toMatchObject({ product_price: '352.00', leveldk_money: '7.04', service_money: '0.00' })
  expect(bill.totalprice).toBe('348.96')
  expect(sumOf(bill)).toBeCloseTo(348.96)
})

test('guests who move take their order along, and stay until their table is cleared', () => {
  const guest = asking('13100000012')
  order(guest, 7, [1007, 1], true)
  const [bill] = lineOrdersOf(guest(), dineInLine)
  waiters(floor.clear, { id: 6 })
  waiters(floor.change, { origin: 7, new: 6 })
  // Their page still names the old table.
  order(guest, 7, [1013, 2])
  expect(bill).toMatchObject({ tableid: 6, procount: 3 })

  expect(pay(guest({ orderid: bill.payorderid, op: 'submit', typeid: 1 }))).toMatchObject({ status: 2 })
  expect(tableAt(6)).toMatchObject({ table: { status: 2 }, orders: [{ status: 12 }], totalprice: '0.00' })
  waiters(floor.clear, { id: 6 })
  expect(bill.status).toBe(3)
})
