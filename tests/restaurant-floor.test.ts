/*
 * Walks the staff side of a restaurant in the browser, in most tests with a guest's phone beside
 * it, and checks that what one side does shows on the other. Starting data is often made by direct
 * `ask` calls, while the steps under test are taps. `next` gives the coming request to an endpoint
 * its fate, so it has to stand before the tap that sends that request. `countOf` and `sent` then
 * tell from the requests whether something went out twice or with the wrong fields.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

/** A table of its own, so that nobody else sits there. */
async function newTable(staff: Customer, name: string) {
  // The id is not taken from this answer but looked up by name afterwards, and the first hit wins.
  // A name that also matches another table could therefore return the wrong id.
  await staff.ask('ApiAdminRestaurantTable/edit', { name, cid: 1, seat: 4, status: 0 })
  const { datalist } = await staff.ask('ApiAdminRestaurantTable/index', { keyword: name })
  return (datalist as { id: number }[])[0].id
}

it('a waiter seats guests, moves them with what they have ordered, and is paid once', async () => {
  const staff = await Customer.ready({ staff: 'noodles' })
  // This id goes into the guest's link and the waiter's detail address. The second table needs
  // none, as it is just tapped by name when the guests move.
  const id = await newTable(staff, '藤萝架')
  await newTable(staff, '鱼池边')
  await staff.open('/admin/restaurant/tableWaiter')
  await staff.tap('藤萝架')
  // The answer to opening the table gets lost, yet the page must still end at three guests.
  await staff.next('ApiAdminRestaurantTable/open', 'lost after arrival')
  await staff.tap('开台')
  await staff.tap('3人')
  await staff.sees('3位客人')

  // The same table id and the same number of guests as the waiter chose put both phones at one
  // table.
  const guest = await Customer.enter(`/restaurant/shop/index?tableId=${id}&renshu=3`, { member: true })
  await guest.front.locator('.dish', { hasText: '清炒时蔬' }).getByLabel('增加').tap()
  await guest.tap('下单')
  await guest.tap('提交订单')
  await guest.arrives('/restaurant/shop/orderlist')

  // What the waiter adds joins the guests' own order.
  await staff.tap('加菜')
  await staff.front.locator('.dish', { hasText: '白米饭' }).getByLabel('增加').tap()
  await staff.tap('下单')
  await staff.tap('提交订单')
  await staff.arrives(`/admin/restaurant/tableWaiterDetail?id=${id}`)
  // One dish came from the guest and the other from the waiter, so seeing both here proves that
  // they share an order.
  await staff.sees('清炒时蔬')
  await staff.sees('白米饭')

  await staff.tap('换桌')
  await staff.seesNo('藤萝架')
  // The move is tried twice. A refusal must leave the choice of tables usable, so that the same
  // table can be tapped again; then the move arrives without its answer and must still count.
  await staff.next('ApiAdminRestaurantTable/change', 'refused')
  await staff.tap('鱼池边')
  await staff.confirm()
  await staff.sees('暂时不行')
  await staff.confirm()
  await staff.next('ApiAdminRestaurantTable/change', 'lost after arrival')
  await staff.tap('鱼池边')
  await staff.confirm()
  await staff.sees('3位客人')

  await staff.tap(/^结算/)
  await staff.next('POST ApiAdminRestaurantTable/waiterPay', 'lost after arrival')
  await staff.tap(/^确认收款/)
  await staff.confirm()
  await staff.tap('清台完成')
  await staff.confirm()
  await staff.sees('空闲')
  // Clearing the table must not be sent again by the way the payment before it ended.
  expect(staff.countOf('ApiAdminRestaurantTable/clear')).toBe(1)
  // Going back leads through the pages as they were opened, so the detail address still carries
  // the id of the first table, although the guests have moved.
  for (const place of [`tableWaiterDetail?id=${id}`, 'tableWaiter']) {
    await staff.back()
    await staff.arrives(`/admin/restaurant/${place}`)
  }
  // The guest's phone has stayed on the order list since ordering. It must now tell of the new
  // table and of a payment taken by the waiter.
  await guest.tap('详情')
  await guest.sees('鱼池边')
  await guest.sees('线下支付')
})

it('a table that is renamed keeps its guests', async () => {
  const staff = await Customer.ready({ staff: 'noodles' })
  const id = await newTable(staff, '假山旁')
  await staff.open(`/admin/restaurant/tableEdit?id=${id}`)
  await staff.fill('餐桌名称', '假山前')
  await staff.tap('保存')
  await staff.sees('保存成功')
  const sent = staff.sent('ApiAdminRestaurantTable/edit')
  expect(sent).toMatchObject({ name: '假山前' })
  // A status sent along with the new name could overwrite that of a table where guests are
  // sitting, so the form must leave it out.
  expect(sent).not.toHaveProperty('status')
})

