/*
 * Walks a member through the points shop in a browser: from gift to cart, checkout, payment and
 * receipt, and separately through a refund. Each step waits for a text or an address before the
 * next one relies on it.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('exchanges points and money for gifts from the cart and follows the order', async () => {
  const customer = await Customer.enter('/activity/scoreshop/product?id=35', { member: true })
  await customer.tap('加入购物车')
  await customer.tap('琥珀')
  await customer.tap('确定')
  await customer.sees('添加成功')
  await customer.tap('购物车')
  await customer.arrives('/activity/scoreshop/cart')
  await customer.sees('￥9.90 + 780积分')
  await customer.tap(/^兑换/)
  await customer.arrives('/activity/scoreshop/buy?prodata=35,1,3503')
  // Has to be set before the tap that sends the order. The order reaches the server but its answer
  // doesn't, and the page must still get to the cashier.
  await customer.next('ApiScoreshop/createOrder', 'lost after arrival')
  await customer.tap('提交订单')
  await customer.arrives(/^\/pagesExt\/pay\/pay\?id=/)
  // One request in all: the page has to find the order that arrived, since sending it again could
  // make a second one.
  expect(customer.countOf('ApiScoreshop/createOrder')).toBe(1)
  await customer.tap('余额支付')
  await customer.tap('立即支付')
  await customer.confirm()

  await customer.arrives(/^\/activity\/scoreshop\/orderdetail\?id=/)
  await customer.sees('我们会尽快为您发货')
  // After a reload the page has only the server's state to go by, so the button for confirming
  // receipt must come from there.
  await customer.screen.reload()
  await customer.tap('确认收货')
  await customer.confirm()
  await customer.sees('订单已完成')
})

it('gives a gift back', async () => {
  const customer = await Customer.enter('/activity/scoreshop/orderlist?st=1', { member: true })
  await customer.tap('申请退款')
  await customer.fill('请输入退款原因', '地址填错了')
  await customer.tap('确定')
  // This is also the address the test started at, so the text that follows is what proves the
  // refund was taken.
  await customer.arrives('/activity/scoreshop/orderlist?st=1')
  await customer.sees('退款中')
})
