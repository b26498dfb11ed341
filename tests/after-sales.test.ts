/*
 * Plays what a member does after buying: sending back part of an order, reviewing a product, and
 * following a delivery on the map. Each test enters the order list under another state, finds its
 * order there and works through the pages that follow. The orders must already stand in those
 * lists, since the tests name their goods and amounts but place none themselves.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('gets money back for a part of an order', async () => {
  const customer = await Customer.enter('/pagesExt/order/orderlist?st=1', { member: true })
  const card = customer.front.locator('.order-card').filter({ hasText: '手编棉绳收纳篮' })
  await card.getByText('退款').tap()
  await customer.tap('我要退货退款')
  await customer.front.getByLabel('减少').first().tap()
  const money = customer.front.getByPlaceholder('请输入退款金额')
  await expect.poll(() => money.inputValue()).toBe('136.00')
  // 500 is more than can be refunded. Leaving the field brings it down to 136.00, and the request
  // checked below carries 136, not what was typed.
  await money.fill('500')
  await money.blur()
  await customer.sees('最大退款金额:136.00')
  // This try stops at the missing reason. The second one is refused by the server, and the third
  // sends the same form again without anything being typed anew.
  await customer.tap('确定')
  await customer.sees('请填写退款原因')
  await customer.confirm()
  await customer.front.getByPlaceholder('请输入退款原因').fill('尺寸不合适')
  await customer.next('ApiOrder/refund', 'refused')
  await customer.tap('确定')
  await customer.sees('暂时不行')
  await customer.confirm()
  await customer.tap('确定')
  await customer.sees('申请已提交')
  await customer.confirm()
  await customer.arrives(/^\/pagesExt\/order\/detail\?id=/)
  expect(customer.asked.findLast(({ endpoint }) => endpoint === 'ApiOrder/refund')!.data).toMatchObject({
    money: 136,
    receive: -1,
    type: 'return',
  })

  await customer.tap('查看退款')
  await customer.tap('详情')
  await customer.arrives(/^\/pagesExt\/order\/refundDetail/)
  await customer.sees('退款编号')
  await customer.screen.reload()
  await customer.tap('填写退货物流')
  await customer.screen.getByPlaceholder('请输入快递单号').fill('TH123')
  await customer.confirm()
  await customer.sees('审核通过,已寄回')
})

it('reviews a product once', async () => {
  const customer = await Customer.enter('/pagesExt/order/orderlist?st=3', { member: true })
  await customer.tap('详情')
  await customer.tap('去评价')
  await customer.tap('确定')
  await customer.sees('请先打分')
  await customer.front.getByRole('radio').nth(3).tap()
  await customer.front.getByPlaceholder('输入您的评价内容').fill('香气很足')
  await customer.tap('确定')
  await customer.sees('评价成功')
  await customer.tap('查看评价')
  await expect.poll(() => customer.front.getByPlaceholder('输入您的评价内容').inputValue()).toBe('香气很足')
  // A review that has been sent opens with its text, but without the button that would send it a
  // second time.
  expect(await customer.front.getByText('确定').count()).toBe(0)
})

it('follows a rider on a map', async () => {
  const customer = await Customer.enter('/pagesExt/order/orderlist?st=2', { member: true })
  const card = customer.front.locator('.order-card').filter({ hasText: '珐琅铸铁炖锅' })
  await card.getByText('查看物流').tap()
  await customer.sees('18分钟内 送达')
  await expect.poll(() => customer.front.locator('.leaflet-marker-icon').count()).toBe(3)
})
