/*
 * Checks how product cards behave on the pages that show them: where a tap on each part leads, and
 * that a card doesn't depend on its picture having loaded.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('a card leads to its product, its button into the cart', async () => {
  const customer = await Customer.enter('/pages/my/usercenter', { member: true })
  const card = customer.front.locator('.product-frame').filter({ hasText: '每日混合坚果' })
  // The button lies inside the card, so its tap must open the dialog without also following the
  // card to the product.
  await card.getByLabel('加入购物车').tap()
  await customer.front.locator('.pop-up').getByText('确定').tap()
  await expect.poll(() => customer.countOf('ApiShop/addcart')).toBe(1)
  // The dialog has to be gone before the card is tapped again, or it could take the tap.
  await customer.front.locator('.pop-up').waitFor({ state: 'detached' })
  await card.getByText('每日混合坚果').tap()
  await customer.arrives('/pages/shop/product?id=20')
})

it('the seller of goods without a price is asked, from every kind of card', async () => {
  const customer = await Customer.enter()
  await customer.tap('问师傅')
  await customer.sees('0571-00000103')
  await customer.tap('店铺名称')
  await customer.arrives('/pagesExt/business/index?id=3')
})

it('a waterfall shows its cards though a picture never comes', async () => {
  const customer = await Customer.enter('/pages/my/usercenter')
  // A handler that neither fulfils, continues nor aborts leaves the request pending for good, so
  // the page gets neither a picture nor an error.
  await customer.screen.route('**/upload/teapot.svg', () => {})
  // Opened afresh, the browser would wait for that picture.
  await customer.follow('/pages/index/index')
  await customer.sees('紫砂小茶壶')
})
