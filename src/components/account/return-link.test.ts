/*
 * Checks where a login leads, given the page it came from, and which merchant a dish menu belongs
 * to. `returnLink` also reads `qrcode` from the shared `globalData`, so the order of its checks is
 * tested along with the links it accepts.
 */
import { afterEach, expect, it } from 'vitest'
import { globalData } from '@/app/global-data'
import { merchantOf, returnLink } from './return-link'

// A code left behind would win over `frompage` in the tests that follow.
afterEach(() => {
  globalData.qrcode = ''
})

const checkout = '/pagesB/shop/buy?prodata=1,0,1'

// A missing slash is added in front, and a link that names no page of the app falls back to the
// user centre. So does the `webView` page because of its name, and `%E0%A4%A`, a cut-off escape
// that can't be decoded.
it.each<[string | undefined, string]>([
  [undefined, '/pages/my/usercenter'],
  [encodeURIComponent(checkout), checkout],
  ['pages/index/index', '/pages/index/index'],
  // An old path is led to its live place later.
  ['/pages/shop/buy?id=1', '/pages/shop/buy?id=1'],
  ['%E0%A4%A', '/pages/my/usercenter'],
  ...[
    'https://example.com/pages/index/index',
    '//example.com/pages/index/index',
    'javascript:alert(1)',
    'tel::10086',
    'tel:../pages/index/index',
    'url::https://example.com',
    '/pages/index/webView?url=https%3A%2F%2Fexample.com',
    '/pages/nowhere',
  ].map((link): [string, string] => [encodeURIComponent(link), '/pages/my/usercenter']),
])('%s leads to %s', (frompage, link) => {
  expect(returnLink(frompage)).toBe(link)
})

it('leads to a scanned code before anything else', () => {
  globalData.qrcode = 'a%20b'
  expect(returnLink(encodeURIComponent(checkout))).toBe('/pagesA/qrcode/index?code=a b')
})

// A `bid` counts only above 0 and on the dish menu's own path; a missing one becomes NaN, which
// fails the same comparison.
it.each([
  ['/restaurant/shop/index?bid=12&tableid=3', '12'],
  ['/restaurant/shop/index?bid=0', undefined],
  ['/restaurant/shop/index', undefined],
  ['/pages/shop/cart?bid=12', undefined],
])('%s belongs to the merchant %s', (frompage, bid) => {
  expect(merchantOf(frompage)).toBe(bid)
})
