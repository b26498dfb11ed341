import { expect, it, vi } from 'vitest'
import { followAction } from './action-links'
import { globalData } from './global-data'
import { topPage } from './page-stack'

vi.mock('@/phone/http', () => ({ exchange: async () => '{"status":1}' }))

it.each([
  ['https://a.test/x?b=1', {}, ''],
  ['https://a.test/x?b=1', { encryptparamtype: 1 }, '&qelvar_aid=5&qelvar_mid=9'],
  ['https://a.test/x', { encryptparamtype: '1' }, '?qelvar_aid=5&qelvar_mid=9'],
  ['https://a.test/x', { encryptparamtype: 2, encryptparam: '' }, ''],
  [
    'https://a.test/x',
    { encryptparamtype: 2, encryptparam: 'k%2Bv=' },
    '?qelvar_aid=5&qelvar_mid=9&qelvar=k%2Bv=',
  ],
  ['https://a.test/ApiMpBind/mpbind?a=1', {}, '&mid=9'],
  ['url::https://a.test/x', { encryptparamtype: 1 }, ''],
])('%s, marked by %j, opens with "%s" behind it', async (link, initdata, mark) => {
  Object.assign(globalData, { aid: 5, mid: 9, initdata })
  await followAction(link)
  expect(topPage()!.path).toBe('pages/index/webView')
  expect(decodeURIComponent(topPage()!.opt.url)).toBe(link.replace('url::', '') + mark)
})
