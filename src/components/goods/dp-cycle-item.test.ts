/*
 * Draws a periodic product, once with prices and once on inquiry, and compares its words with all
 * whitespace removed.
 */
import { expect, it } from 'vitest'
import { drawForTest } from '@/app/draw-for-test'
import DpCycleItem from './dp-cycle-item.vue'

it.each([
  [{ sell_price: '39.00', market_price: '48.00' }, '鲜奶￥39.00￥48.00每周两次已售7件'],
  [{ sell_price: 0, price_type: 1, xunjia_text: '问价' }, '鲜奶询价问价每周两次已售7件'],
])('a periodic product with %j reads %s, whatever the shop shows of its goods', (own, words) => {
  const product = { id: 7, name: '鲜奶', pic: '', ps_cycle_title: '每周两次', sales: 7, ...own }
  const look = { price_tag: '会员价', price_color: 'red', xunjia_type: 1, xunjia_btn_bgcolor: 'red' }
  const screen = drawForTest(DpCycleItem, { data: [{ ...product, ...look }] })
  expect(screen.textContent!.replace(/\s/g, '')).toBe(words)
  // A colour wouldn't show in the text, so the markup is searched for it.
  expect(screen.innerHTML).not.toContain('red')
})
