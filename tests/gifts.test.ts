/*
 * A customer redeems two gift codes: one for goods to be chosen and collected, the other for a
 * coupon that is granted at once. The first code goes through a refusal, a missing choice and a
 * lost answer before its order is listed.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

const submit = (customer: Customer, name: string) => customer.front.getByRole('button', { name }).tap()

it('a gift code is typed or comes with a link, and is redeemed by a tap', async () => {
  const customer = await Customer.enter('/pages/lipin/index?dhcode=XMONE&cardno=9', { member: true })
  const field = customer.front.getByPlaceholder('请输入或扫描兑换码')
  await field.fill('XM')
  await submit(customer, '立即兑换')
  await customer.sees('兑换码不存在')
  expect(await field.inputValue()).toBe('XM')

  await field.fill('XMONE')
  await submit(customer, '立即兑换')
  // The cardno is empty here, though the link brought 9 and the typed code equals the linked one.
  await customer.arrives('/pagesExt/lipin/prodh?dhcode=XMONE&cardno=')
  await submit(customer, '确定兑换')
  await customer.sees('请选择要兑换的商品')
  await customer.front.getByRole('radio', { name: '收纳篮' }).tap()
  await customer.tap('到店自提')
  await customer.tap('取货时间')
  await customer.tap(/明天 09:00/)
  // The order arrives and only its answer is lost, so the app must reach the list without ordering
  // again.
  await customer.next('ApiLipin/createOrder', 'lost after arrival')
  await submit(customer, '确定兑换')
  await customer.arrives('/pagesExt/order/orderlist')
  await customer.sees('手编棉绳收纳篮')
  expect(customer.countOf('ApiLipin/createOrder')).toBe(1)

  await customer.open('/pagesExt/lipin/index?dhcode=XMQUAN')
  await submit(customer, '立即兑换')
  await customer.sees('您获得了全场满减券')
  expect(customer.place).toContain('lipin/index')
  await customer.confirm()
  await customer.arrives('/pagesExt/coupon/mycoupon')
})
