/*
 * Walks through one shop page twice: first with an id whose second picture opens in a full
 * preview, then with an id that ends in a notice and the index page.
 */
import { it } from 'vitest'
import { Customer } from './customer'

it('a store shows its pictures one by one; one that has gone says so and leads back', async () => {
  const customer = await Customer.enter('/pages/shop/mendian?id=2')
  await customer.sees('小满生活 运河店')
  await customer.front.locator('.picture').nth(1).tap()
  await customer.screen.locator('.van-image-preview .van-swipe-item').waitFor()

  await customer.open('/pages/shop/mendian?id=99')
  await customer.sees('门店不存在')
  await customer.tap('确定')
  await customer.arrives('/pages/index/index')
})
