/*
 * Checks what a subscription order offers in each state, how one delivery is told, and when there
 * is a next one to show.
 */
import { expect, it } from 'vitest'
import type { Deeds } from '@/components/orders/line-orders/deeds'
import type { CycleOrder, CycleStage } from '@/records/cycle'
import { listDeeds, stageOf, stageText } from './cycle-rules'

const order = (its: Partial<CycleOrder>): CycleOrder => ({ id: 7, bid: 0, ordernum: '1', status: 0, ...its })
/**
 * Deeds are either names or objects with a text, and may have falsy gaps between them; this makes
 * one line of them to compare.
 */
const named = (deeds: Deeds) =>
  deeds
    .filter((deed) => !!deed)
    .map((deed) => (typeof deed === 'string' ? deed : (deed as { text: string }).text))
    .join(' ')

it.each<[Partial<CycleOrder>, string]>([
  [{ status: '0' }, 'detail close pay'],
  [{ status: 1 }, 'detail refund 配送计划'],
  [{ status: 2, refund_status: 1 }, 'detail 配送计划'],
  [{ status: 3, iscomment: '0' }, 'detail 配送计划 review'],
  [{ status: 3, iscomment: 1 }, 'detail 配送计划 reviewed'],
  [{ status: 4 }, 'detail remove'],
])('%j offers "%s"', (its, deeds) => expect(named(listDeeds(order(its)))).toBe(deeds))

const stage: CycleStage = { cycle_number: 3, ps_date: '2026-12-30', status: '2' }

// An explicit `undefined` replaces the status of `stage`, so the state and the space before it
// fall away.
it.each<[Partial<CycleStage>, string]>([
  [{}, '第3/8期 2026-12-30 配送中'],
  [{ freight_type: 1 }, '第3/8期 2026-12-30 待提货'],
  [{ status: undefined }, '第3/8期 2026-12-30'],
])('a delivery with %j is told as "%s"', (its, text) => expect(stageText({ ...stage, ...its }, 8)).toBe(text))

it('has nothing to wait for before it is paid and after it is closed', () => {
  // Every order here carries a stage, so it is the status alone that decides: only 1 and 2 show
  // it.
  expect([0, 1, 2, 3, 4].map((status) => !!stageOf(order({ status, stage })))).toEqual([
    false,
    true,
    true,
    false,
    false,
  ])
})
