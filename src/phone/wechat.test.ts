/*
 * Checks the calls to WeChat against a mocked plugin: the payment's data, its reports, and what
 * each call answers when the app stays silent. `pay` is shared and set by each test, while login,
 * sharing and mini programs never settle here. For those only the wait in `untilBack` can end the
 * call, so fake time decides the result.
 */
import { afterEach, describe, expect, it, vi } from 'vitest'
import { openMiniProgram, payWithWechat, shareToWechat, wechatCode } from './wechat'

const pay = vi.hoisted(() => vi.fn())
const silence = () => new Promise<never>(() => {})
vi.mock('@capgo/capacitor-wechat', () => ({
  CapacitorWechat: {
    initialize: async () => {},
    isInstalled: async () => ({ installed: true }),
    sendPaymentRequest: pay,
    auth: silence,
    share: silence,
    openMiniProgram: silence,
  },
}))
// On `web` a payment would go to the demo page and the other calls would fail before they reach
// the plugin.
vi.mock('./device', () => ({ platform: () => 'ios' }))
afterEach(() => vi.useRealTimers())

it('hands WeChat what the server sent, under the names of its kit', async () => {
  pay.mockResolvedValue(undefined)
  // The number must arrive as text, and `appid` must not arrive at all, as the comparison below
  // takes the whole object.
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

it.each([
  [{ code: '-2', message: 'User cancelled' }, 'cancelled'],
  [{ message: 'User cancelled the WeChat operation.' }, 'cancelled'],
  [{ code: '-1', message: 'WeChat error (-1)' }, 'unknown'],
])('%j is %s', async (failure, report) => {
  pay.mockRejectedValue(failure)
  expect(await payWithWechat({})).toBe(report)
})

describe('an app that says nothing', () => {
  const page = { title: '', summary: '', picture: '', link: '' }
  it.each<[string, () => Promise<unknown>, unknown]>([
    ['a payment', () => payWithWechat({}), 'unknown'],
    ['a login', wechatCode, undefined],
    ['sharing', () => shareToWechat('chat', page), undefined],
    ['a mini program', () => openMiniProgram('gh_1', ''), undefined],
  ])('ends %s a moment after the member is back, or has touched the app again', async (_, leave, answer) => {
    // Replaces the answer that an earlier test left in the shared mock.
    pay.mockImplementation(silence)
    for (const back of ['visibilitychange', 'touchstart']) {
      vi.useFakeTimers()
      const heard = vi.fn()
      leave().then(heard)
      // The plugin comes by a dynamic import, which fake time doesn't move. Without this wait the
      // event could fire before `untilBack` listens.
      await vi.dynamicImportSettled()
      await vi.advanceTimersByTimeAsync(60_000)
      expect(heard).not.toHaveBeenCalled()
      // Whatever else listens on the page wants to know where.
      document.dispatchEvent(Object.assign(new Event(back), { touches: [{ clientX: 0, clientY: 0 }] }))
      await vi.advanceTimersByTimeAsync(3000)
      expect(heard).toHaveBeenCalledWith(answer)
    }
  })
})
