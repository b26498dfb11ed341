/*
 * Follows orders through the member's list and detail pages: receiving, tracking, searching,
 * deleting and handing over with a code. The list is opened plain or with st in its address to
 * start at one group of orders, and some cards are then found by the name of their product. Where
 * an answer is refused or lost, the test goes on from there and expects the same outcome as
 * without the fault.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

const list = '/pagesExt/order/orderlist'

it('follows an order from the list to its receipt', async () => {
  const customer = await Customer.enter(list, { member: true })
  await customer.tap('待收货')
  await customer.tap('确认收货')
  // Queued before the confirmation, since that sends the request, not the tap on 确认收货.
  await customer.next('ApiOrder/orderCollect', 'refused')
  await customer.confirm()
  await customer.sees('暂时不行')
  await customer.tap('确认收货')
  await customer.confirm()
  await customer.sees('收货成功')
  await customer.tap('已完成')
  await customer.tap('再来一单')
  await customer.arrives(/^\/pagesB\/shop\/buy\?prodata=\d+,\d+,\d+/)
})

it('lets the member choose the parcel to follow and search orders', async () => {
  const customer = await Customer.enter(`${list}?st=2`, { member: true })
  await customer.front.locator('.order-card').filter({ hasText: '龟背竹' }).getByText('查看物流').tap()
  await customer.tap('SH20261218002')
  await customer.arrives(/express_com=山河物流&express_no=SH20261218002$/)
  await customer.back()
  await customer.fill('输入关键字搜索', '龟背竹')
  await customer.pressEnter()
  await expect.poll(() => customer.front.locator('.order-card').count()).toBe(1)
})

it('deletes a closed order whose answer gets lost, and goes back to a list without it', async () => {
  const customer = await Customer.enter(list, { member: true })
  await customer.tap('去付款')
  await customer.back()
  const first = customer.front.locator('.order-card').first()
  // The name is read now because first() stands for whichever card leads the list, which is
  // another one after the deletion.
  const name = await first.locator('.two-lines').first().innerText()
  await first.getByText('详情').tap()
  await customer.tap('关闭订单')
  await customer.confirm()
  await customer.sees('订单已取消')
  await customer.next('ApiOrder/delOrder', 'lost after arrival')
  await customer.tap('删除订单')
  await customer.confirm()
  await customer.sees('删除成功')
  await customer.arrives(list)
  await expect.poll(() => customer.front.getByText(name).count()).toBe(0)
})

it('shows the code of some units, and takes the store’s password', async () => {
  const customer = await Customer.enter(`${list}?st=1`, { member: true })
  const card = customer.front.locator('.order-card').filter({ hasText: '蘑菇小台灯' })
  await card.getByText('核销码').first().tap()
  await customer.screen.getByRole('button', { name: '2', exact: true }).tap()
  await customer.sees('请出示核销码给核销员进行核销')
  // Takes the newest request that carries hxnum, which must hold the chosen 2 as text.
  expect(customer.asked.findLast(({ data }) => 'hxnum' in data)?.data.hxnum).toBe('2')
  await customer.back()
  await card.getByText('详情').tap()
  await customer.front.getByText('核销码').last().tap()
  await customer.fill('请输入核销密码', '1234')
  await customer.confirm()
  await customer.sees('订单已完成')
})
