/*
 * Orders from the pages that list goods by category, and pays a merchant directly. The cart's
 * count is followed through fast taps, slow answers and lost ones, and the checkout address then
 * proves what was really ordered.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

const row = (customer: Customer, name: string) => customer.front.locator('article').filter({ hasText: name })

it('fills a cart by category and takes all of it to the checkout', async () => {
  const customer = await Customer.enter('/pages/shop/fastbuy?bid=1&cid=3', { member: true })
  await customer.tap('去结算')
  await customer.sees('请先添加商品到购物车')
  await customer.confirm()

  // Waits for the number on the cart button, so each step starts from a settled count.
  const chosen = (count: number) => customer.front.getByLabel('已选商品').getByText(`${count}`).waitFor()
  // Sold in one way only, so a tap is enough. Quick ones all count.
  await customer.next('ApiShop/addcart', 'slow')
  // The first addition is answered slowly, so the second tap comes while it is still under way.
  // Both must count, which gives 2.
  await row(customer, '每日混合坚果').getByLabel('加入购物车').dblclick()
  await chosen(2)

  // With a choice the dialog asks, and adds by itself.
  await row(customer, '明前龙井').getByLabel('加入购物车').tap()
  await customer.tap(/^确\s*定$/)
  await chosen(3)
  // Two requests for the nuts and one for the tea: none was dropped or sent twice.
  await expect.poll(() => customer.countOf('ApiShop/addcart')).toBe(3)

  await customer.press('已选商品')
  await customer.next('ApiShop/addcart', 'lost after arrival')
  const nuts = customer.screen.getByRole('listitem').filter({ hasText: '每日混合坚果' })
  await nuts.getByLabel('增加').tap()
  // The addition arrived although its answer was lost, so the count goes from 3 to 4 and not to 5.
  await chosen(4)
  // What is typed is what is ordered, also by a tap that comes at once.
  await customer.next('ApiShop/addcart', 'slow')
  await nuts.getByLabel('数量').fill('5')
  // Tapped without waiting for the typed number to be saved. The nuts stood at 3, and 5 replaces
  // that, so the checkout must carry 20,2001,5.
  await customer.screen.getByText('去结算').last().tap()
  await customer.arrives(/^\/pagesB\/shop\/buy\?frompage=fastbuy&prodata=.*20,2001,5/)

  await customer.front.getByRole('button', { name: '提交订单' }).tap()
  await customer.arrives(/^\/pagesExt\/pay\/pay/)
  await customer.back()
  // An order empties the cart, and the page must notice this when it is returned to.
  await customer.sees('还没有选商品')
})

it('shows what is said of a merchant and takes money for it', async () => {
  const customer = await Customer.enter('/pages/shop/fastbuy2?bid=1', { member: true })
  await customer.tap('评价')
  await customer.front.locator('time').first().waitFor()
  await customer.front.getByRole('tab', { name: '商家' }).tap()
  // The request follows the tap on the tab, so it is polled. Its id is the merchant from the
  // address, bid=1.
  await expect.poll(() => customer.sent('ApiBusiness/getdatalist')).toMatchObject({ id: 1, st: 1 })
  await customer.next('ApiPlugBusinessqr/createpayorder', 'refused')
  await customer.tap('到店茶位')
  await customer.sees('暂时不行')
  // A refusal must leave the button usable, so the same tap now leads to the cashier.
  await customer.tap('到店茶位')
  await customer.arrives(/^\/pagesExt\/pay\/pay\?id=\d+$/)
  await customer.sees('18.00')
})
