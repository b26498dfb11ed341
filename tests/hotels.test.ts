/*
 * Hotel bookings from the search to the review, with the cases in between: a deposit returned, a
 * refund, a lost answer and an agreement to sign. Two tests share choose, which stops just before
 * the final submission so that a test can disturb the network first, and pay, which ends on the
 * order page. The other two open the checkout directly by its link.
 */
import type { Route } from 'playwright-core'
import { expect, it } from 'vitest'
import { Customer } from './customer'

/** Two nights from tomorrow on in two small rooms, up to the checkout with its guests. */
async function choose(customer: Customer) {
  await customer.tap('订酒店')
  await customer.press('选择日期')
  // Days that aren't drawn yet have no number.
  const days = customer.screen
    .locator('.van-calendar__day:not(.van-calendar__day--disabled)')
    .filter({ hasText: /\d/ })
  // Counted from 0 among the days that can be chosen: if the first is today, 1 is tomorrow and 3
  // is two days later, which makes the two nights.
  await days.nth(1).tap()
  await days.nth(3).tap()
  await customer.sees('2晚')
  // A second room brings a second guest field, which is why the checkout below asks for 入住人1 and
  // 入住人2.
  await customer.press('增加')
  await customer.fill('目的地', '湖滨')
  await customer.tap('查找酒店')
  await customer.arrives('/hotel/index/hotellist?keyword=湖滨')
  await customer.tap('湖滨听雨酒店')
  await customer.front.locator('article', { hasText: '阁楼单人间' }).getByText('预订').tap()
  await customer.arrives(/^\/hotel\/index\/buy\?roomid=\d+&daycount=2$/)
  await customer.fill('入住人1', '林小满')
  // Submitted with the second name still empty, to see it refused; the name follows, and the
  // caller submits again.
  await customer.tap('提交订单')
  await customer.sees('请填写姓名')
  await customer.fill('入住人2', '周早')
}

/**
 * Waits for the order page at the end, because a caller reads the order's id from the address.
 */
async function pay(customer: Customer) {
  await customer.arrives(/^\/pagesExt\/pay\/pay\?id=/)
  await customer.tap('余额支付')
  await customer.tap('立即支付')
  await customer.confirm()
  await customer.arrives(/^\/hotel\/order\/orderdetail\?id=/)
}

it('books two nights for two guests, gets the deposit back and reviews the stay', async () => {
  const customer = await Customer.enter('/pages/index/index?id=8', { member: true })
  await choose(customer)
  await customer.tap('提交订单')
  await pay(customer)
  expect(customer.sent('ApiHotel/createOrder')).toMatchObject({
    num: 2,
    dayCount: 2,
    formdata: { names: { 0: '林小满', 1: '周早' } },
  })
  await customer.sees('待确认')
  const { id } = Object.fromEntries(new URLSearchParams(customer.place.split('?')[1]))
  // These three requests for the order are all that happens between 待确认 and the list where 退押金 can
  // be tapped. The order moves on by being asked for, and two more requests further down bring it
  // to 押金已退.
  for (let look = 0; look < 3; look++) await customer.ask('ApiHotel/orderdetail', { id })
  await customer.follow('/hotel/order/orderlist?st=4')
  await customer.tap('退押金')
  await customer.tap('立即申请')
  await customer.confirm()
  await customer.sees('申请成功，请等待审核')
  await customer.tap('退押金')
  await customer.sees('审核中')
  await customer.press('关闭')
  for (let look = 0; look < 2; look++) await customer.ask('ApiHotel/orderdetail', { id })
  await customer.tap(/阁楼单人间/)
  await customer.sees('押金已退')
  await customer.tap('评价')
  await customer.front.getByRole('radio').nth(4).tap()
  await customer.fill('您的评价', '阁楼里能听见雨声')
  await customer.tap('确定')
  await customer.arrives(/^\/hotel\/order\/orderdetail/)
  await customer.open('/hotel/index/hoteldetails?id=1')
  await customer.tap('查看全部评价')
  await customer.sees('阁楼里能听见雨声')
  await customer.sees('房型：阁楼单人间')
})

it('a booking that got lost isn’t taken for one that another phone makes for somebody else', async () => {
  const customer = await Customer.enter('/hotel/index/buy?roomid=1&daycount=1', { member: true })
  // Books the same stay under another guest's name and then drops the customer's own request, so
  // the service holds a booking that differs from the lost one only in its names.
  const loseAfterAnother = async (route: Route) => {
    const body = route.request().postDataJSON() as { formdata: object }
    const formdata = { ...body.formdata, names: { 0: '周早' } }
    await customer.ask('ApiHotel/createOrder', { ...body, formdata })
    await route.abort()
  }
  // Once only, so that the second submission gets through.
  await customer.screen.route(/ApiHotel\/createOrder&/, loseAfterAnother, { times: 1 })
  await customer.fill('入住人', '林小满')
  await customer.tap('提交订单')
  await customer.tap('再次提交')
  await customer.tap('订单详情')
  // Had the app taken the other booking for its own, 周早 would stand here.
  await customer.sees('林小满')
})

it("doesn't book twice when the answer gets lost, and gives the money back", async () => {
  const customer = await Customer.enter('/pages/index/index?id=8', { member: true })
  await choose(customer)
  await customer.next('ApiHotel/createOrder', 'lost after arrival')
  await customer.tap('提交订单')
  await pay(customer)
  // The booking was made though its answer was lost. Reaching the payment with a single request
  // shows that the app found it instead of sending it again.
  expect(customer.countOf('ApiHotel/createOrder')).toBe(1)
  await customer.tap('申请退款')
  await customer.fill('请输入退款原因', '改天再来')
  await customer.tap('确定')
  await customer.sees('申请已提交')
  await customer.arrives(/^\/hotel\/order\/orderdetail/)
  await customer.sees(/退款中￥/)
})

it('signs the agreements of a hotel before it books', async () => {
  const customer = await Customer.enter('/hotel/index/buy?roomid=5&daycount=1', { member: true })
  await customer.fill('入住人', '林小满')
  await customer.tap('提交订单')
  await customer.sees('请先阅读并签订《入住协议》')
  // Agreeing and signing are asked for separately, so the next submission is still refused, now
  // for the signature.
  await customer.press('同意协议')
  await customer.tap('提交订单')
  await customer.sees('请先签订《入住协议》')
  await customer.tap('请签字')
  // Until it stands still.
  await customer.front.getByLabel('签名处').hover()
  await customer.takesTaps()
  const sheet = (await customer.front.getByLabel('签名处').boundingBox())!
  const { mouse } = customer.screen
  await mouse.move(sheet.x + 60, sheet.y + 60)
  await mouse.down()
  // Moved in five steps, so that the field gets a stroke of several points and not a single jump.
  await mouse.move(sheet.x + 200, sheet.y + 160, { steps: 5 })
  await mouse.up()
  await customer.tap('提交')
  await customer.sees('已签字')
  await customer.tap('提交订单')
  await customer.arrives(/^\/pagesExt\/pay\/pay\?id=/)
})
