/*
 * Checks the sums, the first fault and the request body of a points checkout shared by two
 * merchants, with bids 0 and 4. Both offer the same three ways of delivery, so a test picks an
 * option id for each and spreads its own address or merchants over the shared checkout.
 */
import { expect, it } from 'vitest'
import type { DeliveryOption } from '@/records/checkout'
import { bodyOf, faultOf, totalsOf, type GiftCheckout, type GiftChoice } from './gift-checkout'

const form = [{ key: 'input', val1: '楼层', val2: '', val3: 1 }]
const express: DeliveryOption = { id: 1, name: '快递', pstype: 0, freight_price: '8' }
const pickup: DeliveryOption = {
  id: 2,
  name: '自提',
  pstype: '1',
  freight_price: 0,
  storedata: [
    { id: 5, name: '湖滨店' },
    { id: 6, name: '运河店' },
  ],
}
const ownRider: DeliveryOption = { id: 3, name: '同城', pstype: 2, freight_price: 6, formdata: form }

const checkout: GiftCheckout = {
  allbuydata: Object.fromEntries(
    [0, 4].map((bid) => [
      bid,
      {
        bid,
        business: { name: '' },
        prodata: [],
        product_price: bid ? '9.90' : 0,
        product_score: '300',
        freightList: [express, pickup, ownRider],
      },
    ]),
  ),
  address: [],
  contact_require: '1',
}
/**
 * A merchant without an option counts as delivered, so its row needs an address to get as far as
 * the delivery fault.
 */
const unsent = { ...checkout.allbuydata[4], freightList: [] }
const address = { id: 9, name: '林晓夏' } as GiftCheckout['address']
const choiceOf = (own: number, other: number, more: Partial<GiftChoice> = {}): GiftChoice => ({
  linkman: '',
  tel: '',
  shops: { 0: { option: own }, 4: { option: other } },
  ...more,
})

it('adds up what the merchants ask for, each with its own delivery', () => {
  // Goods of 0 + 9.90 and freight of 8 + 0 give 17.90; with options 2 and 3 the freight is 0 + 6,
  // hence 15.90.
  expect(totalsOf(checkout, choiceOf(1, 2))).toEqual({ money: '17.90', points: 600 })
  expect(totalsOf(checkout, choiceOf(2, 3))).toEqual({ money: '15.90', points: 600 })
})

// Address or contact is checked first, then the merchants in turn. A merchant's fault ends with
// its bid as a string, here '4'.
it.each<[string, Partial<GiftCheckout>, GiftChoice, unknown]>([
  ['delivery needs an address', {}, choiceOf(1, 2), '请选择收货地址'],
  ['who fetches all of it says who they are', { address }, choiceOf(2, 2), ['请填写联系人信息', '联系人']],
  [
    'with a phone number',
    {},
    choiceOf(2, 2, { linkman: '林', tel: '12' }),
    ['请填写正确的手机号', '联系电话'],
  ],
  ['one address is enough for both', { address }, choiceOf(2, 1), undefined],
  [
    'a merchant without a way of delivery',
    { address, allbuydata: { 4: unsent } },
    choiceOf(1, 1),
    ['暂无可用的配送方式', undefined, '4'],
  ],
  ['the form of one merchant’s way counts', { address }, choiceOf(1, 3), ['楼层 必填', form[0], '4']],
])('%s', (_, its, choice, fault) => {
  expect(faultOf({ ...checkout, ...its }, choice) || undefined).toEqual(fault)
})

it('sends what was chosen for each merchant apart', () => {
  // Stores and forms are kept by option id: store 6 under option 2, the form under option 3.
  // Merchant 4 isn't fetched from a store, so its storeid is 0.
  const choice = choiceOf(2, 3)
  choice.shops[0].stores = { 2: 6 }
  choice.shops[4].forms = { 3: { form0: '5 楼' } }
  expect(bodyOf({ ...checkout, address }, choice, '35,1,3501-24,2,')).toEqual({
    prodata: '35,1,3501-24,2,',
    buydata: [
      { bid: 0, freight_id: 2, freight_time: '', storeid: 6, formdata: {} },
      { bid: 4, freight_id: 3, freight_time: '', storeid: 0, formdata: { form0: '5 楼' } },
    ],
    addressid: 9,
    linkman: '',
    tel: '',
  })
})
