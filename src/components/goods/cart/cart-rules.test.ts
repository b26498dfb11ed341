/*
 * Checks which quantities a cart line may take, what lines add up to, how they are written for the
 * checkout and how an area is cut to a depth. The helper `line` gives a ticked line at 9.90 with
 * 20 in stock, and the cases override what they need.
 */
import { expect, it } from 'vitest'
import type { CartLineRecord } from '@/records/cart'
import { areaTo, faultOf, prodataOf, totalsOf, type CartName } from './cart-rules'

function line(num: number, product = {}, guige = {}, more = {}): CartLineRecord {
  return {
    id: 1,
    num,
    checked: 1,
    product: { id: 5, name: '碗', pic: '', sell_price: 1, ...product },
    guige: { id: 501, name: '橘纹', sell_price: '9.90', stock: '20', ...guige },
    ...more,
  }
}

const minimums = line(8, { limit_start: 5 }, { limit_start: '3' })
// The direction of a step decides what is checked. From 8 down to 4 breaks the product's minimum
// of 5, while 2 meets the specification's minimum of 3 first. From 2 up to 3 passes below a
// minimum of 5, because minimums bind only on the way down.
it.each<[string, CartLineRecord, number, CartName, string | undefined]>([
  ['up', line(19), 20, 'shop', undefined],
  ['over the stock', line(20), 21, 'shop', '库存不足'],
  ['a line without a stock', line(20, {}, { stock: undefined }), 21, 'shop', undefined],
  ['down to the product’s minimum', minimums, 5, 'shop', undefined],
  ['below it', minimums, 4, 'shop', '该商品5件起售'],
  ['below the spec’s', minimums, 2, 'shop', '该商品规格3件起售'],
  ['up towards a minimum', line(2, { limit_start: 5 }), 3, 'shop', undefined],
  ['nothing', line(3), 0, 'shop', '最小数量为1'],
  ['the second list has a limit for each member', line(3, {}, {}, { buymax: 3 }), 4, 'beside', '每人限购3'],
  ['what is ordered later has no limits yet', line(30, { limit_start: 50 }), 29, 'purchaseorder', undefined],
  ['... and nothing else', line(30, { limit_start: 5 }), 40, 'beside', undefined],
])('%s', (_, from, num, list, fault) => expect(faultOf(from, num, list)).toBe(fault))

// A typed quantity is held to both ends: 25 is less than 30 but still over the stock of 20.
it.each<[CartLineRecord, number, CartName, string | undefined]>([
  [line(2, { limit_start: 5 }), 3, 'shop', '该商品5件起售'],
  [line(30), 25, 'shop', '库存不足'],
  [line(30), 20, 'shop', undefined],
  [line(9, {}, {}, { buymax: 3 }), 4, 'beside', '每人限购3'],
])('typed for %o: %i', (from, num, list, fault) => expect(faultOf(from, num, list, true)).toBe(fault))

it('lines make the total and go to the checkout', () => {
  const lines = [
    line(3),
    line(
      2,
      { id: 6, service_fee_switch: '1' },
      { id: 601, sell_price: 20.15, service_fee: 1.5 },
      { glassrecord: { id: 7 } },
    ),
  ]
  // 3 × 9.90 + 2 × 20.15 = 70.00, which at a rate of 7 gives 10.00. Only the second line has its
  // service fee switched on: 2 × 1.50.
  expect(totalsOf(lines, 7)).toEqual({ price: '70.00', fee: '3.00', dollars: '10.00' })
  expect(totalsOf(lines).dollars).toBe('')
  expect(prodataOf(lines)).toBe('5,501,3-6,601,2,7')
  // The word replaces the total only when the sum is zero.
  expect(totalsOf([line(3, { price_type: 1 }, { sell_price: '0.00' })]).price).toBe('询价')
})

// An area with fewer parts than the depth gives an empty string, not a shorter area.
it.each([
  ['浙江省,杭州市,西湖区', undefined, '浙江省,杭州市'],
  ['浙江省,杭州市,西湖区', '1', '浙江省'],
  ['浙江省,杭州市,西湖区', 3, '浙江省,杭州市,西湖区'],
  ['浙江省,杭州市,西湖区', 4, ''],
  ['浙江省', undefined, ''],
  ['', undefined, ''],
])('%j to the depth %j is %j', (area, depth, cut) => expect(areaTo(area, depth)).toBe(cut))
