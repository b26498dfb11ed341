/*
 * Pins down which deeds an order offers, and in what order, as one string of names and button
 * texts. Each case lays a few fields over a basic order and passes it to the rules for parcels,
 * bookings, meals, classes or stays. Numbers and numeric strings are mixed on purpose of the
 * cases, as both must count alike.
 */
import { expect, it } from 'vitest'
import { mealDeeds } from '@/components/back-office/restaurant/staff-meals'
import { familyOf } from '@/components/restaurant/family'
import { bookingDeeds } from './booking-deeds'
import { classDeeds } from './class-deeds'
import { staffDeeds, type Deeds } from './staff-deeds'
import { isOver, paidForStay } from './stay-deeds'
import { totalWord, type StaffOrder } from './staff-order'

/**
 * Cases state only what differs from an unpaid order; their fields are spread last and so win.
 */
const order = (its: Partial<StaffOrder>): StaffOrder => ({ id: 7, bid: 0, ordernum: '1', status: 0, ...its })

/** From left to right; what comes next stands last. */
const named = (deeds: Deeds) =>
  deeds
    .filter((deed) => deed !== false)
    .map((deed) => (typeof deed === 'string' ? deed : deed.text))
    .join(' ')

// A pending refund or an open team replaces the usual deeds of a paid order, while refund status 3
// leaves shipping on offer.
it.each<[Partial<StaffOrder>, string]>([
  [{ status: '0' }, 'remark close paid price'],
  [{ status: 1 }, 'remark ship'],
  [{ status: '1', freight_type: '1' }, 'remark verify'],
  // A store brings it, or its buyer comes.
  [{ status: 1, freight_type: 5 }, 'remark verify ship'],
  [{ status: 1, refund_status: '1' }, 'remark refuse accept'],
  [{ status: 1, refund_status: 3 }, 'remark ship'],
  [{ status: '1', team: { status: '1' } }, 'remark'],
  [{ status: 1, team: { status: 2 } }, 'remark ship'],
  [{ status: 2 }, 'remark'],
  [{ status: '8' }, 'remark verify'],
  [{ status: 3 }, 'remark remove'],
])('%j offers "%s"', (its, deeds) => expect(named(staffDeeds(order(its)))).toBe(deeds))

// The same addmoney of 20 with addmoneyStatus 0 offers 修改差价 under sign '1' but not under '0'.
it.each<[object, yuyue_sign: unknown, string]>([
  [{ status: 1 }, 1, 'remark 派单'],
  [{ status: 1, worker_orderid: 5, worker: { status: '1' } }, 1, 'remark 改派'],
  [{ status: 1, refund_status: 2, refund_money: '99.00', totalprice: 99 }, 1, 'remark'],
  [{ status: 2, addmoney: '0.00' }, true, 'remark 补余款 verify'],
  [{ status: 2, addmoney: '20', addmoneyStatus: '0' }, '1', 'remark 修改差价 verify'],
  [{ status: 2, addmoney: '20', addmoneyStatus: 1 }, 1, 'remark verify'],
  [{ status: 2, addmoney: '20', addmoneyStatus: 0 }, '0', 'remark verify'],
])('the booking %j with %j offers "%s"', (its, yuyue_sign, deeds) =>
  expect(named(bookingDeeds(order(its), { yuyue_sign }))).toBe(deeds),
)

it('a meal that is fetched is checked by its code, once an answer of the page has said so', () => {
  const meal = { ...order({ status: 2, freight_type: 1 }), prolist: [] }
  const page = () => mealDeeds(familyOf('restaurant/takeaway/orderlist'))
  const deeds = page()
  // The order of the answers matters: the third is empty again, yet still gives verify because the
  // second has been remembered.
  const shown = [{}, { goods_hexiao_status: true }, {}].map((answer) => named(deeds(meal, answer)))
  expect(shown).toEqual(['remark 完成', 'remark verify', 'remark verify'])
  // A new call of page() starts without that memory.
  expect(named(page()(meal, {}))).toBe('remark 完成')
})

// Only under model 2 does a remaining count hold the check back: '10' hides it, 0 shows it.
it.each<[object, string]>([
  [{ yuyue_model: 1, surpluskechengnum: 1 }, 'remark verify'],
  [{ yuyue_model: '2', surpluskechengnum: '10' }, 'remark'],
  [{ yuyue_model: 2, surpluskechengnum: 0 }, 'remark verify'],
])('the paid class %j offers "%s"', (its, deeds) =>
  expect(named(classDeeds(order({ status: 1, ...its })))).toBe(deeds),
)

// A closed stay counts as paid only with a paytime, so -1 reads 应付 without one and 实付 with it.
it.each<[Partial<StaffOrder>, total: string, over: boolean]>([
  [{ status: '0' }, '应付', false],
  [{ status: 3, paytime: '9:00' }, '实付', false],
  [{ status: 4, paytime: '9:00' }, '实付', true],
  [{ status: '-1' }, '应付', true],
  [{ status: -1, paytime: '9:00' }, '实付', true],
])('the total of the stay %j is %s; it is over: %s', (its, total, over) => {
  expect([paidForStay(order(its)), isOver(order(its))]).toEqual([total, over])
})

// Both orders carry the same paytype; the id '4' alone lets it replace the usual word.
it('what is paid when it comes isn’t called paid in a list', () => {
  const words = ['1', '4'].map((paytypeid) => totalWord(order({ status: 1, paytypeid, paytype: '货到付款' })))
  expect(words).toEqual(['实付', '货到付款'])
})
