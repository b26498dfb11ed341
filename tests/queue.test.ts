/*
 * Follows numbers in a restaurant's queue: drawn, called, passed over, cancelled, and kept up to
 * date over a WebSocket. Staff and other guests act through direct requests, while the customer
 * under test works the pages. Lost answers and a broken connection are brought in on purpose, to
 * show that the page recovers without drawing twice.
 */
import type { WebSocketRoute } from 'playwright-core'
import { expect, it } from 'vitest'
import { Customer } from './customer'

async function choose(customer: Customer, field: string, option: string) {
  await customer.tap(field)
  await customer.tap(option)
  await customer.tap('确定')
}

it('draws a number that is called, and given away when nobody comes', async () => {
  const customer = await Customer.enter('/restaurant/queue/index?bid=5', { member: true })
  await customer.tap('取号排队')
  // Tapped before a party size is chosen: the page asks for it, and the count below leaves no room
  // for a wasted request.
  await customer.tap('确定取号')
  await customer.sees('请选择用餐人数')
  await choose(customer, '请选择人数', '2人')
  await customer.sees('小桌')
  await customer.next('ApiRestaurantQueue/quhao', 'lost after arrival')
  await customer.tap('确定取号')
  await customer.sees(/您的号码是 A\d+/)
  // Counted over the whole visit. A second draw after the lost answer would raise it to 3.
  expect(customer.countOf('ApiRestaurantQueue/quhao')).toBe(2)
  await customer.confirm()
  await customer.arrives('/restaurant/queue/index?bid=5')
  await customer.sees(/前面还有\s*1\s*人等待中/)
  await customer.seesNo('我的排队记录')

  // The test does nothing to bring this about; the page has to show the call without being
  // reloaded.
  await customer.sees('已叫号 请前往用餐')
  const { myjustqueue } = await customer.ask('ApiRestaurantQueue/index', { bid: 5 })
  const staff = await Customer.ready({ staff: 'admin' })
  // Staff pass the number over from a session of their own, and the customer's open page must drop
  // the call.
  await staff.ask('ApiAdminRestaurantQueue/guohao', { id: (myjustqueue as { id: number }).id })
  await customer.seesNo('已叫号 请前往用餐')
  await customer.tap('我的排队记录')
  await customer.sees('已过号')
})

it('hears of the queue again after a break, until the page is left', async () => {
  const customer = await Customer.ready({ member: true })
  const connections: WebSocketRoute[] = []
  const said: string[] = []
  // Set up before the page opens, since a socket that already exists isn't routed. Once onMessage
  // is set on the page's side, its messages are no longer passed on by themselves, hence the send.
  // The server's replies still flow through.
  await customer.context.routeWebSocket(/\/wss$/, (app) => {
    const platform = app.connectToServer()
    connections.push(app)
    app.onMessage((message) => {
      said.push((JSON.parse(String(message)) as { type: string }).type)
      platform.send(message)
    })
  })
  await customer.open('/pages/my/usercenter')
  await expect.poll(() => said).toEqual(['khinit'])
  await customer.follow('/restaurant/queue/index?bid=5')
  await customer.sees(/等待\s*2\s*桌/)
  // The order matters: the general greeting comes first, and the queue page then announces itself.
  await expect.poll(() => said).toEqual(['khinit', 'restaurant_queue'])

  // Nobody has told the page of this number when its connection breaks.
  const other = await Customer.ready({ member: true })
  await other.ask('ApiRestaurantQueue/quhao', { bid: 5, renshu: 10, cid: 4 })
  // The latest connection is the one in use. Closing it forces the page to connect again and fetch
  // what it missed.
  await connections.at(-1)!.close()
  await customer.sees(/等待\s*1\s*桌[^]*30/)
  await customer.back()
  // The queue's message appears twice, for the first connection and the renewed one. Going back
  // ends it with the general greeting, so the page no longer listens to the queue.
  await expect.poll(() => said).toEqual(['khinit', 'restaurant_queue', 'restaurant_queue', 'khinit'])
})

it('cancels a waiting number, and draws no second one while nobody knows of the first', async () => {
  const customer = await Customer.ready({ member: true })
  // The number is drawn by a direct request, so the test can begin with the page that cancels it.
  await customer.ask('ApiRestaurantQueue/quhao', { bid: 5, renshu: 4, cid: 2 })
  await customer.open('/restaurant/queue/index?bid=5')
  await customer.tap('取消排队')
  await customer.confirm()
  await customer.sees('已取消排队')
  await customer.confirm()
  await customer.sees('取号排队')

  // The new one stands beside an older one.
  const called = { id: 9, queue_no: 'A009' }
  await customer.next('ApiRestaurantQueue/index', { status: 1, myqueue: '', myjustqueue: called })
  await customer.open('/restaurant/queue/quhao?bid=4')
  await choose(customer, '请选择人数', '2人')
  await customer.sees('小桌')
  // The same answer as before the draw: it still shows only A009. That older number is no proof
  // that the draw arrived, and the page must not present it as the new one.
  await customer.next('ApiRestaurantQueue/index', { status: 1, myqueue: '', myjustqueue: called })
  await customer.next('ApiRestaurantQueue/quhao', 'lost after arrival')
  await customer.tap('确定取号')
  await customer.sees('您的号码是')
})
