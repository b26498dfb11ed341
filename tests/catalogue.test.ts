import { describe, expect, it } from 'vitest'
import { Customer } from './customer'

describe('the category pages', () => {
  it('lead to a section and mark the one in view', async () => {
    const customer = await Customer.enter('/pages/shop/category2')
    const marked = customer.front.locator('nav [aria-current=true]')
    const heading = customer.front.getByRole('heading', { name: '茶与食品' })
    await customer.front.locator('nav').getByText('茶与食品').tap()
    expect(await marked.innerText()).toBe('茶与食品')
    await expect.poll(async () => (await heading.boundingBox())!.y).toBeLessThan(120)
    expect(await marked.innerText()).toBe('茶与食品')
    await heading.hover()
    await customer.screen.mouse.wheel(0, -2000)
    await expect.poll(() => marked.innerText()).toBe('居家')
  })

  it.each([
    ['/pages/shop/category3', '床上四件套', '/pages/shop/prolist?cid=121'],
    ['/pages/shop/category3?bid=1', '绿茶', '/pages/shop/prolist?bid=1&cid2=311'],
    ['/pages/shop/category4?bid=2', '露营', '/pages/shop/prolist?bid=2&cid2=41'],
  ])('%s opens the goods of %s', async (link, name, products) => {
    const customer = await Customer.enter(link)
    await customer.tap(name)
    await customer.arrives(products)
  })

  it('drops the answer for a category that was left', async () => {
    const customer = await Customer.enter('/pages/shop/category3')
    await customer.sees('床上四件套')
    await customer.next('ApiShop/getdownclist3', 'slow')
    await customer.tap('厨房')
    await customer.tap('户外')
    await customer.sees('帐篷')
    await customer.screen.waitForTimeout(1800)
    expect(await customer.front.getByText('碗碟').count()).toBe(0)
  })
})
