/*
 * Takes bookings of a service through paying, carrying out, cancelling and refunding, as seen on
 * the phones of those concerned. The walks tap visible texts and wait for a text or an address
 * before going on, since the next step needs the page that the last one led to. Where something
 * has to happen behind a page's back, it is sent with ask instead of tapped, so that the page
 * stays outdated. Counts of requests at the end show what was sent or held back.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('pays what a booking still owes, sees it completed and reviews who came', async () => {
  const customer = await Customer.enter('/pages/index/index?id=8', { member: true })
  await customer.tap('我的预约')
  await customer.tap('待确认')
  // Both sums take the same way, from the button over the pay page to the balance payment. Only
  // the amount and the place it ends at differ. That place is a string when the whole address is
  // known, and a pattern when just its beginning is.
  const payRest = async (button: string, amount: string, then: string | RegExp) => {
    await customer.tap(button)
    await customer.arrives(/^\/pagesExt\/pay\/pay\?id=/)
    await customer.sees(amount)
    await customer.tap('余额支付')
    await customer.tap('立即支付')
    await customer.confirm()
    await customer.arrives(then)
  }
  await customer.sees('尾款：￥118.00')
  // The order of the two payments is fixed: while the 20.00 is owed, the 118.00 is shown without a
  // button to pay it.
  await customer.seesNo('支付尾款')
  await payRest('补差价', '20.00', '/activity/yuyue/orderlist?st=2')
  await payRest('支付尾款', '118.00', /^\/activity\/yuyue\/orderdetail/)
  await customer.sees('服务已完成')
  await customer.tap('查看进度')
  await customer.sees('林知秋')
  await customer.tap('评价服务人员')
  // nth counts from 0, so this is the fifth radio button.
  await customer.front.getByRole('radio').nth(4).tap()
  await customer.fill('您的评价', '讲茶讲得很有意思')
  await customer.tap('确定')
  await customer.arrives(/^\/activity\/yuyue\/logistics/)
  await customer.open('/activity/yuyue/peodetail?id=3')
  // Just the beginning has to match, so the label may go on, for instance with a number.
  await customer.tap(/^评价/)
  await customer.sees('讲茶讲得很有意思')
})

it('follows on one phone what the staff does on another, from the order to its end', async () => {
  const customer = await Customer.enter('/activity/yuyue/buy?prodata=4,401,1', { member: true })
  await customer.tap('请选择预约时间')
  await customer.tap('明天')
  await customer.tap('10:00')
  await customer.tap('确定')
  await customer.tap('2 米以内')
  await customer.tap('确认提交')
  await customer.tap('余额支付')
  await customer.tap('立即支付')
  await customer.confirm()
  await customer.sees(/等待.+接单/)
  // The order's id is cut out of the current address: one that ends in ?id=12 gives "12". Whatever
  // followed the id would come along with it.
  const { detail } = await customer.ask('ApiYuyue/orderdetail', { id: customer.place.split('id=')[1] })
  const { worker_orderid } = detail as { worker_orderid: number }

  // The job has a number of its own, apart from the order's id. It opens the page of the staff
  // here and serves the customer as express_no below.
  const worker = await Customer.enter(`/activity/yuyue/jdorderdetail?id=${worker_orderid}`, { member: true })
  await worker.tap('抢单')
  await worker.confirm()
  await worker.sees('联系顾客')
  // As the list calls the same step.
  await worker.sees('我已出发')
  await customer.open(`/activity/yuyue/logistics?express_no=${worker_orderid}`)
  await customer.sees('已接单')
  for (const step of ['我已出发', '完成服务']) {
    await worker.open('/activity/yuyue/jdorderlist')
    await worker.tap(step)
    await worker.confirm()
    // Waiting until the button has gone keeps the next opening of the list from overtaking the
    // step just confirmed.
    await worker.seesNo(step)
  }
  await customer.open('/activity/yuyue/orderlist?st=3')
  await customer.tap('空调清洗加氟')
  await customer.tap('查看进度')
  await customer.sees('评价服务人员')
})

it('cancels a paid booking that nobody has taken yet', async () => {
  const customer = await Customer.enter('/activity/yuyue/orderlist?st=1', { member: true })
  await customer.tap('取消订单')
  await customer.confirm()
  await customer.sees('订单已取消，款项已原路退回')
  await customer.tap('已取消')
  await customer.tap('空调清洗加氟')
  await customer.sees('订单已关闭')
  // A closed order still shows what was paid for it.
  await customer.sees('实付款')
})

it('a booking that has been paid on another phone isn’t closed unseen', async () => {
  const customer = await Customer.ready({ member: true })
  const { datelist } = await customer.ask('ApiYuyue/product', { id: 4 })
  // The second entry of the product's own dates is taken, so the booking doesn't depend on the day
  // the test runs.
  const [, tomorrow] = datelist as { date: string }[]
  const booking = { buydata: [{ prodata: '4,401,1' }], yydate: `${tomorrow.date} 10:00`, fwtype: 2 }
  const { payorderid } = await customer.ask('ApiYuyue/createOrder', booking)
  await customer.open('/activity/yuyue/orderlist')
  // The list has to be on screen before the payment below. Loaded later, it would show the booking
  // as paid and there would be nothing outdated to tap.
  await customer.sees('去付款')
  await customer.ask('ApiPay/pay', { op: 'submit', orderid: payorderid, typeid: 1 })
  await customer.tap('关闭订单')
  await customer.confirm()
  await customer.sees('内容已更新，请核对后再提交')
  await customer.seesNo('去付款')
  // The page has to notice the payment before it sends anything: not even a refused closeOrder may
  // have gone out.
  expect(customer.countOf('ApiYuyue/closeOrder')).toBe(0)
})

it('asks the money of a booking back before anybody has set out', async () => {
  const customer = await Customer.enter('/activity/yuyue/orderlist?st=1', { member: true })
  await customer.sees('待接单')
  await customer.tap('申请退款')
  await customer.fill('请输入退款原因', '改天再约')
  await customer.tap('确定')
  await customer.arrives('/activity/yuyue/orderlist?st=1')
  await customer.sees('退款审核中')
  await customer.sees(/退款中￥99\.00/)
  expect(customer.countOf('ApiYuyue/refund')).toBe(1)
})

it('sees merchant, customer and staff on the map, however far apart they are', async () => {
  const customer = await Customer.ready({ member: true })
  // The answer is laid down here to get places well apart: 30.18 to 30.31 in latitude, 120.15 to
  // 120.38 in longitude. The order's are strings and the others numbers, and the page has to place
  // both kinds.
  await customer.next('ApiYuyue/logistics', {
    status: 1,
    worker_order: { id: 1, status: 2 },
    binfo: { name: '小满生活', latitude: 30.24, longitude: 120.15 },
    orderinfo: { ordernum: '1', latitude: '30.31', longitude: '120.38' },
    worker: { realname: '周小兰', latitude: 30.18, longitude: 120.2 },
  })
  await customer.open('/activity/yuyue/logistics?express_no=1')
  const map = customer.front.locator('.map-view')
  const markers = map.locator('.leaflet-marker-icon')
  // The count comes first because every is true for an empty list: with no markers yet, isInSight
  // would pass at once.
  await expect.poll(() => markers.count()).toBe(3)
  // A marker counts as seen when its whole box lies within the map's. On a map from x 0 to 390,
  // one at 370 that is 25 wide ends at 395 and fails.
  const isInSight = async () => {
    const ground = (await map.boundingBox())!
    const places = await Promise.all((await markers.all()).map((marker) => marker.boundingBox()))
    return places.every(
      (place) =>
        place!.x >= ground.x &&
        place!.y >= ground.y &&
        place!.x + place!.width <= ground.x + ground.width &&
        place!.y + place!.height <= ground.y + ground.height,
    )
  }
  // Polled, as the map may still be moving when the markers are there.
  await expect.poll(isInSight).toBe(true)
})
