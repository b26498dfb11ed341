/*
 * Books services in the browser, by way of categories, people, cars, merchants and masters, up to
 * payment. Choices of time, person and place are made on different pages or panels and have to
 * come together in the order request, which `sent` inspects. Answers are held, replaced or lost in
 * places to show that late or failed ones do not undo a choice. `pay` is the common end of most
 * bookings and expects an order that was just submitted.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

/** What the cashier asks for is paid from the balance. */
async function pay(customer: Customer) {
  // Has to be called once the submit button was tapped. It ends on the order's detail page, so a
  // payment that fails stops the test here.
  await customer.tap('余额支付')
  await customer.tap('立即支付')
  await customer.confirm()
  await customer.arrives(/^\/activity\/yuyue\/orderdetail/)
}

it('finds a service by its category and by its name', async () => {
  const customer = await Customer.enter('/pages/index/index?id=8')
  await customer.tap('预约服务')
  await customer.sees('空调清洗加氟')
  await customer.tap('家政保洁')
  await customer.tap('深度清洁')
  await customer.sees(/^新居开荒深度清洁/)
  // The sales figure belongs to a service outside the chosen category, so it must be gone once the
  // list is narrowed.
  await customer.seesNo('已售3260件')
  await customer.tap('搜索感兴趣的商品')
  // Before anything is typed, the search has no results to show.
  await customer.sees('暂无记录')
  await customer.fill('搜索感兴趣的商品', '茶')
  await customer.pressEnter()
  await customer.sees('上门茶席布置')
  await customer.seesNo('空调清洗加氟')
  await customer.tap('上门茶席布置')
  await customer.arrives('/activity/yuyue/product?id=3')
})

it('a service is booked for tomorrow with somebody, and paid; it is ordered once though the answer gets lost', async () => {
  const customer = await Customer.enter('/activity/yuyue/prolist', { member: true })
  await customer.tap('日常保洁')
  await customer.tap('立即预约')
  await customer.tap('4 小时')
  await customer.tap(/^确 ?定$/)
  await customer.sees('请选择服务人员')
  await customer.arrives('/activity/yuyue/selectpeople?prodata=1&gotype=2')

  // The held answer offers a single time, 23:30, for the day that is shown first. Meanwhile
  // tomorrow and 16:00 are chosen. When it arrives late it must not replace tomorrow's times, or
  // the confirmation below would lose the 16:00.
  const today = await customer.hold('ApiYuyue/isgetTime', { status: 1, data: [{ time: '23:30', status: 1 }] })
  await customer.tap('周小兰')
  await customer.tap('明天')
  // The answer for the first day comes last.
  await customer.tap('16:00')
  await today()
  await customer.tap('确定')
  await customer.arrives(/^\/activity\/yuyue\/buy/)
  await customer.sees(/^\d+年\d+月\d+日 16:00$/)
  await customer.next('ApiYuyue/createOrder', 'lost after arrival')
  await customer.tap('确认提交')
  await pay(customer)
  // A single time fills no list of slots, so `yydates` is empty. The ids are those of the variant
  // and the person chosen on the way.
  expect(customer.sent('ApiYuyue/createOrder')).toMatchObject({
    buydata: [{ bid: 0, prodata: '1,102,1', couponrid: 0 }],
    worker_id: 1,
    fwtype: 2,
    yydates: [],
  })
  expect(customer.countOf('ApiYuyue/createOrder')).toBe(1)
})

it('somebody who is booked from their own page is chosen already, until the customer chooses another', async () => {
  const customer = await Customer.enter('/activity/yuyue/peodetail?id=1', { member: true })
  await customer.tap(/^预约$/)
  await customer.arrives('/activity/yuyue/product?id=1&workerid=1')
  await customer.sees('收藏')
  // A load that is broken off runs again when the page is shown again.
  const loaded = await customer.hold('ApiYuyue/product')
  await customer.tap('收藏')
  await customer.sees('已收藏')
  await customer.tap('周小兰')
  await customer.tap('欧阳慕容婉清')
  // The request goes out some time after the tap, so it is polled for. The address said person 1,
  // and the new request must ask for 4.
  await expect.poll(() => customer.sent('ApiYuyue/product')).toMatchObject({ workerid: '4' })
  await loaded()
})

it('a service that takes long is booked by slots in a row', async () => {
  const customer = await Customer.enter('/activity/yuyue/product?id=2', { member: true })
  await customer.tap('请选择服务')
  await customer.tap(/^确 ?定$/)
  await customer.tap('请选择服务时间')
  await customer.tap('明天')
  await customer.tap('09:00')
  await customer.tap('11:00')
  // 09:00 and 11:00 leave a gap at 10:00, so the second is turned down and the first stays chosen.
  await customer.sees('只能选择相邻的连续的时间段')
  await customer.tap('确定')
  await customer.tap('立即预约')
  // One slot is too few for this service, which is found out on booking and not when the times are
  // confirmed.
  await customer.sees('服务时间最少选择2个连续时间段')
  await customer.tap(/日 09:00$/)
  await customer.tap('10:00')
  await customer.tap('确定')
  await customer.tap('立即预约')
  // The slots at 09:00 and 10:00 last an hour each, so the span runs to 11:00, the end of the last
  // one.
  await customer.sees(/日 09:00-11:00/)
  await customer.sees('2个时间段')
  await customer.tap('确认提交')
  await pay(customer)
})

