/*
 * Takes stored coupons of several kinds through the entry and back, and checks either the first
 * fault or what is sent.
 */
import { expect, it } from 'vitest'
import type { StaffCoupon } from '@/records/staff-coupon'
import { couponOf, entryOf, faultOf } from './coupon-entry'
import { kindOf } from './coupon-kinds'

/**
 * Holds worths that a given kind has no use for, so that each row also shows which of them are
 * left out.
 */
const common = {
  id: 7,
  name: '券',
  stock: '0',
  starttime: '2026-05-01 00:00:00',
  endtime: '2026-05-01',
  yxqdays: 3,
  products: [{ id: '1', name: '杯子' }],
  minprice: '0.00',
  money: '5.00',
  discount: '85',
  status: '0',
}

it.each<[Partial<StaffCoupon>, object | string]>([
  [{ type: 1 }, { money: '5.00', minprice: 0, starttime: '2026-05-01', status: 0 }],
  [{ type: '10' }, { discount: 85, minprice: 0 }],
  [{ type: 11, status: 1 }, { status: 1 }],
  // A pack comes from elsewhere: what it holds is left alone.
  [{ type: 20 }, { name: '券' }],
  [{ type: 10, discount: '0' }, '请输入 0.1 到 9.9 的折扣'],
  [{ type: 1, endtime: '2026-04-30' }, '结束日期不能早于开始日期'],
  [{ type: 11, products: '' }, '请添加可兑换的商品'],
])('a coupon that is saved as it came: %j', (coupon, expected) => {
  const entry = entryOf({ ...common, ...coupon } as StaffCoupon)
  const kind = kindOf(coupon.type)
  const fault = faultOf(entry, kind)
  if (typeof expected === 'string') return expect([fault].flat()[0]).toBe(expected)
  expect(fault).toBeFalsy()
  const sent = couponOf(entry, ['products'], kind)
  // The product came without a quantity, so 1 is filled in.
  expect(sent).toMatchObject({ ...expected, stock: '0', products: [{ id: '1', give_num: 1 }] })
  // `toMatchObject` overlooks surplus keys, so a worth that doesn't belong to the kind has to be
  // ruled out by its key.
  expect('money' in sent).toBe('money' in expected)
  expect('discount' in sent).toBe('discount' in expected)
})
