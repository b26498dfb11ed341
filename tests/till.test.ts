/*
 * Walks through paying and proving at a counter: a merchant's till, the choice of a store, a
 * pick-up code and an invoice for expenses. The tests go through the pages as a member does, and
 * set lost or slow answers just before the step that asks for them. Whether something was done
 * once shows in the last request sent or in what the page says on a second try. The invoice walk
 * changes roles halfway, from member to staff.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

/** The till's own keys: other things on the page may say the same. */
async function key(customer: Customer, amount: string) {
  // The keys are tapped one after another, as order makes the amount. The exact name keeps a digit
  // from matching a longer button name that merely contains it.
  for (const digit of amount) await customer.front.getByRole('button', { name: digit, exact: true }).tap()
}

it('pays a merchant with a coupon and points, and shows the cashier that it is paid', async () => {
  const customer = await Customer.ready({ member: true })
  await customer.ask('ApiCoupon/getcoupon', { id: 5 })
  await customer.open('/pagesExt/business/clist')
  await customer.tap('在线买单')
  await customer.sees('付款金额')
  // The till drops what makes no amount: the leading point and the third decimal are ignored,
  // which leaves 128.99. One deletion then makes it 128.9, the sum that the request carries at the
  // end.
  await key(customer, '.128.999')
  await customer.press('删除')
  await customer.sees('￥126.32')
  await customer.tap('1张可用')
  await customer.tap('春茶尝鲜券')
  await customer.press('使用积分抵扣')
  await customer.sees('￥104.32')
  await customer.tap(/^付款 ?￥/)
  await customer.tap('余额支付')
  await customer.tap('立即支付')
  await customer.confirm()
  await customer.arrives(/^\/pagesB\/maidan\/maidandetail/)
  await customer.sees('付款成功')
  await customer.sees('￥104.32')
  await customer.tap('全部付款记录')
  await customer.sees('￥104.32')
  // The request names the full 128.9 and not the 104.32 shown, so coupon and points go along as
  // choices and not as a reduced sum.
  await expect
    .poll(() => customer.sent('ApiMaidan/maidan'))
    .toMatchObject({ bid: '1', money: '128.9', mdid: 4, usescore: 1 })
})

it('pays the store that was chosen, not the nearest, and never twice for one entry', async () => {
  const customer = await Customer.ready({ member: true })
  // The place is set before the page opens, so that a nearest store is already suggested when
  // another one is chosen.
  await customer.standsAt(30.3172, 120.1389)
  await customer.open('/pagesB/maidan/pay?bid=0&soundid=7')
  await customer.tap(/运河店/)
  await customer.tap(/钱江店/)
  await key(customer, '20')
  await customer.next('ApiMaidan/maidan', 'lost after arrival')
  await customer.tap(/^付款 ?￥/)
  await customer.tap('余额支付')
  expect(customer.sent('ApiMaidan/maidan')).toMatchObject({ mdid: 3, soundid: '7', money: '20' })

  // Three attempts to pay fare differently: the first never arrives, the second pays without an
  // answer, the third is slow. The page may then claim neither success nor failure.
  await customer.next('ApiPay/pay', 'lost')
  await customer.next('ApiPay/pay', 'lost after arrival')
  await customer.next('ApiPay/pay', 'slow')
  await customer.tap('立即支付')
  await customer.confirm()
  await customer.sees('暂时无法确认是否已支付')
  await customer.back()
  await customer.sees(/钱江店/)
  // Paying again with the same entry comes back to the same order, which the second attempt has
  // already paid.
  await customer.tap(/^付款 ?￥/)
  await customer.sees('该订单已支付')
})

it('has a code for what a cash desk has rung up, for as many units as are fetched', async () => {
  const customer = await Customer.enter('/pagesA/cashier/orderlist', { member: true })
  await customer.tap('核销码')
  await customer.tap(/^7$/)
  await customer.sees('请出示核销码给核销员进行核销')
  expect(customer.sent('ApiOrder/getproducthxqr')).toMatchObject({ hxnum: '7' })
})

it('hands in an invoice once, and the staff review it', async () => {
  const customer = await Customer.enter('/pagesC/invoicebaoxiao/index', { member: true })
  await customer.tap('收款码')
  const photo = { name: 'photo.png', mimeType: 'image/png', buffer: Buffer.from('photo') }
  for (const pictures of ['发票截图', '消费照片']) {
    await customer.tap(/^提交$/)
    await customer.sees(`请上传${pictures}`)
    const row = customer.front.locator('.field-row', { hasText: pictures })
    // The wait has to begin before the tap, or the event could pass unnoticed. It is awaited only
    // after the tap, because nothing would open the chooser otherwise.
    const chooser = customer.screen.waitForEvent('filechooser')
    await row.getByLabel('上传图片').tap()
    await (await chooser).setFiles(photo)
    // The button to delete appears with the picture, so the next round doesn't submit while this
    // one is still on its way.
    await row.getByLabel('删除图片').waitFor()
  }
  // There is no code to pay to yet.
  await customer.tap(/^提交$/)
  await customer.sees('请先设置收款码')
  await customer.confirm()
  await customer.upload('上传图片', 'demo/pictures/teapot.svg')
  await customer.tap('保存')
  await customer.arrives('/pagesC/invoicebaoxiao/index')
  await customer.next('ApiInvoiceBaoxiao/index', 'lost after arrival')
  await customer.tap(/^提交$/)
  await customer.arrives('/pagesC/invoicebaoxiao/recordlist')

  await customer.ask('ApiAdminIndex/login', { un: 'admin', pwd: 'demo' })
  await customer.open('/pagesC/invoicebaoxiao/adminrecordlist?st=0')
  await customer.tap('报销记录')
  await customer.tap('审核与打款')
  await customer.tap('待审核')
  await customer.tap('已通过')
  await customer.tap('保存')
  await customer.arrives(/adminrecorddetail/)
  await customer.sees('已通过')
  expect(customer.sent('ApiAdminInvoiceBaoxiao/save')).toMatchObject({
    info: { status: 1, paytype: '收款码' },
  })
})
