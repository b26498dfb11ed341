/*
 * Checks that the favourites can be narrowed by category and by word, and that a product goes from
 * there to the purchase dialog.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('finds what it keeps by category and by word, and buys it from there', async () => {
  const customer = await Customer.enter('/pagesB/my/shopfavorite?cid=3', { member: true })
  const names = () => customer.front.locator('.product-frame .name').allTextContents()
  await customer.sees(/龙井/)
  expect(await names()).toHaveLength(1)
  await customer.tap('全部')
  // Polled, because allTextContents doesn't wait: the list grows from the one of category 3 to
  // four.
  await expect.poll(async () => (await names()).length).toBe(4)
  await customer.front.getByPlaceholder('搜索感兴趣的商品').fill('耳机')
  await customer.pressEnter()
  await expect.poll(names).toEqual([expect.stringContaining('耳机')])
  await customer.front.getByLabel('加入购物车').tap()
  await customer.sees('立即购买')
})