it('a called number shows on the guest’s phone, and a hurried second tap calls nobody else', async () => {
  const staff = await Customer.enter('/admin/restaurant/queue', { staff: 'noodles' })
  // The counts below rely on a queue that starts empty.
  await staff.sees('没有客人在等')
  const guest = await Customer.ready({ member: true })
  await guest.ask('ApiRestaurantQueue/quhao', { bid: 4, renshu: 10, cid: 4 })
  // The second guest is the one whom a second tap would call by mistake.
  const next = await Customer.ready({ member: true })
  await next.ask('ApiRestaurantQueue/quhao', { bid: 4, renshu: 12, cid: 4 })
  await guest.open('/restaurant/queue/index?bid=4')
  await guest.sees('我的排队')

  const room = staff.front.locator('section', { hasText: '包间' })
  await staff.screen.reload()
  const call = room.getByRole('button', { name: '叫号' })
  // A trial tap waits until the button can be tapped but does not tap it, so the box is measured
  // when the button stands still.
  await call.tap({ trial: true })
  const { x, y } = (await call.boundingBox())!
  // Raw touches at a fixed point skip the waiting that a locator's tap does. The second one lands
  // on whatever stands there right after the first.
  for (let taps = 0; taps < 2; taps++) await staff.screen.touchscreen.tap(x + 9, y + 9)
  await guest.sees('已叫号 请前往用餐')
  // Two parties were waiting and one is called, which leaves one. Had the second tap counted, none
  // would be left.
  await room.getByText('等待1桌').waitFor()
  expect(staff.countOf('ApiAdminRestaurantQueue/jiaohao')).toBe(1)
  await staff.sees(/^已叫号 D/)
  await staff.tap('入座')
  await guest.seesNo('已叫号 请前往用餐')
})

it('a dish that is taken off sale is sold out on the guests’ menu', async () => {
  const staff = await Customer.ready({ staff: 'noodles' })
  const dish = { name: '荷塘小炒', cid: 3, sell_price: '26', stock: 30, status: 1, pic: 'greens.svg' }
  await staff.ask('ApiAdminRestaurantProduct/edit', dish)
  await staff.open('/admin/restaurant/product/index?keyword=荷塘小炒')
  await staff.next('ApiAdminRestaurantProduct/setst', 'refused')
  // The anchors keep longer labels such as 已下架 from matching.
  await staff.tap(/^下架$/)
  await staff.confirm()
  await staff.sees('暂时不行')
  // After the refusal the dish must still offer 下架, or this second try would find nothing to tap.
  await staff.tap(/^下架$/)
  await staff.confirm()
  await staff.sees(/^已下架\(1\)$/)
  const guest = await Customer.enter('/restaurant/shop/index?bid=4')
  // The dish was created with 30 portions in stock, so it is the change of status that must make
  // it sold out here.
  await guest.front.locator('.dish', { hasText: '荷塘小炒' }).getByText('售罄').waitFor()
})

it('staff book a table for somebody who has called, once, and that guest finds it in their app', async () => {
  const tel = '13600007788'
  const guest = await Customer.ready({ member: true })
  // Ties the guest's session to the phone number that the staff type in below, by which the
  // booking finds its way to them.
  await guest.ask('ApiIndex/loginsub', { tel, pwd: 'demo' })
  const staff = await Customer.enter('/admin/restaurant/bookingorder', { staff: 'noodles' })
  await staff.tap('添加预定')
  // Submitting the empty form first shows that a time is asked for before anything is booked.
  await staff.tap('提交预定')
  await staff.sees('请选择时间')
  await staff.tap('请选择时间')
  await staff.tap(/^明天 17/)
  await staff.tap('请选择餐桌')
  await staff.tap('A05')
  await staff.fill('姓名', '周小舟')
  await staff.fill('手机号', tel)
  await staff.next('POST ApiAdminRestaurantBooking/add', 'lost after arrival')
  await staff.tap('提交预定')
  await staff.sees('预定成功')
  await staff.confirm()
  await staff.arrives(/^\/admin\/restaurant\/bookingorderdetail\?id=\d+$/)
  // Nobody filled in the number of guests, so the 1 is what the form starts with.
  expect(staff.sent('ApiAdminRestaurantBooking/add')).toMatchObject({ info: { renshu: 1, tel } })
  await guest.open('/restaurant/booking/orderlist')
  await guest.sees('A05')
})

it('what a guest asks to be kept is kept, and given back in part', async () => {
  const guest = await Customer.ready({ member: true })
  const item = { bid: 4, name: '青梅酒坛', num: 5, linkman: '周小舟', tel: '13600007789' }
  await guest.ask('ApiRestaurantDeposit/add', item)
  const staff = await Customer.enter('/admin/restaurant/depositorder?st=0&keyword=青梅酒坛', {
    staff: 'noodles',
  })
  await staff.tap('青梅酒坛')
  await staff.tap('通过审核')
  await staff.confirm()
  await staff.tap(/^取出$/)
  await staff.fill('数量', '2')
  await staff.next('ApiAdminRestaurantDepositOrder/takeout', 'refused')
  await staff.tap('确定')
  await staff.sees('暂时不行')
  await staff.confirm()
  // The quantity is not typed again: the form must keep its 2 through the refusal, and 取出2件 proves
  // it.
  await staff.tap('确定')
  await staff.sees('取出2件')
  await staff.back()
  // It is under review no more.
  await staff.seesNo('青梅酒坛')
})

it('the kitchen takes an order on, whatever becomes of the answer', async () => {
  const guest = await Customer.ready({ member: true })
  const { datalist } = await guest.ask('ApiRestaurantTakeaway/orderlist', { st: 1, pagenum: 1 })
  // Takes the first order of the list. With an empty list this line throws, so the member needs an
  // order in this state from the start.
  const [{ ordernum }] = datalist as { ordernum: string }[]
  const staff = await Customer.enter(`/admin/restaurant/takeawayorder?st=1&keyword=${ordernum}`, {
    staff: 'noodles',
  })
  await staff.next('ApiAdminRestaurantTakeawayOrder/setst', 'lost after arrival')
  await staff.tap(/^接单$/)
  // The list is filtered by state, so an order that was taken on has to leave it, even though the
  // answer never came.
  await staff.seesNo(ordernum)
  expect(staff.countOf('ApiAdminRestaurantTakeawayOrder/setst')).toBe(1)
  await guest.open('/restaurant/takeaway/orderlist?st=12')
  await guest.sees('已接单')
})
