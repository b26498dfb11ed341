/*
 * Checks that changeOf names what differs between a held order and the same order overlaid with
 * each row's changes, and gives undefined where values are equal or only one side tells them.
 */
import { expect, it } from 'vitest'
import { changeOf } from './as-held'

const held = {
  status: 1,
  totalprice: '40.00',
  address: '文三路 9 号',
  remark: undefined,
  prolist: [{ id: 1, num: 3 }],
}

it.each<[what: string, now: object, change: string | undefined]>([
  ['nothing', { totalprice: 40, refund_money: '0.00' }, undefined],
  ['what only one of both tells', { address: undefined, tel: '13800000001' }, undefined],
  ['the buyer wants something back', { refund_status: '1' }, '退款'],
  ['one of three has gone back', { prolist: [{ id: '1', num: 3, refund_num: 1 }] }, '商品'],
  ['another price', { totalprice: '36' }, '金额'],
  ['another place', { address: '江南大道 5 号' }, '地址'],
  ['a colleague has sent it', { status: 2 }, '状态'],
  ['a colleague has written something', { remark: '先别发' }, '备注'],
])('an order since the staff got it: %s', (_, now, change) => {
  expect(changeOf(held, { ...held, ...now })).toBe(change)
  // With only an id held, status is undefined, so changeOf returns before it compares anything.
  expect(changeOf({ id: 7 }, { ...held, ...now })).toBeUndefined()
})
