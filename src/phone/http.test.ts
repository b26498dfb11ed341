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

it('counts an answer that tells a fault as lost', async () => {
  vi.stubGlobal('fetch', async () => new Response('{"status":1}', { status: 502 }))
  await expect(exchange('POST', 'https://shop.test/', '{}')).rejects.toThrow('502')
  vi.unstubAllGlobals()
})
