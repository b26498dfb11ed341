/*
 * Runs the app in a played Android shell, with plugins that count exits and break off a WeChat
 * payment. A link from outside leads through the login to an unpaid order.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'
import { openInShell } from './shell'

it('in a phone’s shell the app follows links and the back key, and comes back from WeChat', async () => {
  const customer = await Customer.ready()
  let exits = 0
  const phone = await openInShell(customer, '/pages/index/index', {
    App: { getLaunchUrl: () => undefined, exitApp: () => void exits++ },
    CapacitorWechat: {
      initialize() {},
      isInstalled: () => ({ installed: true }),
      sendPaymentRequest() {
        throw { code: '-2', message: 'User cancelled' }
      },
    },
  })
  await customer.sees('新品上架')

  await phone.tell('App', 'appUrlOpen', {
    url: 'https://shop.example.com/h5/1.html#/pagesExt/order/orderlist?st=0',
  })
  await customer.fill('请输入手机号', '13800000001')
  await customer.fill('请输入密码', 'demo')
  await customer.press('同意协议')
  await customer.screen.getByRole('button', { name: '登录', exact: true }).tap()
  await customer.tap('去付款')
  await customer.tap('微信支付')
  await customer.tap('立即支付')
  // What the app asks of the server crosses the bridge as well, so the request that follows the
  // cancelled payment turns up among the calls.
  await expect
    .poll(() => phone.calls.some(({ options }) => String(options.url).includes('ApiPay/cancelpay')))
    .toBe(true)

  await phone.tell('App', 'backButton')
  await customer.sees('去付款')
  // The back key led to the order, not out of the app.
  expect(exits).toBe(0)
})
