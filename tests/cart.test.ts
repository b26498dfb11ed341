/*
 * Works on the cart and on the purchase list, from changing numbers to arriving at the checkout.
 * Most checks read the number in the 结算 button, which counts the ticked pieces across all shops.
 * Requests sent with ask stand for another phone of the same member, so the page has to notice
 * changes it didn't make itself.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

/** A member with bowls of the operator (three at least) and nuts of a merchant. */
async function withCart() {
  const customer = await Customer.ready({ member: true })
  // Filled before the page opens: 3 bowls and 1 pack of nuts make the 4 in the button.
  await customer.ask('ApiShop/addcart', { proid: 14, ggid: 1402, num: 3 })
  await customer.ask('ApiShop/addcart', { proid: 20, ggid: 2001, num: 1 })
  await customer.open('/pages/shop/cart')
  await customer.sees('结算(4)')
  return customer
}

it('changes quantities, says why not, and ends with what a hurried finger sees', async () => {
  const customer = await withCart()
  const bowls = customer.front.locator('article').filter({ hasText: '釉下彩饭碗' })
  const field = bowls.getByLabel('数量')
  // Three is the least that can be bought of these, so the number stays at 3.
  await bowls.getByLabel('减少').tap()
  await customer.sees('该商品规格3件起售')
  await customer.next('ApiShop/cartChangenum', 'slow')
  for (let tap = 0; tap < 4; tap++) await bowls.getByLabel('增加').tap()
  await customer.sees('结算(8)')
  // Four taps make two requests. The first one is slow, and the taps made while it runs end up in
  // a second one with the final number, 3 + 4 = 7. With the nuts the button shows 8.
  await expect.poll(() => customer.countOf('ApiShop/cartChangenum')).toBe(2)
  expect(customer.sent('ApiShop/cartChangenum')?.num).toBe(7)

  await customer.next('ApiShop/cartChangenum', 'refused')
  await bowls.getByLabel('增加').tap()
  await customer.sees('暂时不行')
  // A refusal takes the field back to 7, the last number the server accepted.
  await expect.poll(() => field.inputValue()).toBe('7')
  // Here the server answers with a number of its own, which wins over the 12 that was typed.
  await customer.next('ApiShop/cartChangenum', { status: 2, num: 5, msg: '只剩5件' })
  await field.fill('12')
  await field.blur()
  await customer.sees('只剩5件')
  await expect.poll(() => field.inputValue()).toBe('5')
  // Not a whole number, so the field returns to 5 as soon as it is left.
  await field.fill('2.5')
  await field.blur()
  expect(await field.inputValue()).toBe('5')

  // Another phone of the member has taken them out meanwhile.
  await customer.ask('ApiShop/cartdelete', { bid: 0 })
  // The row on the page has no counterpart on the server any more. The tap has to bring the cart
  // up to date, which leaves the nuts.
  await bowls.getByLabel('增加').tap()
  await customer.sees('结算(1)')
})

it('takes to the checkout what is ticked, and out what is removed', async () => {
  const customer = await withCart()
  await customer.next('ApiShop/cartdelete', 'refused')
  await customer.tap('删除')
  await customer.confirm()
  await customer.sees('暂时不行')
  await customer.sees('结算(4)')
  await customer.tap('清空')
  await customer.confirm()
  // 清空 empties one shop, not the whole cart: the nuts go and the 3 bowls stay.
  await customer.sees('结算(3)')
  await customer.front.getByRole('checkbox', { name: '釉下彩饭碗' }).tap()
  await customer.tap('结算(0)')
  await customer.sees('请先选择产品')
  await customer.front.getByRole('checkbox', { name: '全选本店' }).tap()
  await customer.tap('结算(3)')
  await customer.arrives('/pagesB/shop/buy?prodata=14,1402,3')

  // A tick that was taken away stays so, unless more of it has been wanted since.
  await customer.back()
  await customer.front.getByRole('checkbox', { name: '全选本店' }).tap()
  await customer.tap('结算(0)')
  await customer.ask('ApiShop/addcart', { proid: 14, ggid: 1402, num: 1 })
  // Leaving the cart and coming back makes it compare: 3 unticked bowls before, 4 now, so they are
  // ticked again.
  await customer.follow('/pages/shop/product?id=14')
  await customer.sees('加入购物车')
  await customer.back()
  await customer.sees('结算(4)')
})

it('orders later what waits on the purchase list, or has others order it', async () => {
  const customer = await Customer.enter('/pages/index/index', { member: true })
  await customer.ask('ApiPurchaseOrder/addcart', { proid: 1, ggid: 101, num: 500 })
  await customer.open('/pagesB/purchaseorder/index')
  await customer.press('增加')
  // 500 from the request and 1 from the tap. The shared list has to carry the same 501 to the
  // checkout.
  await customer.sees('结算(501)')
  await customer.tap(/^分享$/)
  await customer.arrives(/^\/pagesB\/purchaseorder\/posterpurchaseorder\?orderid=/)
  await customer.tap('按此单购买')
  await customer.arrives('/pagesB/shop/buy?prodata=1,101,501')
})
