/*
 * Checks how permissions and positions are asked for on Android, with the phone's answers and the
 * dialogs mocked. `phoneAnswers` sets what the permission is before and after asking, and each
 * test then follows the result through `requestPermissions`, `getLocation` or `placeFinder`. What
 * the member is told matters as much as the value returned, so the calls of `alert` and `confirm`
 * are checked too.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { guardOf, openAppSettings, type PermissionState } from '@/phone/permissions'
import { currentPosition, NoPosition, type PositionFailure } from '@/phone/position'
import { androidPrivacy, requestPermissions } from './android-privacy'
import { alert, confirm } from './dialogs'
import { getLocation, placeFinder } from './location'

vi.mock('@/phone/device', () => ({ platform: () => 'android' }))
vi.mock('@/phone/permissions', () => ({ guardOf: vi.fn(), openAppSettings: vi.fn() }))
// Only `currentPosition` is replaced; `NoPosition` stays the real class, which the tests need to
// build failures.
vi.mock('@/phone/position', async (original) => ({ ...(await original()), currentPosition: vi.fn() }))
vi.mock('./dialogs', () => ({ alert: vi.fn(), confirm: vi.fn(async () => true) }))

/**
 * The banner as it stood when the phone was last asked. It is noted inside `ask`, since it is gone
 * again once the request has returned.
 */
let bannerWhileAsked: string | undefined

function phoneAnswers(answer: PermissionState, before: PermissionState = 'undetermined') {
  vi.mocked(guardOf).mockReturnValue({
    state: async () => before,
    ask: async () => {
      bannerWhileAsked = androidPrivacy.banner
      return answer
    },
  })
}

beforeEach(() => {
  // This empties the recorded calls but keeps the implementations, so `confirm` goes on answering
  // true. `androidPrivacy` is shared by the tests of this module and has to be reset by hand.
  vi.clearAllMocks()
  localStorage.clear()
  androidPrivacy.settled = {}
  phoneAnswers('granted')
})

it('explains a permission while the phone asks for it, until it is settled', async () => {
  phoneAnswers('refused')
  // 1 stands for granted, 0 for refused and -1 for refused for good.
  expect(await requestPermissions('CALL_PHONE')).toBe(0)
  expect([bannerWhileAsked, androidPrivacy.banner]).toEqual(['CALL_PHONE', undefined])
  phoneAnswers('granted')
  expect(await requestPermissions('CALL_PHONE')).toBe(1)
  await requestPermissions('CALL_PHONE')
  expect(bannerWhileAsked).toBeUndefined()
})

it('leads to the settings after a refusal for good', async () => {
  phoneAnswers('refused for good')
  expect(await requestPermissions('ACCESS_FINE_LOCATION')).toBe(-1)
  // The request may return before the dialog has been answered, so the opening of the settings is
  // waited for.
  await vi.waitFor(() => expect(openAppSettings).toHaveBeenCalled())
  expect(confirm).toHaveBeenCalledWith('操作权限已被拒绝，请手动前往设置', expect.anything())
  expect(await getLocation()).toBeUndefined()
  expect(currentPosition).not.toHaveBeenCalled()
})

it.each<[PositionFailure, string | undefined]>([
  ['refused', undefined],
  ['off', '请在系统设置中打开定位服务'],
  ['network', '获取位置信息失败，网络异常'],
  ['timeout', '获取位置信息失败，定位超时'],
  ['other', '获取位置信息失败: x'],
])('prefers the last known position to none when the phone fails: %s', async (reason, told) => {
  // Three rounds: a failure with nothing known gives undefined, a success gives the position, and
  // a second failure gives that same position again.
  const known = { latitude: 30.2, longitude: 120.1 }
  vi.mocked(currentPosition).mockRejectedValueOnce(new NoPosition(reason, ': x'))
  expect(await getLocation()).toBeUndefined()
  vi.mocked(currentPosition).mockResolvedValueOnce(known)
  expect(await getLocation()).toEqual(known)
  vi.mocked(currentPosition).mockRejectedValueOnce(new NoPosition(reason, ': x'))
  expect(await getLocation()).toEqual(known)
  // Both failures are told, even the one where a known position could be returned; a refusal is
  // not told here at all.
  expect(vi.mocked(alert).mock.calls).toEqual(told ? [[told, '提示'], [told, '提示']] : []) // prettier-ignore
})

it('a page asks for the permission when it opens, not with each further load', async () => {
  phoneAnswers('refused for good', 'refused for good')
  const findPlace = placeFinder()
  expect([await findPlace(), await findPlace()]).toEqual([undefined, undefined])
  // Two searches, but one dialog: the second gives undefined without asking again. The same finder
  // still notices a permission granted later, as the third search shows.
  expect(confirm).toHaveBeenCalledTimes(1)
  // It has been allowed in the settings meanwhile.
  phoneAnswers('granted', 'granted')
  vi.mocked(currentPosition).mockResolvedValueOnce({ latitude: 30.2, longitude: 120.1 })
  expect(await findPlace()).toBeTruthy()
})
