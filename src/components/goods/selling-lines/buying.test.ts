/*
 * Checks how the purchase dialog sells its lines: the quantity limits, the buttons for a
 * `btntype`, and the reason for a refusal. Cases lay their fields over one product with a minimum
 * of 2 and at most 5 per order, and a spec with 20 in stock.
 */
import { describe, expect, it } from 'vitest'
import type { ProductRecord, SpecRecord } from '@/records/product'
import { buttonsOf, refusalOf, rulesOf, type DialogLine } from './buying'

const product: ProductRecord = { id: 1, name: '', pic: '', sell_price: 0, limit_start: '2', perlimitdan: '5' }
const spec: SpecRecord = { id: 2, name: '', sell_price: 0, stock: '20' }

describe('quantities', () => {
  // `toMatchObject` compares only the fields that a case names, so `{ stock: 10 }` says nothing of
  // the minimum. That 10 is the larger of the spec's 0 and the `yuding_stock`, which counts only
  // with `shop_yuding` on and only for lines that use `stockOf`.
  it.each<[DialogLine, Partial<ProductRecord>, Partial<SpecRecord>, object]>([
    [
      'shop',
      {},
      {},
      { least: { num: 2, told: '该商品2件起售' }, stock: 20, most: { num: 5, told: '每单限购5件' } },
    ],
    ['shop', { perlimitdan: 0 }, { limit_start: 3 }, { least: { num: 3, told: '该规格3件起售' }, stock: 20 }],
    ['shop', { limit_start: '' }, { stock: 0 }, { least: { num: 1 }, stock: 0 }],
    ['shop', { shop_yuding: 1, yuding_stock: 10 }, { stock: 0 }, { stock: 10 }],
    ['shop', { shop_yuding: 0, yuding_stock: 10 }, { stock: 0 }, { stock: 0 }],
    ['restaurant_shop', { shop_yuding: 1, yuding_stock: 10 }, { stock: 0 }, { stock: 0 }],
    ['tuangou', { stock: 7 }, { stock: 3, limit_start: 4 }, { least: { num: 2 }, stock: 7 }],
    ['yuyue', { minbuynum: 3 }, { limit_start: 4 }, { least: { num: 3, told: '该服务最少购买3份' } }],
    [
      'huodongbaoming',
      { perlimit: 3 },
      {},
      { least: { num: 1 }, most: { num: 3, told: '该服务最多购买3份' } },
    ],
    ['purchaseorder', {}, { stock: 0 }, { least: { num: 1 } }],
  ])('%s %j %j', (line, its, own, limits) => {
    expect(rulesOf(line).limits({ ...product, ...its }, { ...spec, ...own })).toMatchObject(limits)
  })

  // The spec has no minimum here, so the product's "2" is the start, while the limits of this line
  // still allow 1.
  it('purchase orders begin at the minimum and go below it', () => {
    expect(rulesOf('purchaseorder').start!(product, spec)).toBe(2)
  })
})

// A `freighttype` of 3 takes the cart button out of a pair, but a button that stands alone stays,
// whatever the product.
it.each<[DialogLine, number | string, Partial<ProductRecord>, string]>([
  ['shop', 0, {}, '加入购物车 立即购买'],
  ['shop', '0', { freighttype: '3' }, '立即购买'],
  ['shop', '1', { freighttype: 3 }, '确定'],
  ['yuyue', 0, {}, '加入购物车 立即预约'],
  ['tuangou', 0, {}, '确定'],
  ['collage', 2, {}, '下一步'],
  ['collage', 3, {}, '确定'],
])('%s with btntype %s and %j offers %s', (line, btntype, its, texts) => {
  const buttons = buttonsOf(rulesOf(line), btntype, { ...product, ...its })
  expect(buttons.map(({ text }) => text).join(' ')).toBe(texts)
})

/**
 * `limitdata` is heeded only by lines with `levelLimit`: seckill takes it over from shop, tuangou
 * lacks it. Buying 21 of 20 passes for yuyue because its limits name no stock, and for scoreshop
 * because it is `unheld`.
 */
const held = { limitdata: { ismemberlevel_limit: true, days: 30, limit_num: 2 } }
it.each<[DialogLine, Partial<ProductRecord>, number, string | undefined]>([
  ['shop', {}, 20, undefined],
  ['shop', {}, 21, '库存不足'],
  ['seckill', held, 1, '该商品30天内限购2件'],
  ['tuangou', held, 1, undefined],
  ['yuyue', held, 21, undefined],
  ['scoreshop', {}, 21, undefined],
])('%s %j: buying %i of 20 is told %s', (line, its, num, told) => {
  expect(refusalOf(rulesOf(line), { ...product, stock: 20, ...its }, spec, num)).toBe(told)
})
