/*
 * Tests what surrounds the shop's pages: the page stack and its tie to the browser's history, the
 * control answers by which the server redirects, the behaviour when requests fail, and a login
 * that lasts. Most tests enter at some place, act by tap, back or reload, and compare the place
 * that is reached. Control answers and faults are set with next or hold before the tap that asks
 * for the page, since they are used up by the request that follows.
 */
import { describe, expect, it } from 'vitest'
import { Customer } from './customer'

/** On the home page. */
const mug = /^手作粗陶马克杯/
/**
 * Leads to product 2, as mug leads to product 1; the places expected after a tap rest on that.
 */
const bedding = /^新疆长绒棉/
const product = '/pages/shop/product?id=1'

describe('the road through the shop', () => {
  it('leads a member from the home page to a paid order', async () => {
    const customer = await Customer.enter('/pages/index/index', { member: true })
    await customer.sees('小满生活')
    await customer.tap(mug)
    await customer.tap('立即购买')
    await customer.tap('确定')
    await customer.front.getByRole('button', { name: '提交订单' }).tap()
    await customer.arrives(/^\/pagesExt\/pay\/pay\?id=\d+$/)
    await customer.tap('余额支付')
    await customer.tap('立即支付')
    await customer.confirm()
    await customer.arrives(/^\/pagesExt\/order\/detail/)
    // The whole way, payment included, may create one order and no more.
    expect(customer.countOf('ApiShop/createOrder')).toBe(1)
  })
})

it('what has just appeared takes no tap that was meant for what lay there before', async () => {
  const customer = await Customer.enter(product, { member: true })
  const tapTwice = async (name: string) => {
    const button = customer.front.getByRole('button', { name })
    await button.tap({ trial: true })
    const { x, y, width, height } = (await button.boundingBox())!
    // A point near the right end of the button, at nine tenths of its width: a button of 160
    // pixels from x = 200 gives 344. The second tap comes 250 ms later on the same point, whatever
    // lies there by then.
    const spot = [x + width * 0.9, y + height / 2] as const
    await customer.screen.touchscreen.tap(...spot)
    await customer.screen.waitForTimeout(250)
    await customer.screen.touchscreen.tap(...spot)
  }
  await tapTwice('立即购买')
  await tapTwice('确定')
  // Only tries whether the button could be tapped, which shows that the order page is open; the
  // count then proves that no second tap reached this button.
  await customer.front.getByRole('button', { name: '提交订单' }).tap({ trial: true })
  expect(customer.countOf('ApiShop/createOrder')).toBe(0)
})

