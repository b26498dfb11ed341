/*
 * Checks the line text and the sum of an order, the first complaint about an incomplete one, and
 * how a handed-over address is put together.
 */
import { expect, it } from 'vitest'
import { faultOf, goodsPrice, newEntry, prodataOf, receiverOf } from './order-entry'

const line = (id: number, sell_price: number | string) => ({
  id,
  num: '1',
  product: { id: 7, name: '糖', pic: '' },
  guige: { id: id + 70, name: '', sell_price },
})
const lines = [line(1, '0.10'), line(2, 0.1), line(3, 100)]

it('orders at the prices agreed on, and adds them up without crumbs', () => {
  const entry = { prices: { 3: '0.1' } }
  expect(prodataOf(lines, entry)).toBe('7,71,1,0.10-7,72,1,0.1-7,73,1,0.1')
  expect(goodsPrice(lines, entry)).toBe(0.3)
})

const whole = newEntry({ name: '林', tel: '0571-1', regiondata: '浙江省/杭州市', address: '1 号' })
const draft = { hasMember: true, entry: whole, lines, total: '0', isPickup: false }
it.each([
  [{ hasMember: false, entry: newEntry() }, '请先选择会员'],
  [{ entry: newEntry({ name: '林', tel: '1' }), lines: [] }, '请先选择地区'],
  [{ entry: newEntry({ name: '林', tel: '1' }), lines: [], isPickup: true }, '请添加商品'],
  [{ lines: [line(1, '-5')] }, '请输入单价'],
  [{ entry: { ...whole, prices: { 1: '' } } }, '请输入单价'],
  [{ total: '' }, '请输入订单总价'],
  [{}, false],
])('%j: %s', (change, words) => {
  // A fault is either bare words or a pair that starts with them; flattening puts the words first
  // in both cases.
  expect([faultOf({ ...draft, ...change })].flat()[0]).toBe(words)
})

it.each([
  [1, '浙江省,杭州市', '浙江省杭州市文三路'],
  [1, '', '文三路'],
  [2, '浙江省', '文三路'],
] as const)('an address of kind %i in "%s" is %s', (type, area, address) => {
  const handed = { type, area, name: '林', tel: '1', regiondata: '//', address: '文三路' }
  expect(receiverOf(handed).address).toBe(address)
})
