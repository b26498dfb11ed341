/*
 * Exercises the sums, the faults and the request body of a gift order on one small fixture.
 * `orderOf` and `choiceOf` build a complete order and an empty choice, and each case overrides
 * only what it is about. The amounts hang together: 3 + 8.5 for the goods and 10 for the default
 * freight make the 21.50 of `alltotalprice`, so changing one figure shifts the expected cents
 * elsewhere.
 */
import { expect, it } from 'vitest'
import type { DeliveryOption } from '@/records/checkout'
import { bodyOf, faultOf, goodsOf, totalOf, type GiftChoice } from './gift-order'
import type { GiftOrder } from '@/records/gift-order'

const pickup: DeliveryOption = {
  id: 2,
  name: '自提',
  pstype: 1,
  freight_price: 0,
  storedata: [{ id: 31, name: '甲' }],
}
/**
 * The paid delivery stands first and counts as the default while nothing is chosen; `pickup` costs
 * nothing and needs no address.
 */
const ways: DeliveryOption[] = [{ id: 1, name: '快递', pstype: 0, freight_price: '10' }, pickup]
const line = (price: string, score = 0) => ({ product: { id: 1, pic: '', name: '' }, num: 1, price, score })

const orderOf = (its: Partial<GiftOrder> = {}): GiftOrder => ({
  address: { id: '5', name: '', tel: '', area: '', address: '' },
  allbuydata: {
    0: {
      bid: 0,
      business: { name: '' },
      prodata: [line('3'), line('8.5', 20)],
      product_price: '11.5',
      freightList: ways,
    },
  },
  hdinfo: { freight_status: 1 },
  alltotalprice: '21.50',
  ...its,
})
const choiceOf = (its: Partial<GiftChoice> = {}): GiftChoice => ({ linkman: '', tel: '', shops: {}, ...its })
/**
 * Its only delivery is free, so choosing from this merchant adds 30 and no freight.
 */
const other = { bid: 4, prodata: [line('30')], product_price: '30', freightList: [pickup] }
/**
 * The key is a string, as `Object.keys` gives it, and `place` counts from 0, so this is the line
 * at 8.5 with 20 points.
 */
const second = { line: { shop: '0', place: 1 } }

// Each total is the server's sum plus the chosen cost minus the default cost. For the second line
// that is 13 + (8.5 + 10) - (3 + 10) = 18.50, or 1850 cents; for the other merchant 13 + 30 - 13 =
// 30.
it.each<[string, Partial<GiftOrder>, Partial<GiftChoice>, number]>([
  ['as the server has worked it out', {}, {}, 2150],
  ['without the freight, fetched', {}, { shops: { 0: { option: 2 } } }, 1150],
  ['freight that isn’t asked for', { hdinfo: {} }, { shops: { 0: { option: 2 } } }, 2150],
  ['the first of the goods, until one is chosen', { needChoose: '1', alltotalprice: 13 }, {}, 1300],
  ['another one of the goods', { needChoose: 1, alltotalprice: 13 }, second, 1850],
  [
    'the one of another merchant',
    { needChoose: 1, alltotalprice: 13, allbuydata: { ...orderOf().allbuydata, 4: other } },
    { line: { shop: '4', place: 0 } },
    3000,
  ],
])('to be paid: %s', (_, its, chosen, total) => {
  expect(totalOf(orderOf(its), choiceOf(chosen))).toBe(total)
})

it('tells the points of the chosen goods', () => {
  // Without a chosen line the first one counts, at 3.00 and no points.
  expect(goodsOf(orderOf({ needChoose: 1 }), '0', {})).toEqual({ money: 300, score: 0 })
  expect(goodsOf(orderOf({ needChoose: 1 }), '0', second)).toEqual({ money: 850, score: 20 })
})

it.each<[string | undefined, Partial<GiftOrder>, Partial<GiftChoice>]>([
  [undefined, {}, {}],
  ['请选择要兑换的商品', { needChoose: 1 }, {}],
  ['请选择收货地址', { address: [] }, {}],
  [undefined, { address: [] }, { shops: { 0: { option: 2 } } }],
  ['请填写联系人信息', { needaddress: '0' }, { tel: '13812345678' }],
  ['请填写正确的手机号', { needaddress: 0 }, { linkman: '林', tel: '12' }],
])('fault: %s', (fault, its, chosen) => {
  const found = faultOf(orderOf(its), choiceOf(chosen))
  // A fault is a plain text or a pair of text and field label; the last part turns `false` into
  // `undefined`, so that both ways of saying "no fault" match.
  expect((Array.isArray(found) ? found[0] : found) || undefined).toBe(fault)
})

it('sends each merchant’s delivery and the chosen goods', () => {
  const body = bodyOf(orderOf({ needChoose: 1 }), choiceOf({ ...second, shops: { 0: { option: 2 } } }))
  expect(body).toMatchObject({ addressid: '5', choosebid: 0, chooseIndex: 1 })
  // The choice names only option 2; store 31 is filled in as the single store of that option.
  expect(body.buydata).toEqual([{ bid: 0, freight_id: 2, freight_time: '', storeid: 31, formdata: {} }])
})
