/*
 * Checks the rules by which a product card picks its price, inquiry words, cart button, member
 * badge, notes and link. Each case lays a few fields over the plain product from `row`, so it
 * names just what differs from that. Numbers and texts are mixed on purpose, because records carry
 * both.
 */
import { expect, it } from 'vitest'
import type { ProductRecord } from '@/records/product'
import {
  fitsCart,
  hasPrice,
  isOnInquiry,
  isReduced,
  memberPrices,
  noteText,
  productLink,
  showsSellPrice,
} from './card-rules'

const row = (fields: Partial<ProductRecord>): ProductRecord => ({
  id: 12,
  name: '杯',
  pic: '',
  sell_price: '39.00',
  ...fields,
})

// A `price_type` of 1 always costs the cart button, but the price goes only when `sell_price`
// isn't above 0. Inquiry words need that missing price too, so without `xunjia_text` the last case
// shows nothing.
it.each([
  [{}, 'price cart'],
  [{ price_type: '0' }, 'price cart'],
  [{ hide_cart: '1' }, 'price'],
  [{ price_type: '1', xunjia_text: '问价' }, 'price'],
  [{ price_type: 1, sell_price: '0.00', xunjia_text: '问价' }, 'inquiry'],
  [{ price_type: 1, sell_price: 0 }, ''],
])('a product with %o shows %s', (fields, shown) => {
  const product = row(fields)
  const parts = [hasPrice(product) && 'price', isOnInquiry(product) && 'inquiry', fitsCart(product) && 'cart']
  expect(parts.filter(Boolean).join(' ')).toBe(shown)
})

it('the sell price hides by the text "0" and by unknown values', () => {
  const values = [undefined, '', 0, 1, '1', '0', 2]
  expect(values.map((show_sellprice) => showsSellPrice(row({ show_sellprice })))).toEqual([
    true,
    true,
    true,
    true,
    true,
    false,
    false,
  ])
})

// Compared as texts, "99.5" would come after "100" and the reduction would be missed.
it('the market price shows when it is higher, as numbers', () => {
  expect(isReduced(row({ sell_price: '99.5', market_price: '100' }))).toBe(true)
  expect(isReduced(row({ sell_price: '100.00', market_price: 100 }))).toBe(false)
})

// The sell price is 100 and the origin 95 throughout. Members pay the origin and see 100 as the
// badge, others the reverse; an `is_vip` that is neither gives no prices at all.
it.each([
  [{ is_vip: '0', price_show_type: '2', lvprice: 1 }, false, { price: 100, badge: 95 }],
  [{ is_vip: 0, price_show_type: '1', lvprice: 1 }, false, { price: 100, badge: undefined }],
  [{ is_vip: '1', lvprice: '1' }, false, { price: 95, badge: 100 }],
  [{ is_vip: '1', lvprice: '0' }, false, { price: 95, badge: undefined }],
  [{ is_vip: '1', lvprice: '0' }, true, { price: 95, badge: 100 }],
  [{ is_vip: '2' }, false, {}],
])('member prices of %o (badge always: %s)', (fields, always, prices) => {
  expect(memberPrices(row({ sell_price: 100, sell_price_origin: 95, ...fields }), always)).toEqual(prices)
})

it('words follow the price when their switches are on', () => {
  const product = row({ service_fee: 2, product_type: 2, unit_price: '7.9' })
  expect(noteText(product, 'fee', '服务费')).toBe('')
  expect(noteText({ ...product, service_fee_switch: '1' }, 'fee', '服务费')).toBe('+2服务费')
  expect(noteText(product, 'weight', '')).toBe('(约7.9元/斤)')
})

it('goods of a vending machine are opened with their lane', () => {
  const machine = row({ device_id: 3, ggid: 30, stock: 5, device_no: 'A01', goods_lane: 3 })
  expect(productLink(machine, 12)).toBe('/pages/shop/product?id=12&dgprodata=12,30,5&devicedata=A01,3')
  expect(productLink(row({}), 12)).toBe('/pages/shop/product?id=12')
})
