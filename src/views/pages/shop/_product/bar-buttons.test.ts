/*
 * Checks which buttons `barButtons` offers for a product, and in which order. Each row lays its
 * own fields over a plain product with 8 in stock and its settings over the answer, then compares
 * the whole bar as one string: text, extra words in brackets, and the deed or else the link.
 */
import { expect, it } from 'vitest'
import { barButtons, type Vending } from './bar-buttons'
import type { ProductAnswer, ShopProduct } from '@/records/product-page'

/**
 * `isInline` wants both values; the number 1 and the string '2' pass alike because it compares
 * through `Number`.
 */
const inline = { custom: { product_guige_showtype: 1 }, shopset: { show_guigetype: '2' } }
/**
 * A pre-order needs the switch, no ordinary stock and some `yuding_stock`; the row that sets the
 * last to 0 gets the usual buy button back.
 */
const ahead = { shop_yuding: 1, yuding_stock: 5, stock: 0 }
const inquiry = { price_type: '1' }
const own = { custom: { product_xunjia_btn: 1 } }
const machine = { dgprodata: '1,101,3', devicedata: 'A01,3' }

it.each<[string, Partial<ShopProduct>, Partial<ProductAnswer>, Vending?]>([
  ['加入购物车:add 立即购买:buy', {}, {}],
  ['立即购买:buy', { freighttype: '3' }, {}],
  ['立即购买:buy', { product_type: 9, addcart_link_url: '/a' }, {}],
  [
    '收进篮子:/a 下单:/b',
    { addcart_name: '收进篮子', addcart_link_url: '/a', buybtn_name: '下单', buybtn_link_url: '/b' },
    {},
  ],
  ['加入购物车:add 预定:buy', ahead, {}],
  ['加入购物车:add 立即购买:buy', { ...ahead, yuding_stock: 0 }, {}],
  ['加入购物车:addChosen 立即购买:buyChosen', {}, inline],
  ['加入购物车:addChosen 预定:buy', ahead, inline],
  [
    '分享赚钱(赚￥2.00):share 立即购买(省￥3.00):buy',
    { commission: '2.00', jiesheng_money: '3.00' },
    { showjiesheng: 1 },
  ],
  ['立即购买:once', {}, { is_member_auto_addlogin: '1' }],
  ['联系TA:ask', inquiry, {}],
  ['', inquiry, own],
  ['问价:/ask', { ...inquiry, show_xunjia_btn: '1', xunjia_text: '问价', xunjia_btn_url: '/ask' }, own],
  ['立即购买:/pagesB/shop/buy?prodata=1,101,3&devicedata=A01,3', {}, {}, machine],
  ['立即购买:buy', {}, {}, { dgprodata: '1,101,3' }],
])('offers %s', (line, its, settings, vending) => {
  const product = { id: 1, name: '', pic: '', sell_price: 39, stock: 8, ...its }
  const buttons = barButtons({ product, ...settings }, product.stock, vending)
  const texts = buttons.map(
    ({ text, more, deed, link }) => `${text}${more ? `(${more})` : ''}:${deed ?? link}`,
  )
  expect(texts.join(' ')).toBe(line)
})
