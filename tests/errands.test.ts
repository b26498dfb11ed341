/*
 * Drives the errand pages from the customer's side and, for one delivery, from the rider's as
 * well. Tests that need an order or a saved address begin with withAddresses, which leaves the
 * customer on the filled-in errand page, so they go straight on to price, order or correction.
 * Customer and rider are two separate Customer objects that meet only through the order on the
 * server. The map test sets up its own customer and drags with moveMap, since a drag takes raw
 * touch events.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

/**
 * Sent as it stands by withAddresses. The tests look for its name, phone and street in the pages,
 * so a change here must be followed in their literals.
 */
const receiver = {
  type: 1,
  name: '周小舟',
  tel: '13900001111',
  area: '浙江省杭州市滨江区',
  address: '星光路 20 号',
  latitude: 30.2041,
  longitude: 120.2063,
}

/** With both addresses filled in: where the customer stands, completed by a contact, and one of the address book. */
async function withAddresses(): Promise<Customer> {
  const customer = await Customer.ready({ member: true })
  await customer.ask('ApiAddress/addressadd', receiver)
  // Set before the page opens, because the sending address is made from this position and then
  // lacks only a contact.
  await customer.standsAt(30.2575, 120.1608)
  await customer.open('/pages/index/index?id=8')
  await customer.tap('跑腿')
  await customer.tap('请填写联系人')
  await customer.fill('请输入姓名', '林晓夏')
  await customer.fill('请输入手机号', '13800001111')
  await customer.tap('保存并使用')
  await customer.sees('林晓夏 13800001111')
  await customer.tap('请选择收件地址')
  await customer.tap('周小舟')
  await customer.sees('周小舟 13900001111')
  return customer
}

it('shows the price of what is filled in, also when an older one arrives late', async () => {
  const customer = await withAddresses()
  const price = () => customer.front.locator('.price').textContent()
  await expect.poll(price).toMatch(/￥\d/)
  // Cuts off the ￥, so that ￥12.00 becomes 12; the expected prices below are sums on this number.
  const before = Number((await price())!.slice(1))
  // Holds back the answer for a tip of 3 until the one for 5 is shown. From 12.00 the page goes to
  // 17.00 and has to stay there when late() lets the older answer through, not drop to 15.00.
  const late = await customer.hold('ApiPaotui/count_price')
  await customer.fill('小费', '3')
  await customer.fill('小费', '5')
  await expect.poll(price).toBe(`￥${(before + 5).toFixed(2)}`)
  await late()
  expect(await price()).toBe(`￥${(before + 5).toFixed(2)}`)

  // Nothing is ordered at a price that nobody has seen.
  await customer.next('ApiPaotui/count_price', 'refused')
  await customer.fill('小费', '6')
  await customer.sees('暂时不行')
  await customer.confirm()
  await customer.sees('暂时无法计价')
  // The order button asks for the price again while none is known. This refusal is meant for that
  // request, so the tap ends in a message; the next tap gets a price and reaches the question.
  await customer.next('ApiPaotui/count_price', 'refused')
  await customer.tap('立即下单')
  await customer.sees('暂时不行')
  await customer.confirm()
  await customer.tap('立即下单')
  await customer.sees('确定下单吗?')
  expect(await price()).toBe(`￥${(before + 6).toFixed(2)}`)
  // The question has been shown but not confirmed, so no order may have gone out.
  expect(customer.countOf('ApiPaotui/create')).toBe(0)
})

it('keeps a chosen address while the map is looked at once, and takes the next place of the pin', async () => {
  const customer = await Customer.ready({ member: true })
  await customer.standsAt(30.2575, 120.1608)
  await customer.open('/pagesExt/paotui/index')
  await customer.tap('小满巷 1 号')
  await customer.tap('平海路')
  await customer.sees(/^林晓夏 1/)
  // While the closing layer is still sliding away, a drag would land on it and not on the map.
  await customer.screen.locator('.pop-leave-active').waitFor({ state: 'detached' })
  await moveMap(customer)
  await customer.sees('再次拖动可更换地址')
  await customer.sees(/^林晓夏 1/)
  // The same drag as before now replaces the address, which is why the contact is asked for again.
  await moveMap(customer)
  await customer.sees('请填写联系人')
})

it('brings what was ordered: a rider takes it on another phone, and its customer sees it arrive', async () => {
  const customer = await withAddresses()
  await customer.fill('物品名称', '合同')
  await customer.fill('备注', `交给前台${Date.now()}`)
  // The order exists on the server though the page gets no answer. The page must still reach the
  // payment, and the count of 1 below shows that it did so without a second order.
  await customer.next('ApiPaotui/create', 'lost after arrival')
  await customer.tap('立即下单')
  await customer.confirm()
  await customer.tap('余额支付')
  await customer.tap('立即支付')
  await customer.confirm()
  await customer.arrives(/paotui\/orderdetail/)
  await customer.sees('待接单')
  expect(customer.countOf('ApiPaotui/create')).toBe(1)

  const rider = await Customer.ready({ member: true })
  await rider.standsAt(30.2575, 120.1608)
  await rider.open('/activity/peisong/dating')
  await rider.tap('星光路 20 号')
  await rider.tap('立即抢单')
  await rider.confirm()
  await rider.sees('取货顾客')
  await rider.sees(/^取件地到收件地 /)
  await rider.open('/activity/peisong/orderlist')
  // The steps follow one another in this order, and each has to be confirmed before the next
  // button is tapped.
  for (const step of ['我已到店', '我已取货', '我已送达']) {
    await rider.tap(step)
    await rider.confirm()
  }
  await rider.tap('已完成')
  await rider.sees(/已送达，共用时/)

  await customer.open('/pagesExt/paotui/orderlist')
  await customer.tap('合同')
  await customer.sees('已完成')
  await customer.tap('查看配送')
  await customer.sees('送达时间')
})

it('gives the money back while no rider has taken it', async () => {
  const customer = await withAddresses()
  await customer.tap('立即下单')
  await customer.confirm()
  await customer.tap('余额支付')
  await customer.tap('立即支付')
  await customer.confirm()
  await customer.sees('待接单')
  await customer.tap('取消订单')
  await customer.confirm()
  await customer.sees('已关闭')
  await customer.seesNo('取消订单')
})

it('brings an errand to the number that was corrected meanwhile', async () => {
  const customer = await withAddresses()
  await customer.tap('周小舟 13900001111')
  await customer.front.locator('article', { hasText: '周小舟' }).getByLabel('编辑').tap()
  await customer.fill('手机号', '13900002222')
  await customer.tap('保存')
  await customer.sees('13900002222')
  // Goes back without choosing the address again, so the errand page has to take over the new
  // number by itself.
  await customer.back()
  await customer.sees('周小舟 13900002222')
})

/** With a finger; fast enough for a map, slow enough not to let it glide. */
async function moveMap(customer: Customer) {
  const { context, screen } = customer
  await customer.takesTaps()
  // Playwright's touchscreen can only tap, so the drag goes through the DevTools protocol.
  const finger = await context.newCDPSession(screen)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints })
  await touch('touchStart', { x: 100, y: 100 })
  for (const y of [110, 130, 150, 170]) await touch('touchMove', { x: 100, y })
  // The protocol wants an empty list of points when the finger lifts, so none are passed.
  await touch('touchEnd')
}
