import { expect, it, vi } from 'vitest'
import { exchange } from './http'

it('waits a minute at most, also where a request cannot be aborted', async () => {
  vi.useFakeTimers()
  vi.stubGlobal('fetch', () => new Promise(() => {}))
  const failed = vi.fn()
  exchange('POST', 'https://shop.test/', '{}').catch(failed)
  await vi.advanceTimersByTimeAsync(60_000)
  expect(failed).toHaveBeenCalled()
  vi.unstubAllGlobals()
  vi.useRealTimers()
})
