/*
 * Checks what `payWithWechat` hands over and reports, and how long `untilBack` waits, with plugin
 * and platform mocked. The payment tests share one `pay`, whose answer each sets before it calls.
 * The last test needs no plugin: a promise that never settles and fake time drive it.
 */
import { afterEach, expect, it, vi } from 'vitest'
import { untilBack } from './payment'
import { payWithWechat } from './wechat'

const pay = vi.hoisted(() => vi.fn())
vi.mock('@capgo/capacitor-wechat', () => ({
  CapacitorWechat: { isInstalled: async () => ({ installed: true }), sendPaymentRequest: pay },
}))
vi.mock('./device', () => ({ platform: () => 'ios' }))
afterEach(() => vi.useRealTimers())

it('hands WeChat what the server sent, under the names of its kit', async () => {
  pay.mockResolvedValue(undefined)
  const sent = { appid: 'wx1', partnerid: '190', prepayid: 'wx20', noncestr: 'n', timestamp: 1700000000 }
  expect(await payWithWechat({ ...sent, package: 'Sign=WXPay', sign: 's' })).toBe('paid')
  expect(pay).toHaveBeenCalledWith({
    partnerId: '190',
    prepayId: 'wx20',
    nonceStr: 'n',
    timeStamp: '1700000000',
    package: 'Sign=WXPay',
    sign: 's',
  })
})

// Code or message is enough: -2 decides the first row, the opening words `User cancelled` the
// second, which has no code. -1 matches neither.
it.each([
  [{ code: '-2', message: 'User cancelled' }, 'cancelled'],
  [{ message: 'User cancelled the WeChat operation.' }, 'cancelled'],
  [{ code: '-1', message: 'WeChat error (-1)' }, 'unknown'],
])('%j is %s', async (failure, report) => {
  pay.mockRejectedValue(failure)
  expect(await payWithWechat({})).toBe(report)
})

it('waits no longer than a moment after the member is back from an app that says nothing', async () => {
  vi.useFakeTimers()
  const heard = vi.fn()
  untilBack(new Promise<string>(() => {}), 'unknown').then(heard)
  await vi.advanceTimersByTimeAsync(60_000)
  expect(heard).not.toHaveBeenCalled()
  // The patience of 2000 ms starts with this event, not with the call, so 3000 ms are enough.
  document.dispatchEvent(new Event('visibilitychange'))
  await vi.advanceTimersByTimeAsync(3000)
  expect(heard).toHaveBeenCalledWith('unknown')
})
