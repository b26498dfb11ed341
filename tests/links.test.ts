/*
 * Checks where links lead, whoever wrote them: addresses from an answer, links in rich text,
 * uploaded pages and return addresses. The first test concerns the opening of a link instead,
 * whose data must be asked for before the app's script has loaded. The others check both sides,
 * that good links arrive and that bad ones change neither the page nor its title.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

/** Follows a link as a page of the app does. */
async function follow(customer: Customer, link: string) {
  // The product request serves as the carrier: its answer sends the app on to the link. It has to
  // be set before the page is opened.
  await customer.next('ApiShop/product', { status: -3, url: link })
  await customer.open('/pages/shop/product?id=1')
}

it.each([
  ['/pages/index/index', 'ApiIndex/index', '小满生活'],
  ['/pages/index/login?checknickname=1', 'ApiIndex/login', '立即注册'],
  ['/pages/shop/product?id=1&pid=3', 'ApiShop/product', '立即购买'],
  ['/pages/article/detail?id=1', 'ApiArticle/detail', '评论'],
  ['/restaurant/shop/index?tableId=2', 'ApiRestaurantShop/index', '点餐'],
])('a visit to %s asks for it before the app has come, and once', async (link, endpoint, words) => {
  const customer = await Customer.ready()
  let come = () => {}
  // The promise runs its function at once, so come is the real release from here on, and the app's
  // script waits until it is called.
  const held = new Promise<void>((end) => (come = end))
  await customer.screen.route(/assets\/app-.*js/, async (route) => {
    await held
    await route.continue()
  })
  // Not awaited yet, as opening could wait for the very script that only come() lets through.
  const opened = customer.open(link)
  await expect.poll(() => customer.countOf(endpoint), { timeout: 20_000 }).toBe(1)
  come()
  await opened
  await customer.sees(words)
  // Still one request after the app has started, so it uses the early answer and doesn't ask
  // again.
  expect(customer.countOf(endpoint)).toBe(1)
})

it.each([
  ['https://example.com/a?b=1', '/pages/index/webView?url=https://example.com/a?b=1'],
  ['url::https://example.com/', '/pages/index/webView?url=https://example.com/'],
  ['pages/shop/buy?prodata=[ID],0,1', /^\/pages\/index\/login\?frompage=\/pagesB\/shop\/buy\?prodata=0,0,1/],
  ['/pages/shop/search?tel=[手机号]', /^\/pages\/shop\/search\?tel=1\d{10}$/],
])('follows %s', async (link, place) => {
  // Only the link with a phone number needs a member to fill it in. For a guest [ID] becomes 0,
  // and the purchase leads to the login, with the way back in frompage.
  const customer = await Customer.enter('/pages/index/index', { member: link.includes('手机号') })
  await customer.sees('小满生活')
  await follow(customer, link)
  await customer.arrives(place)
})

it.each(['javascript:document.title="x"', 'data:text/html,x', '/pages/no/such', 'connectwifi::home|1234'])(
  'opens nothing for %s and stays usable',
  async (link) => {
    const customer = await Customer.enter()
    await follow(customer, link)
    await customer.sees('重新加载')
    // The set answer has been used up, so this time the product itself comes.
    await customer.tap('重新加载')
    await customer.sees('立即购买')
    expect(await customer.screen.title()).toBe('小满生活')
  },
)

it('draws the text of others without what could act on the app, and follows its links and picture maps', async () => {
  const customer = await Customer.enter()
  const content = `<style>.page { display: none }</style><img src="no.png" onerror="document.title = 'x'">
    <a href="javascript:document.title = 'x'">点我</a>
    <map><area href="/pages/shop/product?id=1" alt="马克杯"></map>`
  const pagecontent = [{ temp: 'richtext', content }]
  await customer.next('ApiIndex/index', { status: 1, sysset: {}, pageinfo: { title: '' }, pagecontent })
  await customer.open('/pages/index/index')
  // The tap needs a visible link, so it also shows that the style hiding the page had no effect.
  await customer.tap('点我')
  expect(await customer.screen.title()).not.toBe('x')
  // No picture uses this map, so its area has no place on the screen to tap and gets the click
  // directly.
  await customer.front.getByAltText('马克杯').dispatchEvent('click')
  await customer.arrives('/pages/shop/product?id=1')
  await customer.sees('立即购买')
})

it('keeps the session from a page that somebody has uploaded', async () => {
  const customer = await Customer.enter()
  // Writes which case happened: reading localStorage throws in a frame that is cut off from the
  // app's origin. The page is served under that same origin, so without the separation it could
  // read the session.
  const body = `<script>
    try { document.write('read ' + localStorage.length) } catch { document.write('nothing to read') }
  </script>`
  await customer.screen.route(/trap/, (route) => route.fulfill({ contentType: 'text/html', body }))
  const { origin } = new URL(customer.screen.url())
  await customer.follow(`/pages/index/webView?url=${encodeURIComponent(`${origin}/upload/trap.html`)}`)
  await customer.screen.frameLocator('iframe').getByText('nothing to read').waitFor()
})

it('leads on from the choice of a merchant to a page of the app alone', async () => {
  const customer = await Customer.ready()
  // Encoded as a whole, so that the inner url stays part of backurl and doesn't become a parameter
  // of its own.
  const away = encodeURIComponent('/pages/index/webView?url=https%3A%2F%2Fexample.com')
  await customer.open(`/pagesExt/business/clist2?backurl=${away}`)
  await customer.tap('去下单')
  await customer.arrives(/^\/pages\/index\/index\?select_bid=/)
})
