/*
 * Tests of lists under awkward conditions: thousands of rows, a change of choice, answers that
 * come late or are refused, and pictures lost with the network. Answers are set with next or held
 * back with hold before the step that asks for them, since the order of request and answer is what
 * most of these tests are about.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('draws a very long list part by part', async () => {
  const customer = await Customer.enter('/pages/shop/cart', { member: true })
  const data = Array.from({ length: 5000 }, (_, id) => ({ id, name: `第${id}位`, tel: '13800000001' }))
  await customer.next('ApiAddress/address', { status: 1, data })
  await customer.follow('/pagesB/address/address?type=0')
  await customer.sees('第0位')
  expect(await customer.front.locator('article').count()).toBeLessThan(100)
  await customer.front.getByText('第29位').scrollIntoViewIfNeeded()
  // Being attached is enough, as the row may still lie below the visible part.
  await customer.front.getByText('第40位').waitFor({ state: 'attached' })
})

/**
 * The same text stands in three fields, so one kind of row serves lists that show different ones.
 */
const rows = (...ids: number[]) => ({
  status: 1,
  data: ids.map((id) => ({ id, name: `第${id}位`, realname: `第${id}位`, content: `第${id}位` })),
})
const upTo40 = Array.from({ length: 40 }, (_, place) => place + 1)

it.each([
  ['/activity/scoreshop/prolist', 'ApiScoreshop/getprolist', '兑换数'],
  ['/activity/yuyue/peolist', 'ApiYuyue/selectpeople', '家政保洁'],
  ['/activity/yuyue/peodetail?id=1', 'ApiYuyue/getdlist', /^评价/],
])('begins with the first row when something else is chosen: %s', async (link, endpoint, other) => {
  const customer = await Customer.ready()
  await customer.next(endpoint, rows(...upTo40))
  await customer.open(link)
  const row = (name: string) => customer.front.getByText(name, { exact: true })
  await row('第9位').scrollIntoViewIfNeeded()
  // Moves well away from the top, so that a kept position would be noticed.
  await row('第1位').evaluate((first) => first.closest('.scroller')!.scrollBy(0, 900))
  // The same rows backwards: 40 now comes first, and it is in sight only if the list starts at its
  // top again.
  await customer.next(endpoint, rows(...upTo40.toReversed()))
  // The other choice is a button on some pages and a tab on others.
  await customer.front
    .getByRole('button', { name: other })
    .or(customer.front.getByRole('tab', { name: other }))
    .tap()
  await expect.poll(() => row('第40位').evaluate(isInSight)).toBe(true)
})

/** Runs in the app. */
function isInSight(element: Element) {
  const { left, top } = element.getBoundingClientRect()
  // Looks one pixel inside the corner for the topmost element. Outside the window there is none,
  // which gives false, as does an element covered by something else.
  return !!document.elementFromPoint(left + 1, top + 1)?.contains(element)
}

it('takes another choice while the last one loads', async () => {
  const customer = await Customer.enter('/pagesExt/article/artlist')
  await customer.sees('一杯好茶从水开始')
  const answer = await customer.hold('ApiArticle/getartlist')
  await customer.tap('茶事')
  await customer.tap('家居')
  await customer.seesNo('一杯好茶从水开始')
  // The held answer to the first choice comes after the second choice was made, and must not bring
  // the old row back.
  await answer()
  expect(await customer.front.getByText('一杯好茶从水开始').count()).toBe(0)
})

it('goes on loading when a tab is tapped before the first answer', async () => {
  const customer = await Customer.enter('/admin/index/index', { staff: 'admin' })
  await customer.screen.locator('#launch').waitFor({ state: 'detached' })
  const first = await customer.hold('ApiAdminOrder/shoporder')
  await customer.follow('/admin/order/shoporder')
  await customer.sees('待收货')
  const second = await customer.hold('ApiAdminOrder/shoporder')
  await customer.tap('待发货')
  // Releases only the first answer while the second is still held, so the page has nothing to show
  // yet but must not report a failure.
  await first()
  expect(await customer.front.getByText('页面没有打开').count()).toBe(0)
  await second()
})

it('keeps the goods while an input method is at work on a word', async () => {
  const customer = await Customer.enter('/pages/shop/prolist')
  await customer.sees('手作粗陶马克杯')
  await customer.front.getByRole('searchbox').tap()
  const keyboard = await customer.context.newCDPSession(customer.screen)
  // Text that is still being composed, not yet entered. It goes through Chromium's own protocol,
  // so the test needs that browser.
  await keyboard.send('Input.imeSetComposition', { text: 'cha', selectionStart: 3, selectionEnd: 3 })
  expect(await customer.front.getByText('最近搜索').count()).toBe(0)
})

it('a refusal empties no list: the old rows stay, and where there are none they can be asked for again', async () => {
  const customer = await Customer.ready()
  await customer.next('ApiMendian/mendianlist', 'refused')
  await customer.open('/pagesB/mendianup/list')
  await customer.confirm()
  await customer.tap('重新加载')
  await customer.sees('钱江社区')

  await customer.tap('城市')
  await customer.sees('河北省')
  // Set while the city page is open, so the refusal meets the list on the return, when it already
  // has rows to keep.
  await customer.next('ApiMendian/mendianlist', 'refused')
  await customer.back()
  await customer.confirm()
  await customer.sees('钱江社区')
})

it('asks for lost pictures again when the network is back', async () => {
  const customer = await Customer.enter('/pages/shop/search')
  // Fails only once, so the picture can be had when it is asked for again.
  await customer.screen.route(/mug\.svg/, (route) => route.abort(), { times: 1 })
  await customer.follow('/pages/shop/product?id=1')
  const lost = customer.front.locator('img[data-missing*="mug.svg"]')
  await lost.first().waitFor()
  // Going offline and back makes the browser announce the network's return.
  await customer.context.setOffline(true)
  await customer.context.setOffline(false)
  // One that has moved out of sight by then comes once it is seen again.
  await expect.poll(() => lost.and(customer.front.locator('[src^="data:"]')).count()).toBe(0)
})
