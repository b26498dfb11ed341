/*
 * Feeds made-up checkouts and choices through pricesOf and compares the outcome. The first table
 * varies a single shop, the second the deductions that follow once the shops are added up; then
 * come the balance across two shops and the need for an address. Results are in cents, so the
 * first two tables divide by 100 to state their totals.
 */
import { describe, expect, it } from 'vitest'
import type { OrderChoice, ShopChoice } from './choices'
import { newInvoice } from './invoice'
import { pricesOf } from './prices'
import type { BuyShop, Checkout } from '@/records/shop-checkout'
import { checkout, chosen, coupon, line, shop } from './samples'

const freight = (freight_price: number, more = {}) => ({
  freightList: [{ id: 1, name: '快递', pstype: 0, freight_price, ...more }],
})
/**
 * weightkey is a place in the list, not an id: 1 proposes the second packaging, which adds 5,
 * while choosing id 8 adds 1.
 */
const packed = line(1, 50, 1, {
  weighttype: 1,
  weightkey: 1,
  weightlist: [
    { id: 8, name: '纸', weight_price: 1 },
    { id: 9, name: '盒', weight_price: 5 },
  ],
})
/**
 * 乙 costs 8, so goods of 100 come to 108 and the option's own price of 10 plays no part.
 */
const companies = {
  pstype: 11,
  type11pricedata: [
    { name: '甲', price: '12' },
    { name: '乙', price: 8 },
  ],
}
/**
 * Rules out the member discount: 100 less the coupon's 10 is 90, without the 5. As type 4 it frees
 * the freight of 9 and the discount stays, giving 95.
 */
const money = { type: 1, not_select_coupon: 1 }
/**
 * With a valid code the first line costs 30 instead of 50, so two lines of 50 come to 80.
 */
const byCode = { code: { text: 'A', isValid: true } }

/**
 * The proposed promotion brings its change ready made, -8. An empty list of promotions is a
 * decision against it and puts the total back to 100.
 */
const proposal = { cuxiaolist: [{ id: 1, type: 1, name: '' }], cuxiaoid: '1', cuxiao_money: '-8' }

describe('one shop', () => {
  it.each<[string, Partial<BuyShop>, Partial<ShopChoice>, number, Partial<OrderChoice>?]>([
    ['goods', {}, {}, 100],
    ['reductions never reach freight', { manjian_money: 150, ...freight(12) }, {}, 12],
    ['a member discount', { leveldk_money: '5.55' }, {}, 94.45],
    ['... that gives way to a coupon', { leveldk_money: 5, couponList: [coupon(1, money)] }, { coupons: [1] }, 90],
    ['... but not to free freight', { leveldk_money: 5, ...freight(9), couponList: [coupon(1, { ...money, type: 4 })] }, { coupons: [1] }, 95],
    ['a coupon that is gone', {}, { coupons: [1] }, 100],
    ['packaging as proposed', { prodata: [packed] }, {}, 105],
    ['... and as chosen', { prodata: [packed] }, { packagings: { 0: '8' } }, 101],
    ['an invoice of the whole', { ...freight(20), product_price: 80, business: { name: '', invoice: 1, invoice_rate: 6 } }, { invoice: newInvoice }, 106],
    ['... that nobody offers', { business: { name: '', invoice: 0, invoice_rate: 6 } }, { invoice: newInvoice }, 100],
    ['a company', freight(10, companies), { companies: { 1: '乙' } }, 108],
    ['... for free from an amount', freight(10, { ...companies, freeset: 1, free_price: 100 }), { companies: { 1: '甲' } }, 100],
    ['a raised price', { prodata: [line(1, 50, 2)] }, { prices: { 0: '55.5' } }, 111],
    ['... that is refused', { prodata: [line(1, 50, 2)] }, { prices: { 0: '49' } }, 100],
    ['a code', { prodata: [line(1, 50, 1, { price_discount_code_zc: 30 }), line(2, 50)] }, {}, 80, byCode],
    ['promotions', { cuxiaolist: [{ id: 1, type: 4, name: '', cuxiaomoney: 15 }, { id: 2, type: 3, name: '' }] }, { promotions: [{ id: 1, type: 4, name: '' }, { id: 2, type: 3, name: '', money: 6 }, { id: 3, type: 1, name: '', money: 50 }] }, 91],
    ['a promotion that is proposed', proposal, {}, 92],
    ['... until the member decides', proposal, { promotions: [] }, 100],
  ])('%s', (_, record, choice, total, order) => {
    const prices = pricesOf(checkout([shop(0, 100, record)]), chosen([choice], order))
    expect(prices.total / 100).toBe(total)
  }) // prettier-ignore
})