describe('the page stack', () => {
  it('keeps pages alive and follows the browser’s buttons', async () => {
    const customer = await Customer.enter()
    await customer.tap(bedding)
    await customer.arrives('/pages/shop/product?id=2')
    await customer.back()
    await customer.arrives('/pages/index/index')
    await customer.sees('小满生活')
    await customer.screen.goForward()
    await customer.arrives('/pages/shop/product?id=2')
    await customer.press('返回')
    await customer.arrives('/pages/index/index')
  })

  it('lets a guest look at a purchase dialog; back closes it, though nothing lies below the page', async () => {
    const customer = await Customer.enter()
    await customer.press('加入购物车')
    await customer.sees('购买数量')
    await customer.screen.waitForLoadState('networkidle')
    await customer.back()
    await customer.seesNo('购买数量')
    // After the dialog has been closed by back, a new page and the way back from it must still
    // work.
    await customer.tap(bedding)
    await customer.arrives('/pages/shop/product?id=2')
    await customer.back()
    await customer.arrives('/pages/index/index')
  })

  it.each([
    [product, '立即购买'],
    ['/pages/index/index?id=8', '限时秒杀'],
  ])('opens %s again after a reload, with a way back', async (link, words) => {
    const customer = await Customer.enter(link)
    await customer.sees(words)
    // Drops all that the running app held in memory, so the page has to come back from its address
    // and what was stored.
    await customer.screen.reload()
    await customer.sees(words)
    await customer.press('首页')
    await customer.arrives('/pages/index/index')
  })

  it('brings back what was entered on the page that is loaded anew, and on the one below', async () => {
    const customer = await Customer.enter('/restaurant/takeaway/buy?prodata=2001,200101,1', { member: true })
    await customer.tap('到店自取')
    await customer.fill('备注', '花生过敏')
    // Opened on top of the order page, so both pages hold entries when the one reload comes.
    await customer.follow('/pagesB/address/addressadd?type=1')
    await customer.fill('姓 名', '周小舟')
    await customer.screen.reload()
    await customer.sees('手机号')
    expect(await customer.front.getByPlaceholder('请输入姓名').inputValue()).toBe('周小舟')
    await customer.back()
    await customer.sees('提交订单')
    expect(await customer.front.getByLabel('备注').inputValue()).toBe('花生过敏')
    // These words belong to picking up in person, so the choice made at the start has come back
    // too, not just the text.
    await customer.sees('取餐人')
  })

  it('follows a member who jumps through the history', async () => {
    const customer = await Customer.enter()
    for (const link of [product, '/pages/shop/product?id=2']) {
      await customer.follow(link)
      await customer.sees('立即购买')
      await customer.arrives(link)
    }
    // The last jump is the odd one. After going from the home page straight to product 2, one step
    // back is expected at the home page where that jump began, not at product 1.
    const jumps: [number, string][] = [
      [-2, '/pages/index/index'],
      [2, '/pages/shop/product?id=2'],
      [-1, '/pages/index/index'],
    ]
    for (const [steps, place] of jumps) {
      await customer.screen.evaluate((steps) => history.go(steps), steps)
      await customer.arrives(place)
    }
  })

  it('follows a link that is opened before the last one has come', async () => {
    const customer = await Customer.enter()
    const links = [product, '/pages/shop/product?id=2']
    await customer.screen.evaluate((links) => {
      // Each change of the hash gets a task of its own, and the second comes long before the first
      // page can have loaded.
      for (const link of links) setTimeout(() => (location.hash = link))
    }, links)
    await customer.sees('立即购买')
    // Until the app has written both into the history, which it may have to go back for.
    await customer.screen.waitForFunction((opened) => {
      const { key, link } = history.state as { key: string; link: string }
      return key && link === opened
    }, links[1])
    // Both links must have an entry of their own: back leads first to product 1 and then to the
    // home page.
    for (const place of [links[0], '/pages/index/index']) {
      await customer.back()
      await customer.arrives(place)
    }
  })

  it('finds its way back from a page of others, however far the member went there', async () => {
    const customer = await Customer.enter()
    await customer.screen.route(/elsewhere/, (route) =>
      route.fulfill({
        contentType: 'text/html',
        body: `<a href="/elsewhere${Math.random()}">next</a> <a href="/elsewhere" target="_top">out</a>`,
      }),
    )
    const { origin } = new URL(customer.screen.url())
    const webView = `/pages/index/webView?url=${encodeURIComponent(`${origin}/elsewhere`)}`
    await customer.follow(webView)
    const outside = customer.screen.frameLocator('iframe')
    await outside.getByText('next').dispatchEvent('click')
    // It can't take the app's place.
    await outside.getByText('out').tap()
    // One press has to pass over the step made inside the frame as well.
    await customer.press('返回')
    await customer.arrives('/pages/index/index')
    await customer.tap(mug)
    await customer.arrives(product)
  })

  it('leads the staff to their own home before that of the shop', async () => {
    const staff = await Customer.enter('/admin/member/index', { staff: 'admin' })
    // The page was entered directly, so neither home lies below it in the browser's history. The
    // word 会员 has to stand on the member page and on the staff's home alike, as it is waited for
    // before both steps back.
    for (const home of ['/admin/index/index', '/pages/index/index']) {
      await staff.sees('会员')
      await staff.takesTaps()
      await staff.back()
      await staff.arrives(home)
    }
  })

  it('closes what lies over a page before it leaves the page', async () => {
    const customer = await Customer.enter('/pages/shop/cart', { member: true })
    await customer.sees('购物车还是空的')
    // Fills the cart past the open page, which is why the reload follows.
    await customer.ask('ApiShop/addcart', { proid: 14, ggid: 1402, num: 3 })
    await customer.screen.reload()
    // Done twice, because a dialog that left a stray step in the history would show only when the
    // next one is closed.
    for (let time = 0; time < 2; time++) {
      await customer.tap('删除')
      await customer.sees('确定要从购物车移除吗?')
      await customer.back()
      // Waits for the text to go, or the next round could find the dialog that is just closing.
      await customer.screen.getByText('确定要从购物车移除吗?').waitFor({ state: 'detached' })
    }
    expect(customer.place).toBe('/pages/shop/cart')
  })

  it('is left by a swipe from the edge on iPhones, not by half of one', async () => {
    const customer = await Customer.enter('/pages/shop/search')
    // Runs ahead of the page's own scripts, but only from the next load on, so the page is opened
    // again below. The app then takes itself for one on iOS, with a listener that does nothing.
    await customer.context.addInitScript(() => {
      const plugins = { App: { addListener: async () => ({}) } }
      Object.assign(window, {
        Capacitor: { getPlatform: () => 'ios' },
        CapacitorCustomPlatform: { name: 'ios', plugins },
      })
    })
    await customer.open('/pages/index/index')
    await customer.tap(mug)
    await customer.sees('立即购买')
    const fingers = await customer.context.newCDPSession(customer.screen)
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number) =>
      fingers.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y: 300 }] })
    // The finger starts at 5, within reach of the edge. At 90 the page must spring back, at 250 it
    // must leave.
    for (const [distance, place] of [
      [90, product],
      [250, '/pages/index/index'],
    ] as const) {
      await touch('touchStart', 5)
      for (let x = 20; x <= distance; x += 10) await touch('touchMove', x)
      // The finger rests before it lifts, so the distance decides and not the speed of the swipe.
      await customer.screen.waitForTimeout(300)
      await touch('touchEnd')
      // Leaves time for the page to move. Without it the check after the short swipe would pass at
      // once, even if the page were about to leave.
      await customer.screen.waitForTimeout(400)
      await customer.arrives(place)
    }
    await customer.tap(bedding)
    await customer.arrives('/pages/shop/product?id=2')
  })

  // Each row holds the page, the element, the point within it as shares of width and height, and
  // the place that must open.
  it.each([
    ['/pages/index/index', '.merchants a', 0.8, 0.35, /^\/pages\/shop\/product/],
    ['/pagesA/formdata/index', '.entry b', 0.1, 0.7, /^\/pagesA\/formdata\/detail/],
  ])(
    'opens what the finger lies on, not the small button beside it: %s',
    async (link, place, x, y, opened) => {
      const customer = await Customer.enter(link)
      const touched = customer.front.locator(place).first()
      await touched.tap({ trial: true })
      // What tells near misses comes after the first page.
      await customer.screen.waitForFunction(() =>
        performance.getEntriesByType('resource').some(({ name }) => /near-misses/.test(name)),
      )
      const box = (await touched.boundingBox())!
      // With a box of 100 by 200 at (10, 300), the shares 0.8 and 0.35 give the point (90, 370).
      await customer.screen.touchscreen.tap(box.x + x * box.width, box.y + y * box.height)
      await customer.arrives(opened)
    },
  )

  it('undoes a step within a page before it leaves the page', async () => {
    const customer = await Customer.enter()
    await customer.follow('/pages/shop/prolist')
    await customer.sees('手作粗陶马克杯')
    await customer.front.getByRole('searchbox').fill('杯')
    await customer.pressEnter()
    await customer.front.getByRole('searchbox').tap()
    await customer.sees('最近搜索')
    // The search panel counts as a step within the page, so this press must close it and leave the
    // place as it was.
    await customer.press('返回')
    await customer.seesNo('最近搜索')
    expect(customer.place).toBe('/pages/shop/prolist')
  })

  it('lets films rest under the page above', async () => {
    const customer = await Customer.enter('/pages/index/index?id=2')
    // Searched on the whole screen and not in front, because the film must still be found when the
    // product lies above its page.
    const film = customer.screen.locator('video')
    const isPlaying = () => film.evaluate((video: HTMLVideoElement) => !video.paused)
    await customer.press(/^播放$/)
    await expect.poll(isPlaying).toBe(true)
    await customer.follow(product)
    await customer.arrives(product)
    await expect.poll(isPlaying).toBe(false)
  })

  it('opens old paths at their live place and nothing for unknown ones', async () => {
    const customer = await Customer.enter('/pages/my/set?a=1')
    await customer.arrives('/pagesExt/my/set?a=1')
    // The capital letter makes this an unknown path, and an unknown path ends at the home page.
    await customer.open('/pages/shop/Product?id=1')
    await customer.arrives('/pages/index/index')
  })
})

