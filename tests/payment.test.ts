/*
 * Pays orders at the cashier by balance, in other apps, on delivery, by bank transfer and through
 * a friend, and checks that no order is paid twice or at another sum when answers fail or change.
 * toPay makes an order over the given sum and opens its cashier. The same endpoint loads the
 * cashier and takes the payment, so submits counts only the requests with op submit, and faults
 * can be aimed at these by a third argument to next or hold. inApp taps within the frame that
 * plays the other app.
 */
import { describe, expect, it } from 'vitest'
import { Customer } from './customer'

/** A member in front of the cashier. */
async function toPay(money: number) {
  const customer = await Customer.ready({ member: true })
  const { payorderid } = await customer.ask('ApiPay/demoorder', { money })
  await customer.open(`/pagesExt/pay/pay?id=${payorderid}`)
  await customer.sees('需支付金额')
  return customer
}

/**
 * typeid is compared as text, so it has to be given as '1', not 1.
 */
const submits = ({ asked }: Customer, typeid: string) =>
  asked.filter(({ data }) => data.op === 'submit' && data.typeid === typeid).length
/** Answers the newest question; the one before may still be fading. */
const inApp = (customer: Customer, button: string) =>
  customer.screen.frameLocator('iframe').getByText(button).tap()
const orderDetail = /^\/pagesExt\/order\/detail\?id=\d+$/

describe('a payment from the balance', () => {
  it('asks for the password, again after a wrong one, and pays once however often it is tapped', async () => {
    const customer = await toPay(59)
    // The password is set behind the page's back, so the cashier is opened again to learn that it
    // has to ask.
    await customer.ask('ApiMy/paypwd', { paypwd: '123456' })
    await customer.open(customer.place)
    await customer.tap('余额支付')
    for (const password of ['000000', '123456']) {
      await customer.tap('立即支付')
      await customer.fill('请输入支付密码', password)
      await customer.confirm()
      await customer.sees('确定用余额支付￥59.00吗?')
      // A double tap must count as one. With the wrong password and then the right one that makes
      // two submits, not four.
      await customer.screen.getByRole('button', { name: '确定' }).dblclick()
      if (password === '000000') await customer.sees('支付密码错误')
    }
    await customer.arrives(orderDetail)
    expect(submits(customer, '1')).toBe(2)
  })

  it('finds out what became of a lost one before anything can be paid again', async () => {
    const customer = await toPay(59)
    await customer.tap('余额支付')
    // The payment, the load that tells of it, and before both the one that tells whether the sum still stands.
    await customer.next('ApiPay/pay', 'lost')
    await customer.next('ApiPay/pay', 'lost after arrival')
    // The answer queued last is used first: slow for the look at the sum, lost after arrival for
    // the payment, lost for the question about it. So the money is taken while the page can't know
    // it, and the button to pay must be gone.
    await customer.next('ApiPay/pay', 'slow')
    await customer.tap('立即支付')
    await customer.confirm()
    await customer.sees('暂时无法确认是否已支付')
    expect(await customer.front.getByText('立即支付').count()).toBe(0)
    await customer.tap('查询支付结果')
    await customer.sees('该订单已支付')
    await customer.confirm()
    await customer.arrives(orderDetail)
    expect(submits(customer, '1')).toBe(1)
  })

  it('takes nothing from somebody else who logs in on the way', async () => {
    const customer = await toPay(59)
    await customer.tap('余额支付')
    // Ends the session without the page noticing, so the login comes up in the midst of paying.
    // The tap made before it must not be carried out for the member who logs in then.
    await customer.ask('ApiIndex/logout')
    await customer.tap('立即支付')
    await customer.confirm()
    await customer.logIn()
    await customer.arrives(/^\/pagesExt\/pay\/pay/)
    await customer.sees('需支付金额')
    await customer.tap('余额支付')
    expect(submits(customer, '1')).toBe(0)
  })
})

it('tells of an order that was left unpaid, with the way back to it', async () => {
  const customer = await Customer.enter('/pages/shop/product?id=1', { member: true })
  await customer.follow('/pagesB/shop/buy?prodata=1,105,1')
  await customer.tap(/^提交订单$/)
  await customer.sees('需支付金额')
  const cashier = customer.place
  await customer.back()
  await customer.screen.getByRole('alert').filter({ hasText: '订单还没有付款' }).tap()
  await customer.arrives(cashier)
})

