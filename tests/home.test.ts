/*
 * Tests of the front page and of pages put together from blocks: where they lead, how adverts open
 * and close, what broken content does and how a form is sent. Many of them open the same endpoint,
 * ApiIndex/index, under different ids. Where a special answer is needed, it is set with next
 * before the page is opened, as it is meant for the request that follows.
 */
import { readdir } from 'node:fs/promises'
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('the front page leads into the shop and is up to date when the customer returns', async () => {
  const customer = await Customer.enter()
  await customer.sees('限时秒杀')
  await customer.fill('马克杯', '茶壶')
  await customer.tap('搜索')
  await customer.arrives('/pages/shop/prolist?keyword=茶壶')
  await customer.back()
  await customer.tap('￥20')
  await customer.arrives('/pagesExt/coupon/coupondetail?id=1')
  await customer.back()
  // One request for the first visit and one for each return, from the search and from the coupon.
  await expect.poll(() => customer.countOf('ApiIndex/index')).toBe(3)
})

it('an unpaid fee of a designer page is paid first', async () => {
  const customer = await Customer.enter('/pages/index/index?id=2')
  await customer.sees('版块大全')
  // Set after the normal visit, so only the second opening meets the unpaid fee. In the address
  // that follows, 55 is the order and 2 the page to come back to.
  await customer.next('ApiIndex/index', { status: 2, payorderid: 55 })
  await customer.open('/pages/index/index?id=2')
  await customer.arrives('/pagesExt/pay/pay?fromPage=index&id=55&pageid=2')
})

it('a page that may not be seen says so', async () => {
  const customer = await Customer.enter('/pages/index/index?id=99')
  await customer.sees('页面不存在')
})

it('a store’s shop asks where the customer is and takes the nearest store', async () => {
  const customer = await Customer.ready()
  await customer.standsAt(30.3172, 120.1389)
  await customer.open('/pages/index/index?mode=3')
  await customer.sees('小满生活 运河店')
  // The newest request counts. toMatch takes strings only, so the latitude must be sent as one;
  // its decimals are left open.
  expect(customer.asked.findLast(({ endpoint }) => endpoint === 'ApiIndex/index')?.data.latitude).toMatch(
    /^30/,
  )
})

it('an advert opens with the page and is skipped, or left by its link when it cannot be', async () => {
  const customer = await Customer.enter('/pages/index/index?id=3')
  await customer.press('关闭')
  await expect.poll(() => customer.front.locator('.advert').count()).toBe(0)

  await customer.open('/pages/index/index?id=5')
  await customer.front.locator('.advert img').tap()
  await customer.arrives('/pages/shop/product?id=1')
  await customer.back()
  await customer.sees('广告关闭后看到这一页')
  await expect.poll(() => customer.front.locator('.advert').count()).toBe(0)

  await customer.open('/pages/index/index?id=6')
  await customer.press('关闭')
  await customer.open('/pages/index/index?id=6')
  // Waiting for the page's own text first keeps the count of 0 from being read before anything is
  // drawn.
  await customer.sees('广告关闭后看到这一页')
  expect(await customer.front.locator('.advert').count()).toBe(0)
})

it('a video advert closes when it ends, or when it cannot play', async () => {
  const customer = await Customer.enter('/pages/index/index?id=7')
  await customer.sees('跳过')
  // Looked up on the whole screen, not in the page in front, because it is also checked while the
  // search page lies over it. It must pause then and play on after the return.
  const film = customer.screen.locator('.advert video')
  const isPlaying = () => film.evaluate((video: HTMLVideoElement) => !video.paused)
  await film.tap({ position: { x: 100, y: 400 } })
  expect(customer.place).toBe('/pages/index/index?id=7')
  await customer.follow('/pages/shop/search')
  await expect.poll(isPlaying).toBe(false)
  await customer.back()
  await expect.poll(isPlaying).toBe(true)
  await customer.front.locator('.advert').waitFor({ state: 'detached', timeout: 12_000 })

  await customer.screen.route(/film-tea/, (route) => route.abort())
  // The film can't load now, so the advert has to go within 3 seconds instead of the 12 allowed
  // for playing to the end.
  await customer.open('/pages/index/index?id=7')
  await customer.sees('广告关闭后看到这一页')
  await customer.front.locator('.advert').waitFor({ state: 'detached', timeout: 3000 })
})

it('broken content leaves gaps and nothing else', async () => {
  const customer = await Customer.enter('/pages/shop/product?id=1')
  // The block names come from the component files, so a new block is covered without a change
  // here: dp-a-b.vue becomes ab. The path is relative, so the tests have to run from the project's
  // root.
  const temps = (await readdir('src/components/blocks'))
    .filter((file) => /^dp-(?!userinfo)/.test(file))
    .map((file) => file.slice(3).replaceAll('-', '').replace('.vue', ''))
  const empty = temps.flatMap((temp) => [
    { temp, params: '', data: '' },
    { temp, params: { title: 1 }, data: null },
    { temp, params: null, data: {} },
  ])
  // Stands behind all the broken blocks; seeing its text shows that drawing went on to the end.
  const last = { temp: 'text', params: { content: '到此为止' } }
  const answer = {
    status: 1,
    pageinfo: { title: '' },
    pagecontent: [null, { temp: 'nosuch' }, ...empty, last],
  }
  await customer.next('ApiIndex/index', answer)
  await customer.open('/pages/index/index')
  await customer.sees('到此为止')
})

it('a form on a page is checked, sent and listed', async () => {
  const customer = await Customer.enter('/pages/index/index?id=2', { member: true })
  const send = () => customer.front.getByRole('button', { name: '报名', exact: true }).tap()
  await customer.fill('怎么称呼您', '阿青')
  await send()
  await customer.sees('手机号 必填')
  await customer.fill('方便联系您', '13800000000')
  await customer.tap('周六')
  // Set before sending, so that the page's next request can't slip through before it is held.
  const load = await customer.hold('ApiIndex/index')
  await send()
  // The newest of all members' records: it may be somebody else's by then.
  await load()
  await customer.sees(/填写了春茶采摘报名/)
  await customer.follow('/pagesA/form/formlog')
  await customer.sees('姓名：阿青')
})
