/*
 * Checks how the price fields of a coupon decide the button, the endpoint and the question asked
 * before it is taken.
 */
import { expect, it, vi } from 'vitest'
import { App, type OpenPage } from '@/app'
import type { CouponRecord } from '@/records/coupon'
import { takeCoupon, wayToTake } from './take-coupon'

// The second row was shown at 20 points but costs 200 by now, so the question names 200. In the
// last row tokens are on with a count of 0: its points are ignored and nothing is asked.
it.each<[shown: Partial<CouponRecord>, now: Partial<CouponRecord>, string, string, string?]>([
  [{}, {}, '领取', 'getcoupon'],
  [{ score: '20' }, { score: 200 }, '兑换', 'getcoupon', '确定要消耗200积分兑换吗?'],
  [{ price: '9.90', score: 200 }, {}, '购买', 'buycoupon'],
  [{ use_tongzheng: 1, tongzheng: '50', price: 9 }, {}, '兑换', 'getcoupon', '确定要消耗50通证兑换吗?'],
  [{ use_tongzheng: '1', tongzheng: 0, score: 200 }, {}, '兑换', 'getcoupon'],
])('%j, %j by now: %s through %s, asked: %s', async (shown, now, button, endpoint, question) => {
  vi.spyOn(App, 'get').mockResolvedValue({ status: 1, coupon: now } as object)
  // Reset, or calls[0] would still be the question of an earlier row.
  const ask = vi.spyOn(App, 'confirm').mockReset().mockResolvedValue(true)
  const act = vi.fn()
  takeCoupon({ act } as unknown as OpenPage, { id: 1, name: '', type: 1, ...shown }, () => {})
  expect(wayToTake(shown as CouponRecord)).toBe(button)
  expect(act.mock.calls[0][0]).toBe(`ApiCoupon/${endpoint}`)
  await act.mock.calls[0][2].confirm?.()
  expect(ask.mock.calls[0]?.[0]).toBe(question)
})
