/*
 * Finds a tea room by search, books it, pays from the balance and opens its door. One press on 增加
 * makes it two hours, ￥76.00 together, and the order is under way once the door has opened.
 */
import { it } from 'vitest'
import { Customer } from './customer'

it('pays for two hours and opens the door', async () => {
  const customer = await Customer.enter('/pagesZ/cerberuse/index', { member: true })
  await customer.fill('搜索感兴趣的商品', '茶室')
  await customer.pressEnter()
  await customer.seesNo(/自习室/)
  await customer.tap(/茶室/)
  await customer.tap('立即购买')
  await customer.press('增加')
  await customer.sees('￥76.00')
  await customer.tap('提交订单')
  await customer.arrives(/^\/pagesExt\/pay\/pay\?id=/)
  await customer.tap('余额支付')
  await customer.tap('立即支付')
  await customer.confirm()
  await customer.arrives(/^\/pagesZ\/cerberuse\/orderdetail\?id=/)
  await customer.sees('已付款')
  await customer.tap('开门')
  await customer.sees('门已打开，请进')
  await customer.sees('进行中')
})