describe('deductions of the whole order', () => {
  // Type 0 limits by percent: 10% of 100 is 10, though the points are worth 30. When they can't
  // pay the freight of 20, it is 10% of 80, so 8.
  const points = { scoredk_money: 30, scoremaxtype: 0, scoredkmaxpercent: 10 }
  const tokens = { tongzhengdk_money: 5, tongzhengmaxtype: 1, tongzhengdkmaxmoney: 10 }
  const usescore = { usescore: true }
  // The second entry counts by default; its 300 is cut to the 100 that is due.
  const metal = [
    { value: 0, type: 0 },
    { value: '300', type: 1 },
  ]
  it.each<[string, Partial<Checkout>, Partial<OrderChoice>, number, number?]>([
    ['points in a share', { userinfo: points }, usescore, 90],
    ['... of the goods alone', { userinfo: points, scorebdkyf: '1' }, usescore, 92, 20],
    ['... beside tokens', { userinfo: { ...points, ...tokens } }, { ...usescore, usetongzheng: true }, 85],
    ['points up to an amount', { userinfo: { scoredk_money: 30, scoremaxtype: '1', scoredkmaxmoney: 12 } }, usescore, 88],
    ['points worth more than all', { userinfo: { scoredk_money: 500 } }, usescore, 0],
    ['... leave the freight', { userinfo: { scoredk_money: 500, ...tokens }, scorebdkyf: 1 }, { ...usescore, usetongzheng: true }, 20, 20],
    ['points of the shop', { business_selfscore: 1, scoredkdataArr: { 0: { scoredk_money: 50, scoremaxtype: 0, scoredkmaxpercent: 20 } } }, chosen([{ usescore: true }]), 80],
    ['gold takes what is there', { goldsilverlist: metal }, {}, 0],
    ['... unless told otherwise', { goldsilverlist: metal }, { goldsilver: '0' }, 100],
    ['a deduction that is too large', { userinfo: { dedamount_dkmoney: 120 } }, { usededamount: true }, 0],
  ])('%s', (_, more, choice, total, fee = 0) => {
    // The fee comes out of the goods, so goods and freight add up to 100 in every row.
    const record = checkout([shop(0, 100 - fee, freight(fee))], more)
    const prices = pricesOf(record, { ...chosen(), ...choice })
    expect(prices.total / 100).toBe(total)
  }) // prettier-ignore

  it.each([
    [30, [true, true], { 0: 3000, 1: 0 }, 7000],
    [60, [true, true], { 0: 5000, 1: 1000 }, 4000],
    [500, [true, true], { 0: 5000, 1: 2500 }, 2500],
    [500, [false, true], { 1: 5000 }, 5000],
  ])('a balance of %i over two shops %j is spent once: %j', (money, switches, balance, total) => {
    // Each shop's balance may pay half of what is still due, not half of its own goods: with
    // plenty of money that is 50 of 100, then 25 of 50.
    const shops = [shop(0, 60, { money_dec_rate: 50 }), shop(1, 40, { money_dec_rate: '50' })]
    const record = checkout(shops, { moneydec: true, userinfo: { money } })
    expect(pricesOf(record, chosen(switches.map((usemoney) => ({ usemoney }))))).toMatchObject({
      balance,
      total,
    })
  })
})

// The first object changes the delivery option, the second the checkout; either can ask for an
// address that types 1 and 3 don't need by themselves.
it.each([
  [{ pstype: 1 }, {}, false],
  [{ pstype: 1, select_address_status: 1 }, {}, true],
  [{ pstype: 3 }, {}, false],
  [{ pstype: 3 }, { pstype3needAddress: true }, true],
  [{ pstype: 1 }, { mustuseaddress: true }, true],
  [{ pstype: 5 }, {}, true],
])('%j, %j: address %s', (option, more, needsAddress) => {
  expect(pricesOf(checkout([shop(0, 1, freight(0, option))], more), chosen())).toMatchObject({ needsAddress })
})
