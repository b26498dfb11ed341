/*
 * Browser tests that take a customer through orders ending in a code to show or a booking to keep:
 * a gift bag, a gift pack, a tour and a free order. Each test has a Customer of its own, and its
 * steps must stay in order because each one starts from the page the last one left. The paid
 * orders share pay, which begins once the payment page has come. Besides the words on the page,
 * the tests check requests by endpoint, looking at their data and their number.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

/**
 * Ends with the confirmation, not with the next page, so each caller waits for its own order page
 * afterwards.
 */
async function pay(customer: Customer) {
  await customer.arrives(/^\/pagesExt\/pay\/pay/)
  await customer.tap('余额支付')
  await customer.tap('立即支付')
  await customer.confirm()
}

it('a gift bag is bought and handed over, one thing first and then the rest', async () => {
  const customer = await Customer.enter('/pagesA/giftbag/index', { member: true })
  await customer.tap(/乔迁新居礼包/)
  await customer.tap(/纯棉毛巾/)
  await customer.sees('礼包描述')
  await customer.back()
  await customer.tap('购买礼包')
  await customer.sees('订单金额')
  await customer.tap('提交订单')
  await pay(customer)
  await customer.arrives(/^\/pagesA\/giftbag\/orderdetail/)
  // A locator is looked up anew at each use, so it still fits after the page has been opened again
  // in the loop.
  const codeOfTowels = customer.front.locator('.order-line', { hasText: '毛巾' }).getByText('核销码')
  // The pieces still to be collected after each pass: 1 after the first towel, when the page must
  // still ask for a visit, and 0 after the second.
  for (const left of [1, 0]) {
    await codeOfTowels.tap()
    await customer.sees('请出示核销码给核销员进行核销')
    expect(customer.sent('ApiGiftBag/getproducthxqr')).toMatchObject({ hxnum: 1 })
    await customer.open(customer.place)
    if (left) await customer.sees('请到店出示核销码领取')
  }
  await codeOfTowels.tap()
  await customer.sees('没有剩余核销数量了')
  // The third tap must be turned down without a request, so the number stays at the two from the
  // loop.
  expect(customer.countOf('ApiGiftBag/getproducthxqr')).toBe(2)
  await customer.open(customer.place)
  await customer.front.locator('.order-line', { hasText: '台灯' }).getByText('已核销').waitFor()
})

it('a gift pack is ordered once, however often the button is tapped', async () => {
  const customer = await Customer.enter('/pagesA/giftpack/list', { member: true })
  await customer.tap('新会员见面礼')
  await customer.next('ApiGiftPack/createorder', 'slow')
  // The slow answer keeps the first order under way while the second tap falls; the count below
  // must still be 1.
  await customer.front.getByText('立即购买').dblclick()
  await pay(customer)
  await customer.arrives(/^\/pagesA\/giftpack\/orderdetail/)
  await customer.tap(/^核销码$/)
  await customer.sees('请出示核销码给核销员进行核销')
  expect(customer.countOf('ApiGiftPack/createorder')).toBe(1)
})

it('a tour is booked with a code, is given back, and gets pictures', async () => {
  const customer = await Customer.enter('/pagesA/tour/index?trid=7', { member: true })
  await customer.tap('龙井茶山半日徒步')
  await customer.tap('立即购买')
  await customer.tap('优惠码')
  await customer.fill('请输入优惠码', 'nothing')
  await customer.confirm()
  await customer.sees(/优惠码不存在/)
  await customer.tap('优惠码')
  await customer.fill('请输入优惠码', 'chashan')
  await customer.confirm()
  await customer.sees('-￥20.00')
  await customer.tap('请选择时间')
  await customer.tap(/明天 09/)
  await customer.tap('提交订单')
  await customer.sees('￥78.00')
  // Polled because the tap can return before the request has gone out. The trid is the one from
  // the link, as a string.
  await expect
    .poll(() => customer.sent('ApiTour/createOrder'))
    .toMatchObject({ trid: '7', tour_code: 'chashan' })
  await pay(customer)
  await customer.arrives(/^\/pagesA\/tour\/orderdetail/)
  await customer.tap('申请退款')
  await customer.fill('请输入退款原因', '下雨')
  await customer.tap('确定')
  await customer.sees('退款审核中')

  await customer.tap('订单图片')
  await customer.sees('还没有图片')
  await customer.tap('上传')
  const picture = { name: 'a.png', mimeType: 'image/png', buffer: Buffer.from('a') }
  await customer.upload('上传图片', [picture, { ...picture, name: 'b.png' }])
  await customer.press('删除图片')
  // The pictures reach the service but the answer doesn't. One of the two was taken out before
  // saving, so deleting a single picture must leave none.
  await customer.next('ApiTour/upimg', 'lost after arrival')
  await customer.tap('保存')
  await customer.press('删除图片1')
  await customer.confirm()
  await customer.sees('还没有图片')
})

it('a free order shows its code, and leads nowhere else', async () => {
  const customer = await Customer.enter('/pagesB/businessmiandan/orderlist', { member: true })
  await customer.tap(/手工桂花糕免单券/)
  await customer.tap('核销码')
  await customer.sees('请出示核销码给核销员进行核销')
  expect(customer.place).toBe('/pagesB/businessmiandan/orderlist')
})
