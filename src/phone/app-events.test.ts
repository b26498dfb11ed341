/*
 * Counts how often a listener hears the link that started the app, with the phone and the kind of
 * page load faked. Hearing it twice would open the page twice, and hearing it after a reload would
 * follow it again.
 */
import { expect, it, vi } from 'vitest'
import { listenToPhone } from './app-events'
import { platform } from './device'

const url = 'https://shop.test/h5/1.html#/pages/shop/product?id=1'
vi.mock('./device', () => ({ platform: vi.fn() }))
vi.mock('@capacitor/app', () => ({
  App: {
    // iOS keeps the launch link until somebody listens.
    addListener: (event: string, hear: (data: object) => void) =>
      event === 'appUrlOpen' && platform() === 'ios' && hear({ url }),
    // Answers after a reload too, so the 0 has to come from the check of the navigation type.
    getLaunchUrl: async () => ({ url }),
  },
}))

it.each([
  ['android', 'navigate', 1],
  ['android', 'reload', 0],
  ['ios', 'navigate', 1],
] as const)('on %s after a %s the launch link is heard %i times', async (phone, type, times) => {
  vi.mocked(platform).mockReturnValue(phone)
  vi.spyOn(performance, 'getEntriesByType').mockReturnValue([{ type } as PerformanceNavigationTiming])
  const link = vi.fn()
  await listenToPhone({ link, foreground() {}, background() {}, back() {} })
  expect(link).toHaveBeenCalledTimes(times)
})