describe('the server’s control answers', () => {
  it('send a guest to the login page and keep where they came from', async () => {
    const customer = await Customer.enter('/pagesB/shop/buy?prodata=1,0,1')
    // The place is kept with its own query and not encoded, so the second question mark belongs to
    // it.
    await customer.arrives('/pages/index/login?frompage=/pagesB/shop/buy?prodata=1,0,1')
  })

  // The columns are the answer, the message to be confirmed first, and the place reached. With -3
  // the page moves on at once, with -4 after its message; -5 goes back after its message, and -10
  // leads to the staff's login.
  it.each([
    [{ status: -3, url: '/pages/shop/product?id=3' }, '', '/pages/shop/product?id=3'],
    [{ status: -4, msg: '已下架', url: '/pages/shop/product?id=3' }, '已下架', '/pages/shop/product?id=3'],
    [{ status: -5, msg: '请返回' }, '请返回', '/pages/index/index'],
    [{ status: -10 }, '', /^\/admin\/index\/login/],
  ])('%j', async (answer, told, place) => {
    const customer = await Customer.enter()
    await customer.sees('小满生活')
    await customer.next('ApiShop/product', answer)
    await customer.tap(mug)
    if (told) {
      await customer.sees(told)
      await customer.tap('确定')
    }
    await customer.arrives(place)
  })
})

