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
  await customer.front.getByText('第40位').waitFor({ state: 'attached' })
})

it('keeps the goods while an input method is at work on a word', async () => {
  const customer = await Customer.enter('/pages/shop/prolist')
  await customer.sees('手作粗陶马克杯')
  await customer.front.getByRole('searchbox').tap()
  const keyboard = await customer.context.newCDPSession(customer.screen)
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
  await customer.next('ApiMendian/mendianlist', 'refused')
  await customer.back()
  await customer.confirm()
  await customer.sees('钱江社区')
})

it('asks for lost pictures again when the network is back', async () => {
  const customer = await Customer.enter('/pages/shop/search')
  await customer.screen.route(/mug\.svg/, (route) => route.abort(), { times: 1 })
  await customer.follow('/pages/shop/product?id=1')
  const lost = customer.front.locator('img[data-missing*="mug.svg"]')
  await lost.first().waitFor()
  await customer.context.setOffline(true)
  await customer.context.setOffline(false)
  await expect.poll(() => lost.count()).toBe(0)
})
