/*
 * Checks the booking button's words and the lines that describe an order, with the kind given both
 * as a number and as a string.
 */
import { expect, it } from 'vitest'
import { bookingOf, termsOf, type Car } from './car'

// Seats and hours count for kind 2 alone, so kind 1 stays open with 0 left; a full ride says so
// even outside its hours.
it.each<[text: string, isOpen: boolean, car: Partial<Car>]>([
  ['立即租车', true, { cid: 1, leftnum: 0, yystatus: 0 }],
  ['立即包车', true, { cid: '3', leftnum: '0' }],
  ['立即预约', true, { cid: '2', leftnum: '3', yystatus: '1' }],
  ['非预约时间', false, { cid: 2, leftnum: 3, yystatus: '0' }],
  ['满员', false, { cid: 2, leftnum: 0, yystatus: 0 }],
  ['满员', false, { cid: 2, leftnum: '-1', yystatus: 1 }],
])('"%s", open: %s, for %j', (text, isOpen, car) => expect(bookingOf(car)).toEqual({ text, isOpen }))

it.each([
  ['1', ['租车价格：￥128.00/天', '租车天数：x2']],
  ['2', ['乘车日期：2026-12-30']],
  ['3', ['包车价格：￥128.00/天', '包车数量：x2']],
])('an order of kind %s tells %j', (cid, terms) =>
  expect(
    termsOf({
      id: 1,
      bid: 0,
      ordernum: '',
      status: 1,
      cid,
      yy_date: '2026-12-30',
      product_price: '128.00',
      num: 2,
    }),
  ).toEqual(terms),
)
