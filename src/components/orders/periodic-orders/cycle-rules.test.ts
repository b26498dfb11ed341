/*
 * Checks the buttons that a periodic order offers in its list, and the line about the delivery its
 * buyer waits for.
 */
import { expect, it } from 'vitest'
import { named } from '@/components/orders/line-orders/named-for-test'
import type { CycleOrder } from '@/records/cycle'
import { listDeeds, waitingFor } from './cycle-rules'

const order = (its: Partial<CycleOrder>): CycleOrder => ({ id: 7, bid: 0, ordernum: '1', status: 0, ...its })

it.each<[Partial<CycleOrder>, string]>([
  [{ status: '0' }, 'detail close pay'],
  [{ status: 1 }, 'detail refund 配送计划'],
  [{ status: 2, refund_status: 1 }, 'detail 配送计划'],
  [{ status: 3, iscomment: '0' }, 'detail 配送计划 review'],
  [{ status: 3, iscomment: 1 }, 'detail 配送计划 reviewed'],
  [{ status: 4 }, 'detail remove'],
])('%j offers "%s"', (its, deeds) => expect(named(listDeeds(order(its)))).toBe(deeds))

/**
 * It has no `freight_type` of its own, so the order's decides between the words for bringing and
 * for fetching.
 */
const stage = { cycle_number: 3, ps_date: '2026-12-30', status: '2' }

// The stage's status picks the word, but the order's decides whether there is a line at all: at 0
// and 3 it stays empty although a stage is there.
it.each<[Partial<CycleOrder>, string]>([
  [{ status: 2 }, '第3/8期 2026-12-30 配送中'],
  [{ status: 2, freight_type: '1' }, '第3/8期 2026-12-30 待提货'],
  [{ status: 1, stage: { ...stage, status: 1 } }, '第3/8期 2026-12-30 待配送'],
  [{ status: 2, stage: '' }, ''],
  [{ status: 0 }, ''],
  [{ status: 3 }, ''],
])('who has ordered %j waits for "%s"', (its, told) =>
  expect(waitingFor(order({ qsnum: 8, stage, ...its }))).toBe(told),
)