it('pays nothing on the word of a link', async () => {
  const customer = await toPay(59)
  const page = customer.place
  // The id is what follows the = in the cashier's address. The link claims a payment, but must
  // only lead to the cashier.
  await customer.open(`/pages/index/webView2?orderid=${page.split('=')[1]}&typeid=1`)
  await customer.arrives(page)
  await customer.sees('需支付金额')
  expect(submits(customer, '1')).toBe(0)
})

it('pays no other sum than the one that was shown', async () => {
  const customer = await toPay(59)
  await customer.tap('余额支付')
  const payorder = { id: 1, money: 320 }
  // Used up by the load that comes right before a payment, which finds 320 instead of 59. The page
  // then has to show the new sum and send nothing.
  await customer.next('ApiPay/pay', { status: 1, payorder, userinfo: {}, moneypay: 1 })
  await customer.tap('立即支付')
  await customer.confirm()
  await customer.sees('内容已更新')
  await customer.sees('320.00')
  expect(submits(customer, '1')).toBe(0)
})

describe('a hurried payment whose answer gets lost on the way back', () => {
  it.each([
    ['余额支付', '1', '该订单已支付', orderDetail],
    ['货到付款', '4', '该订单已选择货到付款', orderDetail],
    ['转账汇款', '5', '该订单已选择转账汇款', /^\/pagesExt\/pay\/transfer/],
    ['微信支付', '2', '还没有收到付款', /^\/pagesExt\/pay\/pay/],
  ])('%s is sent once, and the member learns how it stands', async (name, typeid, told, place) => {
    const customer = await toPay(59)
    await customer.next('ApiPay/pay', 'lost after arrival', 'submit')
    const button = customer.front.getByText(/^(立即支付|货到付款|转账汇款)$/)
    // Types 1 and 2 are chosen first and paid with 立即支付, while 4 and 5 have buttons of their own.
    // Single digits compare rightly as text.
    if (typeid < '3') await customer.tap(name)
    await button.filter({ hasText: typeid < '3' ? '立即支付' : name }).dblclick()
    // WeChat's payment goes out without a question, so there is nothing to confirm for type 2.
    if (typeid !== '2') await customer.screen.getByRole('button', { name: '确定' }).dblclick()
    await customer.sees(told)
    await customer.confirm()
    await customer.arrives(place)
    expect(submits(customer, typeid)).toBe(1)
  })

  it('holds back another one after a reload until it has arrived', async () => {
    const customer = await toPay(59)
    await customer.tap('余额支付')
    // The request stays on its way until arrive is called. The page loaded meanwhile can't learn
    // the outcome and must not offer to pay. It has to notice the arrival without another tap.
    const arrive = await customer.hold('ApiPay/pay', undefined, 'submit')
    await customer.tap('立即支付')
    await customer.confirm()
    await customer.sees('提交中')
    await customer.screen.reload()
    await customer.sees('暂时无法确认是否已支付')
    expect(await customer.front.getByText('立即支付').count()).toBe(0)
    await arrive()
    await customer.sees('该订单已支付')
    await customer.confirm()
    await customer.arrives(orderDetail)
  })

  it('leaves the member free to pay when it never arrived', async () => {
    const customer = await toPay(59)
    await customer.tap('余额支付')
    // This one never reached the server, so a second payment is no double one and must go through.
    await customer.next('ApiPay/pay', 'lost', 'submit')
    await customer.tap('立即支付')
    await customer.confirm()
    await customer.sees('还没有收到付款')
    await customer.confirm()
    await customer.tap('余额支付')
    await customer.tap('立即支付')
    await customer.confirm()
    await customer.arrives(orderDetail)
  })
})

