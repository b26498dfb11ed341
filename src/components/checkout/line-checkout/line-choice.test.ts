/*
 * Checks what keeps a line order from being sent and what is sent once nothing does. Both parts
 * work on the same answer, whose four ways of delivery differ in address, stores, times and form,
 * so the chosen option decides which rules apply. Without a chosen option the first way, express
 * delivery to the address, is used.
 */
import { expect, it } from 'vitest'
import type { DeliveryOption } from '@/records/checkout'
import type { LineCheckoutAnswer } from '@/records/line-checkout'
import { bodyOf, checks, newLineChoice, type Check, type LineChoice } from './line-choice'

const slot = { title: '上午', value: '9~12' }
const stores = [
  { id: 31, name: '甲' },
  { id: 32, name: '乙' },
]
const choices = { key: 'selector', val1: '楼层', val2: ['一楼', '二楼'], val3: 1 }
/**
 * The ids 4 and 3 are out of order, so an id can't pass for a position. Id 2 has stores and a time
 * slot; id 3 asks for a time but offers none, is out of range and has the only form.
 */
const ways: DeliveryOption[] = [
  { id: 1, name: '快递', pstype: 0, freight_price: 10 },
  {
    id: 2,
    name: '自提',
    pstype: '1',
    freight_price: 0,
    pstimeset: '1',
    pstimeArr: [slot],
    storedata: stores,
  },
  { id: 4, name: '门店配送', pstype: '5', freight_price: 3 },
  { id: 3, name: '同城', pstype: 2, freight_price: 6, isoutjuli: 1, pstimeset: 1, formdata: [choices] },
]
const answerOf = (its: Partial<LineCheckoutAnswer> = {}): LineCheckoutAnswer => ({
  product: { id: 1, name: '', pic: '' },
  address: { id: '5', name: '', tel: '', area: '', address: '' },
  freightList: ways,
  couponList: [{ id: 8, name: '', type: 1, money: 5 }],
  ...its,
})
/**
 * `contact_require` counts only together with a `freighttype` of 3 or 4; both are needed to make
 * the contact a must.
 */
const needsContact = { product: { id: 1, name: '', pic: '', freighttype: '3', contact_require: '1' } }

// A phone number is checked only where it is shown: 'not shown' passes because the goods go to an
// address and no contact is required. Missing stores stop a pickup but not way 4, and a form
// filled in under option 1 doesn't help option 3.
it.each<[Check, Partial<LineChoice>, Partial<LineCheckoutAnswer>, string | undefined]>([
  ['address', {}, {}, undefined],
  ['address', {}, { address: [] }, '请选择收货地址'],
  ['address', { option: 2 }, { address: [] }, undefined],
  ['contact', { linkman: '林', tel: ' ' }, needsContact, '请填写联系人信息'],
  ['contact', {}, {}, undefined],
  ['phone', { option: 2, tel: '0571-12345678' }, {}, '请填写正确的手机号'],
  ['phone', { option: 2, tel: '+8613812345678' }, {}, undefined],
  ['phone', { option: 2, tel: '' }, {}, undefined],
  ['phone', { tel: 'not shown' }, {}, undefined],
  ['time', { option: 2 }, {}, '请选择取货时间'],
  ['time', { option: 3 }, {}, '请选择配送时间'],
  ['time', { option: 2, time: slot }, {}, undefined],
  ['time', { option: 3, time: slot }, {}, '请选择配送时间'],
  ['range', { option: 3 }, {}, '超出配送距离'],
  ['store', { option: 4 }, {}, undefined],
  ['store', { option: 2 }, { freightList: [{ ...ways[1], storedata: '' }] }, '无可自提门店'],
  ['form', { option: 3, forms: { 1: { form0: '一楼' } } }, {}, '楼层 必填'],
  ['form', { option: 3, forms: { 3: { form0: '一楼' } } }, {}, undefined],
])('%s of %j %j: %s', (check, chosen, its, fault) => {
  const found = checks[check](answerOf(its), { ...newLineChoice(), ...chosen })
  // A fault may be plain text or a pair of words and field; only the words are compared, and false
  // becomes undefined.
  expect((Array.isArray(found) ? found[0] : found) || undefined).toBe(fault)
})

it('sends what is chosen, and nothing that belongs to another way of delivery', () => {
  // One choice serves both bodies, so the store picked for way 2 and the form of way 3 must each
  // drop out when the other way is chosen.
  const chosen = {
    ...newLineChoice(),
    time: slot,
    stores: { 2: '32' },
    forms: { 3: { form0: '二楼' } },
    coupon: '8',
  }
  expect(bodyOf(answerOf(), { ...chosen, option: '2' })).toMatchObject({
    freightid: 2,
    storeid: 32,
    addressid: 0,
    freight_time: '9~12',
    couponrid: 8,
    formdata: {},
  })
  // Way 3 isn't a pickup, so the store is 0 and the address id '5' goes out as a number. The
  // coupon is still chosen but no longer offered, which gives 0.
  expect(bodyOf(answerOf({ couponList: '' }), { ...chosen, option: 3, usescore: true })).toMatchObject({
    freightid: 3,
    storeid: 0,
    addressid: 5,
    couponrid: 0,
    usescore: '1',
    formdata: { form0: '二楼' },
  })
})
