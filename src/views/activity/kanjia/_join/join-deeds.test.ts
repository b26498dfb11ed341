/*
 * Runs `deedsOf` on one bargain that each row alters, seen by a friend or by the member whose
 * bargain it is.
 */
import { expect, it } from 'vitest'
import type { BargainAnswer } from '@/components/goods/bargain/bargain-answers'
import { deedsOf } from './join-deeds'

type Its = Partial<BargainAnswer['joininfo'] & BargainAnswer>

// An order id of 0 counts as no order, so the ended bargain falls through to 'begin'.
it.each<[string, Its, string]>([
  ['a friend', {}, 'help'],
  ['who has helped', { ishelp: '1' }, 'begin'],
  ['a friend who comes too late', { status: 3 }, 'begin'],
  ['a friend when nothing is left to cut', { now_price: '5.00' }, 'begin'],
  ['the member', { isme: 1, ishelp: 1 }, 'invite buy'],
  ['the member at the lowest price', { isme: '1', now_price: 5 }, 'buy'],
  ['the member who has ordered', { isme: 1, status: 2, orderid: '8' }, 'order'],
  ['the member when it is over', { isme: 1, status: '3', orderid: 0 }, 'begin'],
])('%s (%j) can %s', (_, { isme = 0, ishelp = 0, ...its }, deeds) => {
  const product = { id: 1, name: '', pic: '', sell_price: 10, min_price: '5' }
  // 7.50 against a lowest price of 5 leaves something to cut; `its` is spread last so that a row
  // can replace price, status or order.
  const joininfo = { id: 2, now_price: '7.50', status: 1, ...its }
  expect(deedsOf({ product, joininfo, isme, ishelp }).join(' ')).toBe(deeds)
})
