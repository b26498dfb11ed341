import { expect, it, vi } from 'vitest'
import type { OpenPage } from '@/app'
import type { CouponRecord } from '@/records/coupon'
import { takeCoupon, wayToTake } from './take-coupon'

it.each<[Partial<CouponRecord>, string, string, string?]>([
  [{}, '领取', 'getcoupon'],
  [{ score: '200' }, '兑换', 'getcoupon', '确定要消耗200积分兑换吗?'],
  [{ price: '9.90', score: 200 }, '购买', 'buycoupon'],
  [{ use_tongzheng: 1, tongzheng: '50', price: 9 }, '兑换', 'getcoupon', '确定要消耗50通证兑换吗?'],
  [{ use_tongzheng: '1', tongzheng: 0, score: 200 }, '兑换', 'getcoupon'],
])('%j: %s through %s, asked: %s', (coupon, button, endpoint, confirm) => {
  const act = vi.fn()
  takeCoupon({ act } as unknown as OpenPage, { id: 1, name: '', type: 1, ...coupon }, () => {})
  expect(wayToTake(coupon as CouponRecord)).toBe(button)
  expect(act.mock.calls[0][0]).toBe(`ApiCoupon/${endpoint}`)
  expect(act.mock.calls[0][2].confirm).toBe(confirm)
})
