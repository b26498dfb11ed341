/*
 * Moves between pages through the navigation and then compares the addresses on the shared stack
 * with those that should be left. The home page is opened alone before each test, whatever the
 * last one left open. The bottom menu in globalData isn't reset with it, so tests that fill it
 * empty it themselves. Some openings come about only later and are waited for, while steps back
 * are seen at once.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import { globalData } from './global-data'
import { goback, goto, gotoNews, openPage } from './navigation'
import { stack, topPage } from './page-stack'

const paths = () => stack.map(({ path, query }) => path + query)

beforeEach(() => openPage('/pages/index/index', 'reLaunch'))

it('holds ten pages; the next one replaces the last', async () => {
  // The home page and nine products fill the ten places. The tenth product then takes the place of
  // id=9, so that id=8 stands right below it.
  for (let id = 1; id <= 10; id++) await goto(`/pages/shop/product?id=${id}`)
  expect(stack).toHaveLength(10)
  expect(paths().slice(-2)).toEqual(['pages/shop/product?id=8', 'pages/shop/product?id=10'])
})

it('opens by mode, and pages of the bottom menu alone', async () => {
  globalData.menudata = {
    list: [{ pagePath: 'pages/shop/cart', text: '', iconPath: '', selectedIconPath: '' }],
  }
  await goto('/pages/shop/product?id=1')
  await goto('/pages/shop/search', 'redirect')
  expect(paths()).toEqual(['pages/index/index', 'pages/shop/search'])
  await goto('/pages/shop/cart')
  expect(paths()).toEqual(['pages/shop/cart'])
  // The menu names the cart alone, so a switch to the home page leads nowhere and the cart stays.
  await goto('/pages/index/index', 'switchTab')
  expect(paths()).toEqual(['pages/shop/cart'])
  globalData.menudata = { list: [] }
})

it('knows its place in the bottom menu, which may name it by an old path', async () => {
  const item = (pagePath: string) => ({ pagePath, text: '', iconPath: '', selectedIconPath: '' })
  globalData.menudata = { list: [item('/pages/index/index'), item('/pages/order/orderlist?st=1')] }
  await goto('/pages/order/orderlist?st=1')
  expect(topPage()!.menuindex).toBe(1)
  // The item asks for st=1, and a page with another value isn't its place.
  await goto('/pages/order/orderlist?st=2')
  expect(topPage()!.menuindex).toBe(-1)

  globalData.menudata = { list: [item('/pages/shop/prolist'), item('/pages/shop/prolist?cid=3')] }
  // Both items fit cid=3, and the one that names it wins over the one without a query. With cid=4
  // only the latter fits, which gives place 0.
  await goto('/pages/shop/prolist?cid=3')
  expect(topPage()!.menuindex).toBe(1)
  await goto('/pages/shop/prolist?cid=4', 'reLaunch')
  expect(topPage()!.menuindex).toBe(0)
  globalData.menudata = { list: [] }
})

it('loads a page in place with new options', async () => {
  await goto('/pages/shop/prolist')
  const before = topPage()
  // The path is relative to the page in front. reloadthispage is an order to the navigation and
  // doesn't reach the options, and the new page stands in the old one's place instead of on it.
  await goto('prolist?reloadthispage=1&cid=3')
  expect(topPage()).not.toBe(before)
  expect([topPage()!.path, topPage()!.opt]).toEqual([before!.path, { cid: '3' }])
  expect(stack).toHaveLength(2)
})

it('goes back with a refresh, and from the last page home', async () => {
  const load = vi.fn()
  topPage()!.onLoad(load)
  await goto('/pages/shop/search')
  goback(true)
  expect([paths(), load.mock.calls.length]).toEqual([['pages/index/index'], 1])
  // Now nothing lies below the search page, so the step back has to open the home page.
  openPage('/pages/shop/search', 'reLaunch')
  goback()
  expect(paths()).toEqual(['pages/index/index'])
})

it('lets late steps of closed and covered pages navigate nowhere', async () => {
  // The clock has to be replaced before the page sets its timer, or advancing it would not fire
  // that timer.
  vi.useFakeTimers()
  await goto('/pages/shop/search')
  const page = topPage()!
  page.after(1000, () => page.goto('/pages/shop/cart'))
  await goto('/pages/shop/product')
  vi.advanceTimersByTime(1000)
  // The page is covered by the product by now: neither its timer nor this direct call may move the
  // stack.
  page.goback()
  expect(paths()).toEqual(['pages/index/index', 'pages/shop/search', 'pages/shop/product'])
  vi.useRealTimers()
})

it('hands a record to the page below, once', async () => {
  const below = topPage()!
  await goto('/pages/shop/search')
  topPage()!.handBack({ id: 3 })
  // Taking the record empties its place, so a second load would not use it again.
  expect([below.take(), below.take()]).toEqual([{ id: 3 }, undefined])

  // After a reload of the app nothing lies below, and that page opens anew.
  await goto('/pages/shop/search', 'reLaunch')
  topPage()!.handBack({ id: 4 })
  expect(topPage()!.take()).toEqual({ id: 4 })
})

it('leads back to the page below when that is the one meant', async () => {
  await goto('/pages/shop/product?id=1')
  topPage()!.onLoad(() => {})
  await goto('/pages/shop/search')
  // The page below has the same path but id=1, so it isn't the one meant. The search page gives
  // way to a new product page, and id=1 stays below that.
  topPage()!.backTo('/pages/shop/product?id=2')
  const opened = ['pages/index/index', 'pages/shop/product?id=1', 'pages/shop/product?id=2']
  await vi.waitFor(() => expect(paths()).toEqual(opened))
  topPage()!.backTo('/pages/shop/product?id=1')
  expect(paths()).toEqual(['pages/index/index', 'pages/shop/product?id=1'])

  // Somebody's business card lies below, and the member's own is meant.
  await goto('/pages/shop/search')
  // An address without an id differs from the one with id=1 below, so going back would show the
  // wrong page.
  topPage()!.backTo('/pages/shop/product')
  await vi.waitFor(() =>
    expect(paths()).toEqual(['pages/index/index', 'pages/shop/product?id=1', 'pages/shop/product']),
  )
})

it('knows a page again that was opened by a printed code', async () => {
  await goto('/pages/shop/product?scene=id_1-pid_2')
  topPage()!.onLoad(() => {})
  await goto('/pages/shop/search')
  topPage()!.backTo('/pages/shop/product?scene=id_1-pid_2')
  expect(paths()).toEqual(['pages/index/index', 'pages/shop/product?scene=id_1-pid_2'])
})

it('news that lead to the page in front load it anew', async () => {
  await goto('/pagesExt/coupon/mycoupon')
  const load = vi.fn()
  topPage()!.onLoad(load)
  // The news use another path for the page in front, which is still recognised: it loads once and
  // no third page opens.
  gotoNews('/pages/coupon/mycoupon')
  expect([stack.length, load.mock.calls.length]).toEqual([2, 1])
  // Another query makes it another page, which is put on top.
  gotoNews('/pages/coupon/mycoupon?st=1')
  await vi.waitFor(() => expect(stack).toHaveLength(3))
})