it('a car is washed where it stands', async () => {
  const customer = await Customer.ready({ member: true })
  // The checkout needs a car of the member's, so one is registered before the page is opened.
  await customer.ask('ApiYuyuecar/caradd', {
    number: '浙A12345',
    type: 0,
    color: '白色',
    name: '林晓夏',
    tel: '13800000001',
  })
  // The position is set before the page opens, so that it is there when the place of the car is
  // chosen.
  await customer.standsAt(30.2546, 120.1642)
  await customer.open('/activity/yuyue/buy?prodata=5')
  await customer.sees(/^\d+年\d+月\d+日 \d\d:00$/)
  await customer.tap('选择服务规格')
  await customer.tap('内外精洗')
  await customer.tap(/^确 ?定$/)
  await customer.sees('￥128.00')
  await customer.tap('确认提交')
  // A first try without the place shows that it is required. The variant and its price must
  // survive it.
  await customer.sees('请选择车辆位置')
  await customer.tap('车辆位置')
  await customer.tap('确定')
  await customer.fill('请输入车辆停靠位置', 'B2 层 118 号')
  await customer.sees('浙A12345 白色轿车')
  await customer.tap('确认提交')
  await pay(customer)
  expect(customer.sent('ApiYuyue/createOrder')).toMatchObject({
    cardata: { carid: expect.any(Number), carlocat_stop: 'B2 层 118 号' },
  })
})

it('who comes and where it is done can be settled at the checkout, which keeps what was chosen', async () => {
  const customer = await Customer.enter('/activity/yuyue/buy?prodata=1,101,1', { member: true })
  await customer.tap('请选择人员')
  // Who is free depends on the time, so choosing a person comes second.
  await customer.sees('请先选择预约时间')
  await customer.tap('请选择预约时间')
  await customer.tap('明天')
  await customer.tap('14:00')
  await customer.tap('确定')
  // Written before the trips to the list of people, this note shows at the end that the form was
  // kept.
  await customer.fill('家里有宠物、老人或小孩可以写在这里', '有一只猫')
  await customer.tap('请选择人员')
  await customer.tap('周小兰')
  await customer.sees('此时间不可预约')
  // Nothing else is lost when somebody else was faster.
  await customer.next('ApiYuyue/buy', { status: 0, msg: '这位师傅刚刚被约走' })
  await customer.tap('欧阳慕容婉清')
  await customer.confirm()
  await customer.tap('请选择人员')
  await customer.tap('欧阳慕容婉清')
  await customer.sees('欧阳慕容婉清')
  await customer.tap('到店服务')
  await customer.sees('店铺地址')
  await customer.tap('确认提交')
  await customer.arrives(/^\/pagesExt\/pay\/pay/)
  // Changing to a visit at the shop turns the way of service into 1, where the booking at home
  // above sent 2.
  expect(customer.sent('ApiYuyue/createOrder')).toMatchObject({
    buydata: [{ formdata: { form0: '有一只猫' } }],
    yydate: expect.stringMatching(/日 14:00$/) as string,
    fwtype: 1,
  })
})

it('a device is brought to a merchant whom the customer chooses', async () => {
  const customer = await Customer.enter('/activity/yuyue/buy?prodata=4,401,1', { member: true })
  await customer.tap('送到商家')
  await customer.tap('请选择预约时间')
  await customer.tap('明天')
  // A day without a time is no choice, so the field still asks for one after confirming.
  await customer.tap('确定')
  await customer.sees('请选择预约时间')
  await customer.tap('11:00')
  await customer.tap('确定')
  await customer.tap('确认提交')
  // The missing answers come up one at a time: first the required field, then the merchant.
  await customer.sees('空调高度 必填')
  await customer.tap('2 米以内')
  await customer.tap('确认提交')
  await customer.sees('请选择要去的商家')
  await customer.tap('服务商家')
  await customer.tap('岭北野营社')
  await customer.tap('确认提交')
  await pay(customer)
})

it('finds masters near the member, once it is known where that is', async () => {
  const customer = await Customer.enter('/pages/index/index?id=8')
  await customer.tap('附近师傅')
  await customer.sees('知道您的位置后，才能找到附近的师傅')
  // Until a position is known there is a prompt instead of a list. Setting it takes effect with
  // the tap that locates again.
  await customer.standsAt(30.27, 120.14)
  await customer.tap('重新定位')
  await customer.sees(/^接单量:317 /)
  await customer.tap('教学陪练')
  await customer.tap('书法')
  await customer.sees('￥150.00/小时')
  await customer.tap('沈墨')
  await customer.tap('硬笔书法一对一')
  await customer.arrives('/activity/yuyue/product2?skillid=603&masterid=502')
})

it('a master is booked by the hour', async () => {
  const customer = await Customer.enter('/activity/yuyue/peodetail2?id=503', { member: true })
  await customer.tap(/^全屋衣橱规划/)
  await customer.tap('立即预约')
  await customer.tap('明天')
  await customer.tap('16:00')
  await customer.tap('确定')
  await customer.sees(/^\d+月\d+日 16:00$/)
  await customer.fill('请输入备注', '先整理主卧')
  await customer.tap('确认提交')
  await pay(customer)
  // The middle number is the master's id from the address at the start, and the last is the
  // quantity, a single hour.
  expect(customer.sent('ApiYuyue2/createOrder')).toMatchObject({ prodata: '605,503,1', remark: '先整理主卧' })
})
