/*
 * Plays visits to restaurant tables through the endpoints of menu, checkout, payment and floor,
 * and checks the bills that come of them. The tests share the tables and orders in memory, so
 * their order and the table numbers they use matter. A bill is fetched once and then watched,
 * since later orders change that same object.
 */
import { expect, test } from 'vitest'
import { Stop, type Answer, type Ask, type Endpoint, type Fields } from '../ask'
import { asking } from '../ask-for-test'
import { pay } from '../payment/ApiPay'
import * as floor from '../restaurant-floor/ApiAdminRestaurantTable'
import * as checkout from './ApiRestaurantShop-buy'
import * as menu from './ApiRestaurantShop-menu'
import { orderdetail, orderlist } from './ApiRestaurantShop-orders'
import { dineInLine } from './orders'
import { lineOrdersOf } from '../orders/line-orders'

const waiter = asking('13900000003', 'noodles')
/**
 * The cast covers endpoints that are plain functions; waiterPay has a handler for posting and is
 * called through that instead.
 */
const waiters = (endpoint: Endpoint, data: Fields) => (endpoint as (ask: Ask) => Answer)(waiter(data))

type Guest = ReturnType<typeof asking>

/**
 * The specification follows from the dish: 1003 gives 100301.
 */
const add = (guest: Guest, tableid: number, proid: number, num: number) =>
  menu.addcart(guest({ tableid, proid, ggid: proid * 100 + 1, num }))

/** The link to the checkout from the menu that a guest sees. */
const linkOf = (guest: Guest, tableid: number) =>
  (menu.index(guest({ tableid })).cartList.list as Fields[])
    .map(({ proid, ggid, num, id }) => [proid, ggid, num, id].join())
    .join('-')

/** Puts a dish into the cart of a table and orders it there. */
function order(guest: Guest, tableid: number, [proid, num]: [number, number], isFirst = false) {
  // The link is read after adding, so it holds whatever lies in the cart by then. The first order
  // of a visit creates the bill, and later ones are added to it by editOrder.
  add(guest, tableid, proid, num)
  const asked = guest({ tableid, buydata: [{ prodata: linkOf(guest, tableid), renshu: 2 }] })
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
  // Two dishes at 88.00 make 176.00. The member's 2 per cent take off 3.52, tea for two adds 4.00
  // and the service fee 30.00, which comes to 206.48.
  expect(bill).toMatchObject({ service_money: '30.00', totalprice: '206.48' })
  // Three dishes make 264.00, still below the table's minimum of 300.00, so the fee stays.
  order(guest, 3, [1003, 1])
  expect(sumOf(bill)).toBeCloseTo(Number(bill.totalprice))
  expect(bill.service_money).toBe('30.00')
  // The fourth brings 352.00 and the fee falls away: 352.00 - 7.04 + 4.00 = 348.96.
  order(guest, 3, [1003, 1])
  expect(bill).toMatchObject({ product_price: '352.00', leveldk_money: '7.04', service_money: '0.00' })
  expect(bill.totalprice).toBe('348.96')
  expect(sumOf(bill)).toBeCloseTo(348.96)
})

test('guests who move take their order along, and stay until their table is cleared', () => {
  const guest = asking('13100000012')
  order(guest, 7, [1007, 1], true)
  const [bill] = lineOrdersOf(guest(), dineInLine)
  // Table 6 starts out as being cleared, and has to be free before guests can move to it.
  waiters(floor.clear, { id: 6 })
  waiters(floor.change, { origin: 7, new: 6 })
  // Their page still names the old table.
  order(guest, 7, [1013, 2])
  // The request names table 7, but tableOf finds the guest's phone at table 6 with 7 among the
  // tables left. So the two new dishes join the first one, which makes 3.
  expect(bill).toMatchObject({ tableid: 6, procount: 3 })

  expect(pay(guest({ orderid: bill.payorderid, op: 'submit', typeid: 1 }))).toMatchObject({ status: 2 })
  // Paying doesn't free the table: its guests still sit there, with nothing left to pay.
  expect(tableAt(6)).toMatchObject({ table: { status: 2 }, orders: [{ status: 12 }], totalprice: '0.00' })
  waiters(floor.clear, { id: 6 })
  expect(bill.status).toBe(3)
})

test('friends at a table order what they have seen, once, and pay its charges once', () => {
  const [ana, ben] = ['13100000013', '13100000014'].map((tel) => asking(tel))
  const tableid = 2
  for (const guest of [ana, ben]) menu.index(guest({ tableid }))
  add(ana, tableid, 1007, 1)
  // Taken before Ben adds his dish, so this link knows of Ana's alone.
  const link = { tableid, bid: 4, prodata: linkOf(ana, tableid) }
  add(ben, tableid, 1013, 2)
  const place = (guest: Guest, prodata: unknown) => guest({ tableid, buydata: [{ prodata, renshu: 6 }] })
  // The cart has changed since Ana's link was made, so ordering by it has to fail instead of
  // leaving out or slipping in Ben's dish.
  expect(() => checkout.createOrder(place(ana, link.prodata))).toThrow(Stop)
  // The checkout shows now what Ben has chosen, too.
  const { allbuydata } = checkout.buy(ana(link))
  checkout.createOrder(place(ana, (allbuydata[4] as Fields).prodatastr))
  expect(tableAt(tableid)).toMatchObject({
    table: { renshu: 6 },
    orders: [{ procount: 3, tea_fee: '12.00' }],
  })
  // Ana's order has emptied the common cart, so Ben's page has nothing left that could be ordered
  // twice. The order shows up in his own list, though she placed it.
  expect(menu.getTableOrder(ben(link)).allbuydata).toEqual([])
  const { id } = orderlist(ben({ st: '0' })).datalist[0]
  expect(orderdetail(ben({ id })).detail).toMatchObject({ procount: 3 })

  // Nobody is asked anew, or pays for tea again.
  expect(menu.index(ben({ tableid })).sysset.change_people_number).toBe(0)
  add(ben, tableid, 1013, 1)
  const late = { ...link, prodata: linkOf(ben, tableid) }
  expect(checkout.buy(ben(late))).toMatchObject({
    ordertype: 'edit_order',
    allbuydata: { 4: { tea_fee: 0 } },
  })
  menu.cartclear(ana({ tableid }))
  // Ana has cleared the cart, so Ben's link names a dish that is no longer in it.
  expect(() => menu.getTableOrder(ben(late))).toThrow(Stop)
  order(ben, tableid, [1013, 1])
  // One more dish makes 4, while the tea stays at 12.00 for the six.
  expect(tableAt(tableid)).toMatchObject({ orders: [{ procount: 4, tea_fee: '12.00' }] })
  expect(orderlist(ben({ st: '0' })).datalist[0]).toMatchObject({ procount: 4 })

  // This dish is never ordered. It lies in the cart while the waiter takes the payment, and the
  // next guest must not find it there.
  add(ben, tableid, 1007, 1)
  const { totalprice } = tableAt(tableid)
  ;(floor.waiterPay as Extract<Endpoint, { post: unknown }>).post(waiter({ id: tableid, totalprice }))
  expect(linkOf(asking('13100000015'), tableid)).toBe('')
})

test('a waiter’s own discount is for none of the guests', () => {
  add(waiter, 7, 1007, 1)
  const link = { tableid: 7, frompage: 'admin', prodata: linkOf(waiter, 7) }
  // A guest at table 3 got 2 per cent off above; an order from the back office gets nothing for
  // the waiter who enters it.
  expect(checkout.buy(waiter(link)).allbuydata[4]).toMatchObject({ leveldk_money: '0.00' })
})
