/*
 * Tests requests at their limits: one that never ends, one answered with a fault, and a file too
 * long to be sent as one text. `fetch`, the platform and the shell's plugin are faked.
 */
import { expect, it, vi } from 'vitest'
import { platform } from './device'
import { exchange, sendFile } from './http'

vi.mock('./device', () => ({ platform: vi.fn(() => 'web') }))
const registerPlugin = vi.hoisted(() => vi.fn())
vi.mock('@capacitor/core', () => ({ registerPlugin }))

it('waits a minute at most, also where a request cannot be aborted', async () => {
  vi.useFakeTimers()
  // Never settles and ignores the abort signal, so only the timer's own rejection can end the
  // wait.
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
  // `fetch` itself resolves on a 502; the status has to be turned into a failure.
  await expect(exchange('POST', 'https://shop.test/', '{}')).rejects.toThrow('502')
  vi.unstubAllGlobals()
})

it('hands a long film to the phone in pieces, as the field of a form', async () => {
  const sent: string[] = []
  vi.mocked(platform).mockReturnValue('android')
  registerPlugin.mockReturnValue({
    // `atob` gives one character per byte, so the decoded pieces can simply be joined.
    add: async ({ piece }: { piece: string }) => void sent.push(atob(piece)),
    send: async () => ({ status: 200, text: '{"status":1}' }),
  })
  const body = new FormData()
  body.append('file', new File(['x'.repeat(10e6)], 'a"b.mp4', { type: 'video/mp4' }))
  expect(await sendFile('https://shop.test/', body, () => {})).toBe('{"status":1}')
  // 10e6 bytes and the form around them, cut every 3e6, make four pieces.
  expect(sent.length).toBeGreaterThan(3)
  const form = sent.join('')
  expect(form).toMatch(/^--(\S+)\r\nContent-Disposition: form-data; name="file"; filename="a_b.mp4"\r\n/)
  expect(form.match(/x+/)![0]).toHaveLength(10e6)
})
