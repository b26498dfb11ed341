/*
 * Checks the rules by which a purchase dialog differs between selling lines: the limits on a
 * quantity, the buttons for a `btntype` and the words of a refusal. Table rows name an endpoint
 * module or override a few fields of one shared product, and the rest stays at its defaults.
 */
import { describe, expect, it } from 'vitest'
import type { ProductRecord, SpecRecord } from '@/records/product'
import { buttonsOf, lineOf, refusalOf } from './selling-lines'

/**
 * Both limits are strings, so a row that leaves them alone also checks that they come out as the
 * numbers 2 and 5.
 */
const product: ProductRecord = { id: 1, name: '', pic: '', sell_price: 0, limit_start: '2', perlimitdan: '5' }
const spec: SpecRecord = { id: 2, name: '', sell_price: 0, stock: '20' }

describe('quantities', () => {
  // An advance order counts only while `shop_yuding` is on: stock 0 with `yuding_stock` 10 then
  // gives 10, otherwise 0.
  it.each<[string, Partial<ProductRecord>, Partial<SpecRecord>, object]>([
    [
      'ApiShop',
      {},
      {},
      { least: { num: 2, told: '该商品2件起售' }, stock: 20, most: { num: 5, told: '每单限购5件' } },
    ],
    [
      'ApiShop',
      { perlimitdan: 0 },
      { limit_start: 3 },
      { least: { num: 3, told: '该规格3件起售' }, stock: 20 },
    ],
    ['ApiShop', { limit_start: '' }, { stock: 0 }, { least: { num: 1 }, stock: 0 }],
    ['ApiShop', { shop_yuding: 1, yuding_stock: 10 }, { stock: 0 }, { stock: 10 }],
    ['ApiShop', { shop_yuding: 0, yuding_stock: 10 }, { stock: 0 }, { stock: 0 }],
    ['ApiTuangou', { stock: 7 }, { stock: 7 }, { least: { num: 2 }, stock: 7, unchecked: 'least' }],
    ['ApiYuyue', { minbuynum: 3 }, {}, { least: { num: 3, told: '该服务最少购买3份' } }],
    [
      'ApiHuodongBaoming',
      { perlimit: 3 },
      {},
      { least: { num: 1 }, most: { num: 3, told: '该服务最多购买3份' } },
    ],
    ['ApiPurchaseOrder', {}, { stock: 0 }, { least: { num: 1 } }],
  ])('%s %j %j', (module, its, own, limits) => {
    // `toMatchObject` ignores keys that the row leaves out, so a row without `most` doesn't prove
    // that there is no upper limit.
    expect(lineOf(module).limits({ ...product, ...its }, { ...spec, ...own })).toMatchObject(limits)
  })

  it('purchase orders begin at the minimum and go below it', () => {
    expect(lineOf('ApiPurchaseOrder').start!(product, spec)).toBe(2)
  })
})

// Freight type 3 takes the cart button out of a pair only. With `btntype` 1 a single deed is asked
// for, which is answered before that filter and keeps its plain text.
it.each([
  ['ApiShop', 0, {}, '加入购物车 立即购买'],
  ['ApiShop', '0', { freighttype: '3' }, '立即购买'],
  ['ApiShop', '1', { freighttype: 3 }, '确 定'],
  ['ApiYuyue', 0, {}, '加入购物车 立即预约'],
  ['ApiTuangou', 0, {}, '确 定'],
])('%s with btntype %s and %j offers %s', (module, btntype, its, texts) => {
  const buttons = buttonsOf(lineOf(module), btntype, { ...product, ...its })
  expect(buttons.map(({ text }) => text).join(' ')).toBe(texts)
})

it.each([
  [{}, 5, undefined],
  [{}, 6, '库存不足'],
  [{ limitdata: { ismemberlevel_limit: true, days: 30, limit_num: 2 } }, 1, '该商品30天内限购2件'],
])('%j: buying %i of 5 is told %s', (its, num, told) => {
  // Stock is compared first, and 5 of 5 still pass. The member limit then refuses even a single
  // piece.
  expect(refusalOf({ ...product, ...its }, { least: { num: 1 }, stock: 5 }, num)).toBe(told)
})
