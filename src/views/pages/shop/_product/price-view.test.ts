/*
 * Checks the price area that `priceView` describes for plain, cost and member prices, with and
 * without a chosen spec. Each row lays its fields over one product of 39.00 with a market price of
 * 59.00, and `lineOf` flattens the view into a string in which a missing part leaves no word.
 */
import { expect, it } from 'vitest'
import { priceView, type ChosenPrice } from './price-view'
import type { ProductAnswer, ShopProduct } from '@/records/product-page'

const product: ShopProduct = {
  id: 1,
  name: '杯',
  pic: '',
  sell_price: '39.00',
  market_price: '59.00',
  min_price: '39.00',
  max_price: '39.00',
}
/**
 * Raising the top price alone makes `min_price` and `max_price` differ, which gives the span
 * 39.00-48.80 and adds 起 to the market price until a spec is chosen.
 */
const span = { max_price: '48.80' }
const dollars = { usdmin_price: '5.00', usdmax_price: '6.50' }
/**
 * `service_fee` only has to be above 0. The amounts shown are the least and the most: +2.00 alone,
 * +2.00-3.00 once `max_service_fee` is 3.00.
 */
const fee = { service_fee_switch: 1, service_fee: '2', min_service_fee: '2.00' }

/** The price area as one line. */
function lineOf(its: Partial<ShopProduct>, settings: Partial<ProductAnswer>, chosen?: ChosenPrice): string {
  const view = priceView({ product: { ...product, ...its }, ...settings }, '服务费', chosen)
  const { cost, price, notes = [], market, label, member, more = [] } = view
  // A member's price comes first when the viewer pays it (`own`) and after the market price
  // otherwise, so the word order tells the two cases apart.
  const words = [
    cost?.text,
    member?.own && `${member.level}￥${member.amount}`,
    view.dollars,
    price && price.tag + price.amount,
    ...notes,
    label,
    market && `(${market})`,
    member && !member.own && `${member.level}￥${member.amount}`,
    ...more.map(({ amount, text = '' }) => `￥${amount}${text}`),
  ]
  return words.filter(Boolean).join(' ')
}

/**
 * Cost and selling price each appear only when their hide switch equals 0, so an empty `shopset`
 * gives an empty line.
 */
const cost = (shopset: ProductAnswer['shopset']) => ({ custom: { show_price: 1 }, shopset })
/**
 * 1 and 2 lead to the member view, and only 2 tells a viewer with `is_vip` 0 the level's price; 3
 * shows nothing.
 */
const type = (price_show_type: string) => ({ sysset: { price_show_type } })

// In the member view a chosen 48.80 matches neither `min_price` nor `sell_price`, so the member
// price is dropped; a chosen 39 equals 39.00 and keeps it.
it.each<[string, Partial<ShopProduct>, Partial<ProductAnswer>, ChosenPrice?]>([
  ['￥39.00 (￥59.00)', {}, {}],
  ['￥39.00', { market_price: '39' }, {}],
  ['请先登录', { sell_price: '请先登录', min_price: '请先登录', max_price: '请先登录' }, {}],
  ['￥39.00-48.80 /只 (￥59.00起)', { ...span, product_unit: '只' }, {}],
  ['￥0.00-48.80 (￥59.00起)', { ...span, min_price: 0 }, {}],
  [
    '￥39.00 到手价 新品 (￥59.00)',
    { price_show: 2, price_show_text: '到手价', yingxiao_tag: { content: '新品' } },
    {},
  ],
  [
    '￥39.00 (￥59.00) ￥45.00 ￥36.00批发',
    {
      price_show: 1,
      sell_putongprice: '45.00',
      priceshows: [{ sell_price: '36.00', price_show_text: '批发' }],
    },
    {},
  ],
  ['￥39.00 +2.00服务费 (￥59.00)', fee, {}],
  ['￥39.00 +2.00-3.00服务费 (￥59.00)', { ...fee, max_service_fee: '3.00' }, {}],
  ['￥39.00 (￥59.00)', { ...fee, service_fee_switch: 0 }, {}],
  [
    '$5.00-6.50 ￥39.00-48.80 (￥59.00起)',
    { ...span, ...dollars, product_unit: '只' },
    { showprice_dollar: true },
  ],
  ['￥39.00 (￥59.00)', { usdmin_price: 0 }, { showprice_dollar: true }],
  ['￥48.80 (￥59.00)', { ...span, product_unit: '只' }, {}, { sell_price: '48.80' }],
  ['￥78.00 (￥98.00)', span, {}, { sell_price: 78, market_price: '98.00' }],
  ['￥78.00', span, {}, { sell_price: 78 }],

  ['', {}, cost({})],
  ['成本价：￥20.00', { cost_price: '20.00' }, cost({ hide_cost: '0', hide_sellprice: 1 })],
  [
    '进价20.00 售价39.00-48.80 /只 (￥59.00起)',
    { ...span, cost_price: '20.00', product_unit: '只' },
    cost({ hide_cost: 0, cost_name: '进价', hide_sellprice: 0, sellprice_name: '售价' }),
  ],
  [
    '￥48.80 (￥59.00)',
    { ...span, product_unit: '只' },
    cost({ hide_sellprice: 0 }),
    { sell_price: '48.80' },
  ],

  ['金卡￥35.00 ￥39.00', { is_vip: '1', lvprice: '1', level_name: '金卡', sell_price: '35.00' }, type('1')],
  ['￥39.00', { is_vip: '1', lvprice: '0' }, type('2')],
  [
    '￥39.00 (￥59.00) 金卡￥35.00',
    { is_vip: '0', lvprice: 1, level_name: '金卡', vip_price: '35.00' },
    type('2'),
  ],
  ['￥39.00 (￥59.00)', { is_vip: '0', lvprice: 1, vip_price: '35.00' }, type('1')],
  [
    '$5.00-6.50 ￥39.00-48.80 (￥59.00起)',
    { ...span, ...dollars, is_vip: '0' },
    { ...type('1'), showprice_dollar: 1 },
  ],
  ['￥48.80 (￥59.00)', { ...span, is_vip: '1', lvprice: '1' }, type('1'), { sell_price: '48.80' }],
  [
    '金卡￥35 ￥39.00',
    { is_vip: 1, lvprice: 1, level_name: '金卡', sell_price: 35 },
    type('1'),
    { sell_price: 39 },
  ],
  ['', {}, type('3')],
])('shows %j for %j with %j', (line, its, settings, chosen) => {
  expect(lineOf(its, settings, chosen)).toBe(line)
})
