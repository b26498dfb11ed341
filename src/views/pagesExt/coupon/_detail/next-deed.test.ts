/*
 * Walks through who looks at a coupon, how they came to it and what state it is in, and checks the
 * one deed offered. The rows hinge on `rid`: with it the page is about that record, without it
 * about the offer, where taking another goes before using one's own.
 */
import { expect, it } from 'vitest'
import type { CouponRecord, OwnCoupon } from '@/records/coupon'
import { nextDeed } from './next-deed'

const coupon = { id: 3, name: '', type: 1 }
/**
 * The limit is reached, so nothing more can be taken and the viewer's own record decides.
 */
const gone = { perlimit: 1, haveget: 1 }
const own = { id: 8, name: '', type: 1, mid: '5' }
const fromList = { rid: '8' }

it.each<[string, Partial<CouponRecord>, Partial<OwnCoupon> | undefined, object, string | undefined]>([
  ['on offer', {}, undefined, {}, 'take'],
  ['one’s own', {}, own, fromList, 'use'],
  ['one’s own link, opened again', {}, own, { rid: '8', pid: '5' }, 'use'],
  ['used', {}, { ...own, status: '1' }, fromList, undefined],
  ['a friend’s', {}, { ...own, mid: 6 }, { rid: '8', pid: '6' }, 'receive'],
  ['a friend’s, for a guest', {}, own, { rid: '8', pid: '5', mid: 0 }, 'receive'],
  ['a friend’s that doesn’t say so', {}, { ...own, mid: undefined }, { rid: '8', pid: '6' }, 'receive'],
  ['a friend’s that is spent', {}, { ...own, mid: 6, status: 2 }, { rid: '8', pid: '6' }, 'take'],
  ['another one of what is on offer', { perlimit: 2, haveget: 1 }, own, {}, 'take'],
  ['one’s own that doesn’t say so, in a shared offer', gone, { ...own, mid: undefined }, { pid: '6' }, 'use'],
  ['the last one allowed', gone, own, {}, 'use'],
  ['a pack', { type: 20, pack: [coupon] }, own, fromList, 'open'],
  ['a pack that doesn’t say what it holds', { type: 20 }, own, fromList, 'open'],
  ['what a store takes by its code', { type: 20 }, { ...own, hexiaoqr: 'a.png' }, fromList, 'show'],
  ['a count card', { type: '3' }, own, fromList, 'show'],
])('%s', (_, its, record, viewer, deed) => {
  // A row's explicit `mid: undefined` overrides the one in `own`. The owner is then `pid` if there
  // is a `rid` too, and otherwise the viewer.
  const found = nextDeed({ ...coupon, ...its }, record && { ...own, ...record }, { mid: 5, ...viewer })
  expect(found).toBe(deed)
})