describe('a payment in another app', () => {
  it.each(['微信支付', '支付宝支付'])('%s: given up, failed, then paid', async (name) => {
    const customer = await toPay(59)
    await customer.tap(name)
    await customer.tap('立即支付')
    await inApp(customer, '放弃付款')
    await customer.tap('立即支付')
    expect(customer.countOf('ApiPay/cancelpay')).toBe(1)
    await inApp(customer, '付款失败')
    await customer.sees('还没有收到付款')
    await customer.confirm()
    await customer.tap(name)
    await customer.tap('立即支付')
    await inApp(customer, '确认付款')
    await customer.arrives(orderDetail)
  })

  it('takes a part from the balance and hands over the gifts', async () => {
    // The balance covers 500 of this, so the other app is left with 658 - 500 = 158.
    const customer = await toPay(658)
    await customer.tap('余额支付')
    await customer.tap('订单详情')
    await customer.arrives(orderDetail)
    // The cashier loads anew when it is seen again, and takes its time.
    const load = await customer.hold('ApiPay/pay')
    await customer.back()
    // Tapped while the cashier is still loading: the tap has to wait for the load and then ask its
    // question.
    await customer.tap('立即支付')
    await load()
    await customer.sees('确定选择组合支付￥658.00吗？')
    await customer.confirm()
    await customer.screen.frameLocator('iframe').getByText('￥158.00').waitFor()
    await inApp(customer, '确认付款')
    await customer.sees('获得3张优惠券')
    await customer.screen.getByLabel('关闭').tap()
    await customer.arrives(orderDetail)
  })

  it('combined with the balance is sent once, whatever becomes of the answer', async () => {
    const customer = await toPay(658)
    const payBoth = async () => {
      await customer.tap('立即支付')
      await customer.sees('确定选择组合支付￥658.00吗？')
      await customer.screen.getByRole('button', { name: '确定' }).dblclick()
    }
    await customer.tap('余额支付')
    await customer.next('ApiPay/pay', 'refused', 'submit')
    await payBoth()
    await customer.sees('暂时不行')
    await customer.next('ApiPay/pay', 'lost after arrival', 'submit')
    await payBoth()
    await customer.sees('还没有收到付款')
    await customer.confirm()
    // One was refused and one lost after arrival. Both were confirmed with a double tap, which
    // must not add to the count. The third payment makes it 3.
    expect(submits(customer, '2')).toBe(2)
    await payBoth()
    await inApp(customer, '确认付款')
    await customer.sees('获得3张优惠券')
    expect(submits(customer, '2')).toBe(3)
  })

  it('is told to need the phone where no demo plays the app', async () => {
    const customer = await toPay(59)
    await customer.next('ApiPay/pay', { status: 1, data: { prepayid: '1' } }, 'submit')
    await customer.tap('立即支付')
    await customer.sees('请在手机App中使用此支付方式')
  })
})

it('sends an order that is paid on delivery', async () => {
  const customer = await toPay(59)
  await customer.next('ApiPay/pay', 'refused', 'submit')
  await customer.tap('货到付款')
  await customer.confirm()
  await customer.sees('暂时不行')
  await customer.tap('货到付款')
  await customer.confirm()
  await customer.arrives(orderDetail)
})

it('takes pictures that prove a bank transfer, and keeps them', async () => {
  const customer = await toPay(658)
  await customer.tap('转账汇款')
  await customer.confirm()
  await customer.arrives(/^\/pagesExt\/pay\/transfer\?id=\d+$/)
  const page = customer.place
  await customer.tap(/^确定$/)
  await customer.sees('请上传付款凭证')
  await customer.upload('上传图片', 'public/static/img/qrcode.png')
  await customer.next('ApiPay/transfer', 'refused')
  await customer.tap(/^确定$/)
  await customer.sees('暂时不行')
  await customer.confirm()
  // The picture isn't uploaded again, so it must have outlasted the refusal.
  await customer.tap(/^确定$/)
  await customer.arrives('/pages/my/usercenter')
  await customer.open(page)
  await customer.sees('待审核')
  await customer.front.getByLabel('删除图片').waitFor()
})

it('asks whether a web page was paid, and lets a friend pay', async () => {
  const customer = await toPay(59)
  const id = /\d+/.exec(customer.place.split('=')[1])![0]
  const friend = await Customer.enter(`/pagesExt/pay/daifu?scene=id_${id}`, { member: true })
  const tourl = `/pagesExt/pay/daifu?id=${id}`
  const onTheWeb = { status: 1, payorder: { id, money: 59 }, userinfo: {}, alipay: 2, tourl }
  // When the cashier opens, and right before the payment.
  for (let load = 0; load < 2; load++) await friend.next('ApiPay/pay', onTheWeb)
  await friend.tap('帮TA付款')
  await friend.tap('立即支付')
  await friend.arrives(/^\/pages\/index\/webView2/)
  await inApp(friend, '付款失败')
  await friend.press('返回')
  await friend.sees('是否已完成支付')
  await friend.tap('取消')
  await friend.tap('立即支付')
  // Started before the friend pays and awaited at the end, so the news on the member's page isn't
  // missed if it shows only briefly.
  const told = customer.sees(/已为您付款/)
  await inApp(friend, '确认付款')
  await friend.arrives(`/pagesExt/pay/daifu?id=${id}`)
  await friend.sees('这笔订单已经付款')
  await told
})
