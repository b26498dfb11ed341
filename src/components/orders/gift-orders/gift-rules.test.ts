/*
 * Checks what a gift order is called, which buttons it offers, and how its items are marked and
 * counted.
 */
import { expect, it } from 'vitest'
import { giftDeeds, giftState, leftOf, markOf, type BagItem, type GiftBagOrder } from './gift-rules'

const bag = { id: 1, proid: 1, bid: 0, pic: '', name: '', sell_price: 1, num: '2' }
const order = (its: Partial<GiftBagOrder>) => ({ id: 1, bid: 0, ordernum: '', status: 0, ...its })

// The last two columns are the marks of an item with its own code and of one without; left out, no
// mark is expected. A paid order needs `hexiao_qr` for its button, while an item's mark depends on
// its own code.
it.each<[state: string, its: Partial<GiftBagOrder>, deeds: string[], coded?: string, plain?: string]>([
  ['待付款', { status: '0' }, ['close', 'pay']],
  ['待核销', { status: 1, hexiao_qr: '/qr' }, ['code'], 'code'],
  ['待核销', { status: '1' }, [], 'code'],
  ['待核销', { status: 2, hexiao_qr: '/qr' }, ['code'], 'code'],
  ['已核销', { status: 3, hexiao_qr: '/qr' }, [], undefined, 'used'],
  ['已关闭', { status: 4 }, ['remove']],
])('%s: %o', (state, its, deeds, coded, plain) => {
  expect(giftState(order(its))).toBe(state)
  expect(giftDeeds(order(its)).filter(Boolean)).toEqual(deeds)
  expect(markOf(order(its), { ...bag, hexiao_code: 'L1' })).toBe(coded)
  expect(markOf(order(its), bag)).toBe(plain)
})

// A missing count means none handed over: 2 - 0 leaves 2.
it.each<[BagItem['hexiao_num'], number]>([
  [undefined, 2],
  ['1', 1],
  [2, 0],
])('with %s handed over %i are left', (hexiao_num, left) => expect(leftOf({ ...bag, hexiao_num })).toBe(left))
