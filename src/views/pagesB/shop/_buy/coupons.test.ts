/*
 * Taps coupons and weighs their effect against one made-up shop. Each tap row sets the ids already
 * chosen, the limit and the combine switch, then expects the resulting ids or the refusal; the
 * last table checks money in cents and free freight.
 */
import { expect, it } from 'vitest'
import { newShopChoice } from './choices'
import { chosenCoupons, effectOf, tapCoupon } from './coupons'
import { coupon, line, shop } from './samples'

/**
 * Takes one unit of product 1, of which the shop has a single one, so coupon 6 is refused beside 5
 * while 7 can move on to product 2.
 */
const onePiece = { type: 11, productids: [1] }
const offered = shop(0, 60, {
  prodata: [line(1, 20), line(2, 20, 2)],
  couponList: [
    coupon(1),
    coupon(2, { is_multiselect: '0' }),
    coupon(3, { type: 10, discount: 85, thistotalprice: '200' }),
    coupon(4, { type: '4' }),
    coupon(5, onePiece),
    coupon(6, onePiece),
    coupon(7, { type: 11, productids: '1,2' }),
  ],
})

it.each([
  // chosen, limit, combine, tapped, then
  [[], 1, false, 1, [1]],
  [[1], 1, false, 2, [2]],
  [[1], 1, false, 1, []],
  [[1, 2, 3], 3, false, 2, [1, 3]],
  [[1, 2, 3], 3, false, 4, '最多只能选用3张'],
  [[1, 3], 3, false, 4, [1, 3, 4]],
  [[1], 3, true, 3, '不可一起使用'],
  [[2], 3, true, 1, '不可一起使用'],
  [[5], 3, false, 6, '已抵扣完成'],
  [[5], 3, false, 7, [5, 7]],
  [[99, 1], 2, false, '2', [1, 2]],
])('%j of at most %i, a tap on one (combined: %s) %s: %j', (coupons, most, ismultiselect, tapped, then) => {
  const limited = { ...offered, coupon_peruselimit: most }
  const answer = tapCoupon({ ismultiselect }, limited, { ...newShopChoice(), coupons }, tapped)
  expect(typeof answer === 'string' ? answer : answer.map(({ id }) => id)).toEqual(then)
})

// Coupon 3 takes 15% of 200, which is 3000, and coupon 1 the other 1000.
it.each([
  [[1, 3], { money: 4000, freeFreight: false }],
  [[4], { money: 0, freeFreight: true }],
  [[5, 7], { money: 4000 }],
])('%j take %j', (coupons, effect) => {
  const choice = { ...newShopChoice(), coupons }
  expect(effectOf(chosenCoupons(offered, choice), offered, choice)).toMatchObject(effect)
})
