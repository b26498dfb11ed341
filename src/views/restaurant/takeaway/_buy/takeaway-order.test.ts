/*
 * Checks the price, the first fault and the request body of a takeaway order. The builders give
 * one restaurant, under key 2, with a way that delivers and one where the member fetches. Dishes
 * come to 20 and the delivery to 5, so an untouched order costs 2500 cents.
 */
import { expect, it } from 'vitest'
import type { TakeawayCheckout, TakeawayOption, TakeawayOrder } from '@/records/dish-checkout'
import { bodyOf, faultOf, takeawayPrices, type OrderChoice, type TakeawayChoice } from './takeaway-order'

/**
 * This time belongs to the first way alone, which the cases below use to show that it doesn't
 * count for the second.
 */
const slot = { title: '今天 11:30', value: '11:30' }
const stores = [
  { id: 31, name: '湖滨店' },
  { id: 32, name: '运河店' },
]
const ways: TakeawayOption[] = [
  {
    id: 1,
    name: '外卖配送',
    pstype: 2,
    freight_price: '5.00',
    pstimeset: 1,
    pstimeArr: [slot],
    storedata: stores,
  },
  {
    id: 2,
    name: '到店自取',
    pstype: '1',
    freight_price: 0,
    pstimeset: '1',
    pstimeArr: [{ title: '今天 12:00', value: '12:00' }],
    storedata: stores,
    field_list: { field1: { name: '取餐人', isshow: 1 }, field2: { name: '工号', isshow: 0 } },
  },
]

function checkoutOf(its: Partial<TakeawayOrder> = {}, more: Partial<TakeawayCheckout> = {}) {
  // Coupon 8 pays the freight whatever its couponmoney says; coupon 9 takes 6 off the dishes.
  const couponList = [
    { id: 8, name: '', type: '4', couponmoney: 5 },
    { id: 9, name: '', type: 1, couponmoney: '6' },
  ]
  const order = {
    bid: 2,
    prodata: [],
    prodatastr: '9,90,1',
    product_price: 20,
    freightList: ways,
    couponList,
  }
  const checkout: TakeawayCheckout = { allbuydata: { 2: { ...order, ...its } }, ...more }
  return checkout
}
function choiceOf(its: Partial<OrderChoice> = {}, usescore = false): TakeawayChoice {
  return { orders: { 2: { texts: {}, ...its } }, usescore, linkman: '林晓夏', tel: '' }
}

// Freight stands apart from reductions: 20 - 90 stops at 0, then 5 is added, which gives 500.
// Coupon 0 is a choice of none, unlike a missing coupon, which leaves the proposed one in force.
it.each<[string, Partial<TakeawayOrder>, Partial<OrderChoice>, number]>([
  ['packing and freight', { pack_fee: '2', leveldk_money: 1 }, {}, 2600],
  ['fetched', {}, { option: 2 }, 2000],
  ['free freight', { pack_fee: 2 }, { coupon: 8 }, 2200],
  ['money off', {}, { coupon: '9' }, 1900],
  ['the proposed coupon', { couponrid: 9 }, {}, 1900],
  ['the proposed coupon put away', { couponrid: 9 }, { coupon: 0 }, 2500],
  ['nothing but the freight left', { manjian_money: 90 }, {}, 500],
])('%s', (_, its, choice, total) => {
  expect(takeawayPrices(checkoutOf(its), choiceOf(choice)).total).toBe(total)
})

it('keeps points from paying the freight where the operator says so', () => {
  // Worth 100, the points could cover the whole 25, so what remains is due to scorebdkyf alone.
  const userinfo = { scoredk_money: 100, scoremaxtype: 0 }
  expect(takeawayPrices(checkoutOf({}, { userinfo }), choiceOf({}, true)).total).toBe(0)
  expect(takeawayPrices(checkoutOf({}, { userinfo, scorebdkyf: '1' }), choiceOf({}, true)).total).toBe(500)
})

const address = { id: 5, name: '', tel: '', area: '', address: '' }

// An empty list stands for no address. The address is asked for before the time, and not at all
// when the member fetches the order.
it.each<[Partial<OrderChoice>, Partial<TakeawayCheckout>, string | undefined]>([
  [{}, { address: [] }, '请选择收货地址'],
  [{}, { address }, '请选择配送时间'],
  [{ time: slot }, { address }, undefined],
  [{ option: 2 }, {}, '请选择取货时间'],
  [{ option: 2, time: slot }, {}, '请选择取货时间'],
])('%j %j: %s', (choice, more, fault) => {
  expect([faultOf(checkoutOf({}, more), choiceOf(choice))].flat()[0]).toBe(fault)
})

it('sends what belongs to the chosen way of delivery, and nothing of another', () => {
  // Texts are filled in for a hidden field and for a message that the second way doesn't ask for;
  // both must go out empty.
  const chosen = { time: slot, stores: { 2: 32 }, texts: { field1: '林', field2: '7', message: '少辣' } }
  expect(bodyOf(checkoutOf({}, { address }), choiceOf({ ...chosen, option: 2 }), {})).toMatchObject({
    addressid: 0,
    buydata: [{ freight_id: 2, freight_time: '', storeid: 32, field1: '林', field2: '', message: '' }],
  })
  // Without an option the first way holds, so the store picked for the second is sent as 0.
  expect(bodyOf(checkoutOf({}, { address }), choiceOf(chosen), {})).toMatchObject({
    addressid: 5,
    buydata: [{ freight_id: 1, freight_time: '11:30', storeid: 0, field1: '' }],
  })
})
