/*
 * Checks what a booking costs, what keeps it from being sent and what is sent in the end. Each
 * case goes through draft, which lays a few changes over a booking of 50.00 that has an address
 * and three ways of service; the resulting pair is spread into the function under test.
 */
import { expect, it } from 'vitest'
import type { BookingAnswer, BookingPart } from './booking-answer'
import { bodyOf, bookingPrices, faultOf, type BookingChoice } from './booking-order'

const coupons = [
  { id: 1, name: '', type: 1, money: '15' },
  { id: 2, name: '', type: '10', discount: 80 },
  { id: 3, name: '', type: 3, money: 5 },
]
/**
 * The bid stays 0 unless it is overridden, even for a part stored under key 4; coupons and forms
 * are looked up by that key, not by the bid.
 */
const part = (sell_price: string, more: Partial<BookingPart> = {}): BookingPart => {
  const line = { product: { id: 5, name: '', pic: '' }, guige: { id: 7, name: '', sell_price }, num: 1 }
  const common = { bid: 0, prodata: [line], prodatastr: '5,7,1', product_price: sell_price }
  return { ...common, sell_price, couponList: coupons, ...more }
}
const modes = [1, 2, 3].map((key) => ({ key, name: '' }))
const address = { id: 9, name: '', tel: '', area: '', address: '' }

/**
 * The changes are laid over flatly, so an allbuydata given here replaces the whole default part.
 * Without a mode in the choice the first one offered holds, which is 1, at the shop.
 */
function draft(answer: Partial<BookingAnswer> = {}, choice: Partial<BookingChoice> = {}) {
  const chosen = { linkman: '', tel: '', yydate: '', yydates: '' as const, stop: '' }
  return [
    { allbuydata: { 0: part('50.00') }, fwtypelist: modes, address, ...answer },
    { ...chosen, coupons: {}, forms: {}, usescore: false, ...choice },
  ] as [BookingAnswer, BookingChoice]
}

/**
 * The points are worth 80, but half of 100 is the most they may pay, so 50 stays due. At 100
 * percent all 80 count and 20 is left; with scoremaxtype 1 the limit is scoredkmaxmoney instead.
 */
const points = { canscoredk: 1, scoredk_money: 80, scoremaxtype: 0, scoredkmaxpercent: 50 }
const hundred = { 0: part('100.00') }

// Coupon 1 takes 15 off 50. Coupon 2 has discount 80, which means 80 percent is paid: 5000 * 20 /
// 100 = 1000 cents off, so 40. Coupon 3 covers the whole price.
it.each<[total: number, answer: Partial<BookingAnswer>, choice: Partial<BookingChoice>]>([
  [50, {}, {}],
  [35, {}, { coupons: { 0: '1' } }],
  [40, {}, { coupons: { 0: 2 } }],
  [0, {}, { coupons: { 0: 3 } }],
  // The server's proposal, and a tap that drops it.
  [35, { allbuydata: { 0: part('50', { couponrid: 1 }) } }, {}],
  [50, { allbuydata: { 0: part('50', { couponrid: 1 }) } }, { coupons: { 0: 0 } }],
  // What a coupon has too much of is no money for the other merchant.
  [30, { allbuydata: { 0: part('10'), 4: part('30') } }, { coupons: { 0: 1 } }],
  [50, { allbuydata: hundred, userinfo: points }, { usescore: true }],
  [20, { allbuydata: hundred, userinfo: { ...points, scoredkmaxpercent: 100 } }, { usescore: true }],
  [
    90,
    { allbuydata: hundred, userinfo: { ...points, scoremaxtype: '1', scoredkmaxmoney: 10 } },
    { usescore: true },
  ],
  [100, { allbuydata: hundred, userinfo: { ...points, canscoredk: 0 } }, { usescore: true }],
  [100, { allbuydata: hundred, userinfo: points }, {}],
])('%d is due with %j and %j', (total, answer, choice) => {
  // The table is in yuan, the prices are in cents.
  expect(bookingPrices(...draft(answer, choice)).total).toBe(total * 100)
})

const contact = { linkman: '林晓夏', tel: '13800000001' }
const asks = { allbuydata: { 0: part('50', { formdata: [{ key: 'input', val1: '楼层', val3: 1 }] }) } }
const car = { protype: 1, carinfor: { id: 3, infor: '' } }
const yydate = '2026年05月03日 09:00'
const spot = { latitude: 30, longitude: 120, address: '平海路', name: '' }

// Mode 1 requires name and phone, mode 2 an address, and mode 3 only refuses a phone number that
// is wrong. For a car the contact is skipped; its time comes first, then in mode 2 where it
// stands, then which car it is.
it.each<[words: string, answer: Partial<BookingAnswer>, choice: Partial<BookingChoice>]>([
  ['请选择服务方式', { fwtypelist: '' }, {}],
  ['请填写联系人及联系电话', {}, { ...contact, tel: ' ' }],
  ['', {}, contact],
  ['请选择地址', { address: [] }, { mode: '2' }],
  ['', {}, { mode: 2 }],
  ['', {}, { mode: 3 }],
  ['请填写正确的手机号', {}, { mode: 3, tel: '138' }],
  ['楼层 必填', asks, { mode: 3 }],
  ['', asks, { mode: 3, forms: { 0: { form0: '2' } } }],
  ['请选择预约时间', car, {}],
  ['请选择车辆位置', car, { yydate, mode: 2 }],
  ['请填写停靠位置', car, { yydate, mode: 2, spot }],
  ['请选择车辆信息', { protype: 1 }, { yydate }],
  ['', car, { yydate }],
])('tells "%s" of %j and %j', (words, answer, choice) => {
  // A fault is false, plain words or a list that begins with the words; flattening leaves just the
  // words to compare, and '' for no fault.
  expect([faultOf(...draft(answer, choice)) || ''].flat()[0]).toBe(words)
})

it('is sent with the ids of what was chosen, and without any amount', () => {
  const merchant = { id: 4, name: '' }
  const chosen = {
    mode: 2,
    yydate,
    coupons: { 0: 2 },
    usescore: true,
    merchant,
    spot,
    stop: 'B2',
  }
  // The spot has an empty name, so its address stands in for carlocat_name as well.
  expect(bodyOf(...draft({ ...asks, ...car }, { ...chosen, forms: { 0: { form0: '2' } } }))).toEqual({
    buydata: [{ bid: 0, prodata: '5,7,1', couponrid: 2, formdata: { form0: '2' } }],
    addressid: 9,
    linkman: '',
    tel: '',
    yydate,
    yydates: '',
    fwtype: 2,
    fwbid: 4,
    usescore: '1',
    cardata: {
      carid: 3,
      carlocat_name: '平海路',
      carlocat_address: '平海路',
      carlocat_latitude: 30,
      carlocat_longitude: 120,
      carlocat_stop: 'B2',
    },
  })
})