describe('a network that fails', () => {
  // Both faults must end in the same message with a button, and the retry succeeds because the
  // fault was used up by the first request.
  it.each(['lost', 'garbled'] as const)('leaves no page hanging when an answer is %s', async (fault) => {
    const customer = await Customer.enter()
    await customer.sees('小满生活')
    await customer.next('ApiShop/product', fault)
    await customer.tap(mug)
    await customer.sees('网络不给力，请稍后再试')
    await customer.tap('重新加载')
    await customer.sees('立即购买')
  })

  it('offers to load again what came without its record', async () => {
    const customer = await Customer.enter('/pages/index/index')
    await customer.sees('小满生活')
    // The status says success, yet there is nothing to show, so the page must treat this like a
    // failed load.
    await customer.next('ApiShop/product', { status: 1, product: null })
    await customer.tap(mug)
    await customer.tap('重新加载')
    await customer.sees('立即购买')
  })

  it.each([
    ['/activity/toupiao/index?id=1', 'ApiToupiao/index', '我要报名'],
    ['/pages/shop/cart', 'ApiShop/cart', '购物车还是空的'],
  ])('offers to load %s again after a refusal', async (link, endpoint, content) => {
    const customer = await Customer.enter('/pages/index/index', { member: true })
    await customer.next(endpoint, 'refused')
    await customer.open(link)
    // Closing the refusal's message must not leave an empty page: the offer to load again has to
    // remain behind it.
    await customer.confirm()
    await customer.tap('重新加载')
    await customer.sees(content)
  })

  it('opens a page once the phone is online again', async () => {
    const customer = await Customer.enter('/pages/index/index', { member: true })
    await customer.sees('小满生活')
    await customer.context.setOffline(true)
    // Its code isn't fetched ahead, as that of a product is.
    await customer.tap('每日签到')
    await customer.sees('重新加载')
    await customer.context.setOffline(false)
    await customer.tap('重新加载')
    await customer.sees('立即签到')
  })

  it('says that a choice needs the network, and opens it later', async () => {
    const customer = await Customer.enter('/pages/shop/product?id=1')
    await customer.sees('立即购买')
    // The app fetches ahead what it can tell the loss with.
    await customer.screen.waitForFunction(() =>
      performance.getEntriesByType('resource').some(({ name }) => /\/dialog.*js$/.test(name)),
    )
    // Lets the other early fetches finish too, so that going offline doesn't cut one off halfway.
    await customer.screen.waitForLoadState('networkidle')
    await customer.context.setOffline(true)
    await customer.tap('立即购买')
    await customer.sees('网络不给力')
    await customer.context.setOffline(false)
    // The same button again, without a reload: a failed attempt must not stand in the way of a
    // later one.
    await customer.tap('立即购买')
    await customer.sees('购买数量')
  })

  it('drops what arrives after its page has closed', async () => {
    const customer = await Customer.enter()
    await customer.sees('小满生活')
    // The held answer would redirect to product 3. It is released only after the member has gone
    // back, and then must not move them anywhere.
    const answer = await customer.hold('ApiShop/product', { status: -3, url: '/pages/shop/product?id=3' })
    await customer.tap(mug)
    await customer.press('返回')
    await answer()
    expect(customer.place).toBe('/pages/index/index')
  })
})

it('keeps a member logged in over a restart', async () => {
  const customer = await Customer.enter('/pagesB/shop/buy?prodata=1,0,1', { member: true })
  await customer.sees('提交订单')
  // A guest would be sent from this page to the login, so seeing the order button shows that the
  // login has lasted.
  await customer.open('/pagesB/shop/buy?prodata=2,0,1')
  await customer.sees('提交订单')
})
