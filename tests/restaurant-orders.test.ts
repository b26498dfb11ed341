/*
 * Follows orders after they were placed: delivery, reviews, additions to a meal, payment, refund
 * and the long list. Other people's doings are played through direct calls, such as those of a
 * rider, while the customer's pages are tapped. The tests lean on orders that the member has from
 * the start, so amounts and button positions belong to that data. Several requests are refused or
 * lose their answer on purpose, and the page must then end in the right state without asking
 * twice.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

async function review(customer: Customer, text: string) {
  // Counting starts at 0, so this is the fifth choice. The same form serves rider, dish and
  // restaurant, which is why one helper is enough.
  await customer.front.getByRole('radio').nth(4).tap()
  await customer.fill('您的评价', text)
  await customer.tap('确定')
}

it('follows a takeaway to the door, then reviews rider, dish and restaurant', async () => {
  const customer = await Customer.enter('/pages/my/usercenter', { member: true })
  await customer.tap('外卖订单')
  await customer.tap('已付款')
  await customer.sees('取消订单')
  await customer.tap('详情')
  await customer.sees('等待商家接单')
  // Each reload is expected to find the order further along, from waiting for the merchant to
  // being cooked and then on its way.
  await customer.screen.reload()
  await customer.sees('厨房正在制作')
  await customer.screen.reload()
  await customer.tap('配送详情')
  // A minute may pass between the order's start and this look, so 29 is as good as 30.
  await customer.sees(/^(30|29)分钟内 送达/)
  // The text that matched is returned, here an order number of 18 digits, and serves to find the
  // job below.
  const ordernum = await customer.sees(/^20\d{16}$/)

  const rider = await Customer.ready({ member: true })
  const { datalist } = await rider.ask('ApiPeisong/dating')
  // Other jobs may be on offer, so the rider picks by order number. If it is missing, taking `id`
  // from undefined ends the test here.
  const { id } = (datalist as { id: number; ordernum: string }[]).find((job) => job.ordernum === ordernum)!
  await rider.ask('ApiPeisong/qiangdan', { id })
  // The states are reported one after another, each awaited, so that the delivery goes through
  // them in order.
  for (const st of [2, 3, 4]) await rider.ask('ApiPeisong/setst', { id, st })

  // The page keeps up by itself.
  await customer.sees('已送达')
  await customer.tap('评价配送员')
  await review(customer, '很准时')
  await customer.arrives(/logistics/)
  await customer.back()
  await customer.tap('去评价')
  await review(customer, '入口即化')
  await customer.sees('查看评价')
  await customer.tap('评价店铺')
  await customer.sees('上传图片')
  await customer.next('ApiRestaurantTakeaway/commentdp', 'lost after arrival')
  await review(customer, '会再来')
  await customer.arrives(/orderdetail/)
  // The review arrived although its answer was lost, so the page must not offer it again.
  await customer.seesNo('评价店铺')
  await customer.open('/restaurant/takeaway/commentlist?proid=1001')
  await customer.sees('入口即化')
})

it('adds to a meal and pays it at the end, where the waiter is not to be called', async () => {
  const customer = await Customer.enter('/restaurant/shop/orderlist?st=0', { member: true })
  await customer.tap('加菜')
  await customer.front.locator('.dish', { hasText: '清炒时蔬' }).getByLabel('增加').tap()
  await customer.tap('下单')
  await customer.tap('提交订单')
  await customer.arrives('/restaurant/shop/orderlist')
  await customer.sees(/共计7件商品 实付:￥179.64/)
  const pay = customer.front.getByRole('button', { name: '去付款' })
  // The second order can't be paid by the guest and sends them to the waiter, while the first can
  // be paid from the balance.
  await pay.nth(1).tap()
  await customer.sees('请呼叫服务员结账')
  await customer.confirm()
  await pay.first().tap()
  await customer.tap('余额支付')
  await customer.tap('立即支付')
  await customer.confirm()
  await customer.arrives(/^\/restaurant\/shop\/orderdetail/)
  await customer.sees('已接单')
  await customer.screen.reload()
  await customer.sees('已完成')
})

it('adds to a meal at the table that the guests were moved to', async () => {
  const customer = await Customer.enter('/restaurant/shop/orderlist?st=0', { member: true })
  const detail = { status: 0, tableid: 2, bid: 4, renshu: 3 }
  // This answer puts the meal at table 2 while the list still knows table 1. Adding dishes must
  // follow the answer.
  await customer.next('ApiRestaurantShop/orderdetail', { status: 1, detail })
  await customer.tap('加菜')
  await customer.arrives('/restaurant/shop/index?tableId=2&bid=4&renshu=3')
  await customer.back()
  // Where that can't be read, at the table that the list knows.
  await customer.next('ApiRestaurantShop/orderdetail', 'refused')
  await customer.tap('加菜')
  await customer.arrives('/restaurant/shop/index?tableId=1&bid=4&renshu=3')
})

it('asks once for the money of a meal, and gets it back', async () => {
  const customer = await Customer.enter('/restaurant/takeaway/orderlist', { member: true })
  await customer.tap('申请退款')
  await customer.fill('请输入退款原因', '点错了')
  await customer.next('ApiRestaurantTakeaway/refund', 'lost after arrival')
  await customer.tap('确定')
  await customer.arrives('/restaurant/takeaway/orderlist')
  await customer.sees(/^退款中￥73/)
  // The answer was lost on the way, but the refund must not be asked for again.
  expect(customer.countOf('ApiRestaurantTakeaway/refund')).toBe(1)
  await customer.next('ApiRestaurantTakeaway/quxiao', 'refused')
  await customer.tap('取消订单')
  await customer.confirm()
  await customer.sees('暂时不行')
  // After a refusal the order is still open, and cancelling can be tried once more.
  await customer.tap('取消订单')
  await customer.confirm()
  await customer.sees(/^已退款￥161/)
})

it('a long list shows what was done on the page of one of its orders, and keeps its place', async () => {
  const customer = await Customer.ready({ member: true })
  const prodata = '1001,100101,1'
  const dish = { btype: 1, addressid: '', buydata: [{ bid: 4, prodata, freight_time: '尽快送达' }] }
  // The orders are created one by one. Together with those the member already has, they make a
  // list long enough to scroll.
  for (let count = 0; count < 12; count++) await customer.ask('ApiRestaurantTakeaway/createOrder', dish)
  await customer.open('/restaurant/takeaway/orderlist')
  const cards = customer.front.locator('.order-card')
  await cards.nth(9).scrollIntoViewIfNeeded()
  // Index 12 is the thirteenth card, beyond the twelve just created, so it is there when older
  // orders are listed too.
  const order = cards.nth(12)
  const detail = order.getByText('详情')
  // As soon as it can be tapped, it stands where it will be.
  await detail.tap({ trial: true })
  const place = await order.boundingBox()
  await detail.tap()
  await customer.tap('关闭订单')
  await customer.confirm()
  await customer.sees('已关闭')
  await customer.back()
  await order.getByText('已关闭').waitFor()
  // The position may settle a moment after going back, so it is compared until it equals the one
  // measured before the detail page was opened.
  await expect.poll(() => order.boundingBox()).toEqual(place)
})
