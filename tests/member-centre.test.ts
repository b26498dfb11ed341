/*
 * Opens the member centre as a member and as a guest and checks where its entries lead, then what
 * can stand in the way: an agreement to an upgrade, and the application for a level. Refused or
 * lost answers are queued ahead of the tap they are meant for, so the same tap can be tried again
 * afterwards.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('the member centre is the way to a member’s orders, wallets and settings', async () => {
  const customer = await Customer.enter('/pages/my/usercenter', { member: true })
  for (const [text, link] of [
    ['待付款', '/pagesExt/order/orderlist?st=0'],
    ['退款/售后', '/pagesExt/order/refundlist'],
    ['余额', '/pagesExt/money/recharge'],
    ['收货地址', '/pagesB/address/address'],
  ]) {
    await customer.tap(text)
    await customer.arrives(link)
    await customer.back()
  }
  await customer.press('设置')
  await customer.arrives('/pagesExt/my/set')
})

it('a guest is asked to log in and comes back', async () => {
  const customer = await Customer.enter('/pages/my/usercenter')
  await customer.tap('登录 / 注册')
  await customer.arrives('/pages/index/login?frompage=/pages/my/usercenter')
})

it('an upgrade is agreed to before anything else', async () => {
  const customer = await Customer.enter('/pages/index/index', { member: true })
  const waiting = { status: 1, data: { uplv_agree: 1, agree_content: '<p>升级协议</p>' } }
  // It still waits after the refusal.
  for (const load of [1, 2]) await customer.next('ApiMy/getUpAgree', { ...waiting, load })
  await customer.next('ApiMy/agreeUplv', 'refused')
  await customer.tap('我的')
  await customer.sees('升级协议')
  // Going back must not get round the agreement, whose button is still there for the next tap.
  await customer.back()
  await customer.tap('已阅读并同意')
  await customer.sees('暂时不行')
  await customer.tap('已阅读并同意')
  await customer.front.getByText('升级协议').waitFor({ state: 'detached' })
  await expect.poll(() => customer.countOf('ApiMy/usercenter')).toBe(3)
})

it('applies for a level once, and keeps what was filled in until the server has it', async () => {
  const customer = await Customer.enter('/pagesExt/my/levelup', { member: true })
  await customer.tap('银卡会员')
  await customer.fill('请输入姓名', '周小舟')
  await customer.press('同意协议')
  await customer.next('POST ApiMy/levelup', 'lost')
  await customer.tap('申请成为银卡会员')
  await customer.confirm()
  // The level is chosen again after the lost request, but the name isn't typed again and must
  // still be in what is sent.
  await customer.tap('银卡会员')
  await customer.tap('申请成为银卡会员')
  await customer.arrives('/pagesExt/my/levelinfo')
  expect(customer.sent('ApiMy/levelup')).toMatchObject({ form0: '周小舟' })
  await customer.back()
  await customer.seesNo('申请成为银卡会员')
})
