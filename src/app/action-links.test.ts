/*
 * Sends links through `goto`, with `followAction` plugged in as its `act`, and reads from the top
 * of the page stack where each one ended. The scanner and the HTTP exchange are mocked, and
 * `globalData` is set again before each case. The tables cover the marks added to an address, the
 * placeholders filled in or left alone, and the places to which scanned codes lead.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { followAction } from './action-links'
import { globalData } from './global-data'
import { goto, plugIn } from './navigation'
import { topPage } from './page-stack'
import { trustLinks } from './trusted-links'

const scan = vi.hoisted(() => vi.fn())
vi.mock('./scan', () => ({ scan }))
// Every request gets this one answer, which is where the 139 in the expected addresses comes from.
vi.mock('@/phone/http', () => ({ exchange: async () => '{"status":1,"data":{"tel":"139"}}' }))

beforeEach(() => {
  plugIn({ act: followAction })
  const menudata = {
    list: [{ pagePath: 'https://menu.test/[ID]', text: '', iconPath: '', selectedIconPath: '' }],
  }
  Object.assign(globalData, { pre_url: 'https://shop.test', aid: 5, mid: 9, initdata: {}, menudata })
  // The whole link counts, not its host: with `?u=1&t=` on the same host the placeholder stays
  // unfilled.
  trustLinks(['https://game.test/?t=[手机号]'])
})

it.each([
  ['https://shop.test/x?b=1', {}, ''],
  ['https://shop.test/x?b=1', { encryptparamtype: 1 }, '&qelvar_aid=5&qelvar_mid=9'],
  ['https://shop.test/x', { encryptparamtype: '1' }, '?qelvar_aid=5&qelvar_mid=9'],
  ['https://shop.test/x', { encryptparamtype: 2, encryptparam: '' }, ''],
  [
    'https://shop.test/x',
    { encryptparamtype: 2, encryptparam: 'k%2Bv=' },
    '?qelvar_aid=5&qelvar_mid=9&qelvar=k%2Bv=',
  ],
  ['https://shop.test/ApiMpBind/mpbind?a=1', {}, '&mid=9'],
  ['url::https://shop.test/x', { encryptparamtype: 1 }, ''],
  ['https://elsewhere.test/x', { encryptparamtype: 1 }, ''],
])('%s, marked by %j, opens with "%s" behind it', async (link, initdata, mark) => {
  Object.assign(globalData, { initdata })
  await goto(link)
  expect(topPage()!.path).toBe('pages/index/webView')
  // Decoding once undoes just the encoding of the `url` parameter, so `k%2Bv=` must still read the
  // same afterwards.
  expect(decodeURIComponent(topPage()!.opt.url)).toBe(link.replace('url::', '') + mark)
})

/**
 * Encoded twice, so that one layer is left after the test has decoded once.
 */
const nested = encodeURIComponent(encodeURIComponent('https://elsewhere.test/?t='))

it.each([
  ['https://shop.test/?t=[手机号]', 'https://shop.test/?t=139'],
  ['https://game.test/?t=[手机号]', 'https://game.test/?t=139'],
  ['https://menu.test/[ID]', 'https://menu.test/9'],
  ['https://game.test/?u=1&t=[手机号]', 'https://game.test/?u=1&t=[手机号]'],
  ['url::https://elsewhere.test/[ID]', 'https://elsewhere.test/[ID]'],
  ['https://shop.test@elsewhere.test/[ID]', 'https://shop.test@elsewhere.test/[ID]'],
  [`/pages/index/webView?x=%zz&url=${nested}[手机号]`, 'https%3A%2F%2Felsewhere.test%2F%3Ft%3D[手机号]'],
])('%s tells nobody but the operator who the member is', async (link, opened) => {
  await goto(link)
  expect(decodeURIComponent(topPage()!.opt.url)).toBe(opened)
})

it.each([
  ['6901234567892', '/pages/shop/prolist?keyword=6901234567892'],
  ['pages/shop/cart', '/pages/shop/cart'],
  ['https://shop.test/h5/5.html#/pages/shop/product?id=3', '/pages/shop/product?id=3'],
  ['https://elsewhere.test/', '/pages/index/webView?url=https%3A%2F%2Felsewhere.test%2F'],
  ['WIFI:S:home;T:WPA;P:1234;;', '/pages/index/index'],
  ['/pages/no/such', '/pages/index/index'],
])('the scanned code %s leads to %s', async (text, place) => {
  // Starts from the home page alone, since a code that leads nowhere must leave that page in
  // front.
  await goto('/pages/index/index', 'reLaunch')
  scan.mockResolvedValueOnce(text)
  await goto('scan::')
  expect(`/${topPage()!.path}${topPage()!.query}`).toBe(place)
})
