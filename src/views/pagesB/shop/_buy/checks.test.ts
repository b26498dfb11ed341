/*
 * Checks what stops an order and what is sent for it. The helper draft makes the checkout, the
 * choices and the prices from a few words per shop, and faultOf and bodyOf are run on the result.
 * The last test looks at the lines alone.
 */
import { expect, it } from 'vitest'
import type { Fault } from '@/app'
import { bodyOf } from './body'
import { faultOf } from './checks'
import { newOrderChoice, newShopChoice, type Buyer, type Evaluation, type ShopChoice } from './choices'
import { prodataOf } from './lines'
import { pricesOf } from './prices'
import type { Checkout } from '@/records/shop-checkout'
import { checkout, chosen, line, shop } from './samples'

/**
 * The option of a shop has the id 1, which is why the stores, companies and forms chosen below are
 * kept under 1.
 */
const option = (more: object) => [{ id: 1, name: '', pstype: 0, freight_price: 0, ...more }]
const address = { id: 5, name: '', tel: '', area: '', address: '' }
const pickup = { pstype: 1, storedata: [{ id: 5, name: '' }] }
const time = { title: '上午', value: '9' }
const timed = { pstimeset: 1, pstimeArr: [time] }
const name = { key: 'input', val1: '称呼', val3: 1 }
const floor = { key: 'selector', val1: '楼层', val2: ['一楼', '二楼'], val3: 1 }

/**
 * Each option gets a shop of its own, with its place in the list as bid. What comes in more is
 * laid over the address, so a row can take it away with [].
 */
function draft(options: object[], shops: Partial<ShopChoice>[], buyer = {}, more: Partial<Checkout> = {}) {
  const shopList = options.map((more, bid) => shop(bid, 10, { freightList: option(more) }))
  const order = checkout(shopList, { address, ...more })
  const choice = chosen(shops, { buyer: { ...newOrderChoice().buyer, ...buyer } })
  return { checkout: order, choice, prices: pricesOf(order, choice) }
}

// A fault is a message alone, or a message with the field and the key of the shop. A name of one
// blank counts as missing, and a phone number is checked for a pickup but not where the contact
// isn't asked for. With faults in both shops, the first shop's is told. The company 乙 isn't
// offered, and 甲 was chosen under another option.
it.each<[Fault, object[], Partial<ShopChoice>[], Partial<Buyer>?, Partial<Checkout>?]>([
  [undefined, [{}], [{}]],
  ['请先阅读并同意协议', [{}], [{}], {}, { ishand: 1, hwset: { content: '' }, address: [] }],
  ['请选择收货地址', [{}], [{}], { tel: '1' }, { address: [], contact_require: 1 }],
  [undefined, [pickup], [{}], {}, { address: [] }],
  [['无可自提门店', undefined, '0'], [{ pstype: 1 }], [{}]],
  [['请填写联系人信息', '联系人'], [{}], [{}], { linkman: ' ', tel: '1' }, { contact_require: '1' }],
  [['请填写正确的手机号', '联系电话'], [pickup], [{}], { tel: '1381234567' }],
  [undefined, [pickup], [{}], { tel: '+8613812345678' }],
  [undefined, [{}], [{}], { tel: 'not shown' }],
  [
    ['请选择取货时间', undefined, '1'],
    [timed, { ...timed, ...pickup }],
    [{ time }, {}],
  ],
  [
    ['称呼 必填', name, '0'],
    [{ ...timed, formdata: [name] }, timed],
    [{ time }, {}],
  ],
  [['楼层 必选', floor, '0'], [{ formdata: [floor] }], [{}]],
  [
    ['请选择物流', undefined, '0'],
    [{ pstype: 11, type11pricedata: [{ name: '甲', price: 1 }] }],
    [{ companies: { 1: '乙', 2: '甲' } }],
  ],
])('%s: %j %j %j %j', (fault, options, shops, buyer, more) => {
  expect(faultOf(draft(options, shops, buyer, more))).toEqual(fault)
})

// The entries add up in one evaluation object, so each round keeps what was filled in before and
// the next gap is told. An address without a dot after the @ is refused.
it('asks for one missing detail of an evaluation after the other', () => {
  const evaluation = newOrderChoice().buyer.evaluation
  const told: Fault[] = []
  const entries: Partial<Evaluation>[] = [
    {},
    { pcemail: 'a@b' },
    { pcemail: 'a@b.cn' },
    { age: '1990-01-01' },
    { gender: '女' },
    { school: '一中', education: '本科', enrol: '2010' },
    { major: '数学' },
  ]
  for (const entry of entries) {
    Object.assign(evaluation, entry)
    told.push(faultOf(draft([{}], [{}], { evaluation }, { is_pingce: 1 })))
  }
  expect(told).toEqual([
    '请填写邮箱',
    '邮箱有误，请重填',
    '请选择生日',
    '请选择性别',
    '请填写学校',
    '请填写专业',
    undefined,
  ])
})

it('sends ids, and no address where none is needed', () => {
  const stores = [
    { id: 31, name: '' },
    { id: 32, name: '' },
  ]
  const companies = [
    { name: '甲', price: 1 },
    { name: '乙', price: 1 },
  ]
  // The store chosen as '32' is found as 32, while the one kept under 5 belongs to no option here.
  // The old form entry isn't sent, since the option has no fields.
  const order = draft(
    [
      { pstype: 1, storedata: stores },
      { pstype: 3, ...timed },
    ],
    [{ stores: { 1: '32', 5: 31 } }, { time, forms: { 1: { form0: 'old' } } }],
  )
  expect(bodyOf(order, {}, {})).toMatchObject({
    addressid: 0,
    buydata: [
      { bid: 0, freight_id: 1, storeid: 32, freight_time: '', couponrid: '', cuxiaoid: '' },
      { bid: 1, storeid: 0, freight_time: '9', formdata: {}, weightids: {} },
    ],
  })
  // A company goes by its place in the list, so 甲 is 0. This option ships, so the address is sent
  // too.
  const shipped = draft([{ pstype: 11, type11pricedata: companies }], [{ companies: { 1: '甲' } }])
  expect(bodyOf(shipped, {}, {})).toMatchObject({ addressid: 5, buydata: [{ type11key: 0 }] })
})

it.each([
  [{}, '1,100,1'],
  [{ 0: { id: 7 } }, '1,100,2,7-2,200,1,8'],
  [{ 1: undefined }, '1,100,2,0-2,200,1,0'],
])('with the prescriptions %j the lines are %s', (glasses, prodata) => {
  // The second line brings prescription 8 along. It stays when 7 is chosen for the line at place
  // 0, and an undefined choice at place 1 turns it into 0.
  const worn = { has_glassrecord: 1, glassrecord: { id: 8 } }
  const glassesShop = shop(0, 30, { prodata: [line(1, 10, 2), line(2, 10, 1, worn)] })
  expect(prodataOf(glassesShop, { ...newShopChoice(), glasses })).toBe(prodata)
})
