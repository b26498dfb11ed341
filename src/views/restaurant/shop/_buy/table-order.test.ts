/*
 * Checks the money, the guest question and the request body of an order at a table. Two builders
 * make a checkout and a choice that share the key 2, and each case changes just the fields it is
 * about. Dishes come to 100.00, so an untouched order is 10000 cents.
 */
import { expect, it } from 'vitest'
import type { Promotion } from '@/records/checkout'
import type { TableCheckout, TableOrder } from '@/records/dish-checkout'
import { bodyOf, faultOf, tablePrices, type TableChoice } from './table-order'

const dish = (sell_price: number, num = 1, product = {}) => ({
  num,
  product: { id: 1, name: '', pic: '', ...product },
  guige: { sell_price },
})
/**
 * The id stays 5 unless a case changes it, the same as the one that checkoutOf offers.
 */
const promotion = (more: Partial<Promotion>): Promotion => ({ id: 5, type: 1, name: '', ...more })

/**
 * `its` changes the order and `more` the checkout around it. The offered promotion and coupon are
 * spread last, so `its` can't replace them.
 */
function checkoutOf(its: Partial<TableOrder> = {}, more: Partial<TableCheckout> = {}): TableCheckout {
  const order = { bid: '2', prodata: [], prodatastr: '9,90,1,7', product_price: '100.00', ...its }
  const offered = { cuxiaolist: [promotion({})], couponList: [{ id: 8, name: '', type: 10, discount: 90 }] }
  return { allbuydata: { 2: { ...order, ...offered } }, ordertype: 'create_order', ...more }
}
function choiceOf(its: Partial<TableChoice['orders'][string]> = {}, usescore = false): TableChoice {
  return { orders: { 2: { texts: {}, guests: 3, ...its } }, usescore }
}

// The first case is 10000 + 3 × 200 for tea - 1000 - 500 - 900 = 8200. For the rate, 100 less 10
// less 40 leaves 50, and a fifth of that is 10, so 90 becomes 80. A dish ordered twice is halved
// for one portion: 15 off, not 30.
it.each<[string, Partial<TableOrder>, Partial<Promotion>, number]>([
  ['tea for each guest', { tea_fee: '2', leveldk_money: 10, manjian_money: '5' }, { money: 9 }, 8200],
  ['money added', {}, { type: '3', money: '9.9' }, 10990],
  ['something given', {}, { type: 2, money: 5 }, 10000],
  [
    'a rate on what isn’t left out',
    { not_cuxiao_price: 40, leveldk_money: 10 },
    { type: 4, zhekou: 8 },
    8000,
  ],
  ['half of the cheapest dish', { prodata: [dish(30), dish(12), dish(20)] }, { type: 7, zhekou: 5 }, 9400],
  [
    'half of a dish that is ordered twice',
    { prodata: [dish(30, 2), dish(12)] },
    { type: 7, zhekou: 5, is_one_product: 1 },
    8500,
  ],
  ['no dish twice', { prodata: [dish(30)] }, { type: 7, zhekou: 5, is_one_product: '1' }, 10000],
  [
    'a set meal that is left out',
    { prodata: [dish(9, 1, { product_type: 2, package_is_cuxiao: '0' }), dish(20)] },
    { type: 7, zhekou: '5' },
    9000,
  ],
  ['never below nothing', {}, { money: 500 }, 0],
])('%s', (_, its, chosen, total) => {
  expect(tablePrices(checkoutOf(its), choiceOf({ promotions: [promotion(chosen)] })).total).toBe(total)
})

it('takes a coupon’s rate of the dishes and one guest’s tea', () => {
  const checkout = checkoutOf({ tea_fee: 2, leveldk_money: 10 })
  // (100 + 2 - 10) × 10% = 9.20. With the tea of all three guests it would be 960.
  expect(tablePrices(checkout, choiceOf({ coupon: '8' })).orders[2].coupon).toBe(920)
})

const table = { id: 7, name: 'A01' }
const points = (scoredk_money: number, most = {}) => ({ scoredk_money, scoremaxtype: 0, ...most })

// The minimum is compared with what is left after points: 900 of them cover the whole 100, so 0 is
// below 1 and the fee of 3 remains. Exactly 100 against a minimum of 100 is enough. Cases without
// userinfo have no points to use, though the choice asks for them.
it.each<[string, Partial<TableCheckout>, number]>([
  ['a fixed fee', { tableinfo: { ...table, minprice: 101, service_fee: '15', service_fee_type: 0 } }, 11500],
  ['a share', { tableinfo: { ...table, minprice: 101, service_fee: 10, service_fee_type: '1' } }, 11000],
  ['enough', { tableinfo: { ...table, minprice: '100', service_fee: 15 } }, 10000],
  [
    'more dishes',
    { ordertype: 'edit_order', tableinfo: { ...table, minprice: 200, service_fee: 15 } },
    10000,
  ],
  [
    'points for all, then the fee',
    { userinfo: points(900), tableinfo: { ...table, minprice: 1, service_fee: 3 } },
    300,
  ],
  ['points up to a share', { userinfo: points(50, { scoredkmaxpercent: 30 }) }, 7000],
  ['points up to an amount', { userinfo: points(50, { scoremaxtype: '1', scoredkmaxmoney: 20 }) }, 8000],
])('below the minimum spend, with points: %s', (_, more, total) => {
  expect(tablePrices(checkoutOf({}, more), choiceOf({}, true)).total).toBe(total)
})

it.each([
  [{ tableId: '7' }, {}, '请选择就餐人数'],
  [{ tableId: '' }, {}, undefined],
  [{ tableId: '7' }, { ordertype: 'edit_order' }, undefined],
])('without guests at %j %j: %s', (origin, more, fault) => {
  // A fault may be a bare text or a list that starts with it; flattening reads both, and undefined
  // stays undefined.
  expect([faultOf(checkoutOf({}, more), choiceOf({ guests: 0 }), origin)].flat()[0]).toBe(fault)
})

it('sends ids, and no promotion that the order no longer reaches', () => {
  // Promotion 6 is not among those offered, which is 5 alone, so its id must go out empty while
  // coupon 8 stays.
  const choice = choiceOf({ coupon: 8, promotions: [promotion({ id: 6 })], texts: { message: '少辣' } })
  expect(bodyOf(checkoutOf(), choice, { tableId: '7', btype: '0' })).toMatchObject({
    tableid: '7',
    usescore: 0,
    buydata: [{ bid: '2', prodata: '9,90,1,7', cuxiaoid: '', couponrid: 8, renshu: 3, message: '少辣' }],
  })
})
