/*
 * Runs one table through both the buttons and the next-step text of a package order, so that each
 * row shows what a state offers beside what it says.
 */
import { expect, it } from 'vitest'
import type { PackageOrder } from '@/records/package-order'
import { nextStep, packageDeeds } from './package-rules'

const parcel = { product_thali_deliver_type: '1', express_com: '青鸟速递', express_no: 'QN1' }
/**
 * Delivery type 0 takes "track" away although the parcel's number is still there, and its own text
 * replaces that number.
 */
const atSchool = { ...parcel, product_thali_deliver_type: 0 }
const pickup = { freight_type: '1' }

it.each<[Partial<PackageOrder>, deeds: string, next: string]>([
  [{ status: '0' }, 'close pay', ''],
  [{ status: 1 }, 'refund', '我们会尽快为您发货'],
  [{ status: 1, refund_status: 1 }, '', '退款申请正在审核'],
  [{ status: 1, refund_status: '2' }, '', '我们会尽快为您发货'],
  [{ status: 1, ...pickup }, 'refund code', '请尽快前往自提地点取货'],
  [{ status: 1, ...pickup, buytype: 0 }, 'refund', '请尽快前往自提地点取货'],
  [{ status: 2, ...parcel }, 'track refund receive', '发货信息：青鸟速递 QN1'],
  [{ status: 2, ...parcel, freight_type: 4, refund_status: 1 }, 'receive', '发货信息：青鸟速递 QN1'],
  [{ status: 2, ...atSchool, refund_status: '3' }, 'refund receive', '发货信息：到校领取'],
  [{ status: 3, ...parcel }, '', ''],
  [{ status: '4' }, 'remove', ''],
])('%j offers "%s" and says "%s"', (its, deeds, next) => {
  const order = { id: 7, bid: 0, ordernum: '1', status: 0, ...its }
  // Deeds that don't apply are falsy entries; without them the row also fixes the order of the
  // buttons.
  expect(packageDeeds(order).filter(Boolean).join(' ')).toBe(deeds)
  expect(nextStep(order)).toBe(next)
})
