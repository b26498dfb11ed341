/*
 * Follows coupons from hand to hand: taken in the centre, sent as a copied link, received by
 * another account and used on an order. The link travels through the real clipboard, and only the
 * part after its # is opened, because Customer puts the address before it. Lost answers to taking
 * and receiving must not keep the coupon from its new owner.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

const ticket = (customer: Customer, name: string) => customer.front.locator('.coupon', { hasText: name })

it('coupons are taken in the centre, given to a friend and spent on an order', async () => {
  const customer = await Customer.enter('/pagesExt/coupon/couponlist', { member: true })
  await customer.next('ApiCoupon/getcoupon', 'lost after arrival')
  await ticket(customer, '新朋友见面礼').getByText('领取').tap()
  await customer.arrives('/pagesExt/coupon/mycoupon')
  await ticket(customer, '新朋友见面礼').waitFor()

  await customer.context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await customer.front.getByRole('checkbox', { name: '门店收银立减' }).tap()
  await customer.front.getByRole('checkbox', { name: '手冲咖啡卡' }).tap()
  await customer.tap('赠送好友')
  await customer.tap('复制链接')
  await customer.sees('复制成功')
  const link = await customer.screen.evaluate(() => navigator.clipboard.readText())

  const friend = await Customer.enter(link.split('#')[1], { member: true })
  await ticket(friend, '手冲咖啡卡').waitFor()
  // Looking at the link takes nothing.
  await customer.open('/pagesExt/coupon/mycoupon')
  await ticket(customer, '手冲咖啡卡').waitFor()
  await friend.tap('全部收下')
  await friend.arrives('/pagesExt/coupon/mycoupon')
  // One card is the friend's own, as the giver had one too without taking it, and one is the gift:
  // 1 + 1 = 2. Polled, because count() doesn't wait for the list.
  await expect.poll(() => ticket(friend, '手冲咖啡卡').count()).toBe(2)
  await customer.open('/pagesExt/coupon/mycoupon')
  // The coupon that was kept shows that the list is drawn. Without this wait, a count of 0 would
  // also come from a page still empty.
  await ticket(customer, '新朋友见面礼').waitFor()
  expect(await ticket(customer, '手冲咖啡卡').count()).toBe(0)

  await customer.open('/pagesB/shop/buy?prodata=1,101,3')
  await customer.tap('1张可用')
  await customer.screen.getByRole('button', { name: '选择', exact: true }).tap()
  await customer.screen.getByRole('button', { name: '关闭', exact: true }).tap()
  await customer.front.getByRole('button', { name: '提交订单' }).tap()
  await customer.arrives(/^\/pagesExt\/pay\/pay/)
  // Nothing has been paid yet: submitting the order is enough to move the coupon to this list.
  await customer.open('/pagesExt/coupon/mycoupon?st=1')
  await ticket(customer, '新朋友见面礼').waitFor()
})

it('a shared coupon changes hands by a tap, and once', async () => {
  const customer = await Customer.enter('/pagesExt/coupon/mycoupon', { member: true })
  await customer.context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await customer.tap('门店收银立减')
  await customer.tap('赠送好友')
  await customer.tap('复制链接')
  await customer.sees('复制成功')
  const link = (await customer.screen.evaluate(() => navigator.clipboard.readText())).split('#')[1]

  const friend = await Customer.enter(link, { member: true })
  await friend.sees('好友送你一张优惠券')
  await friend.next('ApiCoupon/receiveCoupon', 'lost after arrival')
  await friend.tap('收下')
  await friend.front.getByAltText('核销码').waitFor()

  // A third account with the same link, after the friend has received the coupon.
  const late = await Customer.enter(link, { member: true })
  await late.front.getByRole('button', { name: '领取' }).waitFor()
  await late.sees('这张优惠券已被领取或已失效')
})
