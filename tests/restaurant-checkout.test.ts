/*
 * Checks ordering in restaurants, at the table and as takeaway, with the sums worked out to the
 * cent. The tests reach the checkout through the menu or with a ready-made address, then submit
 * while answers get lost, prices change or details come late. An order must be made once, at the
 * total the customer saw.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

const cashier = /^\/pagesExt\/pay\/pay\?id=\d+$/
/**
 * Reads the text as it is at that moment, so a test first waits for something that shows the sum
 * is up to date.
 */
const total = (customer: Customer) => customer.front.locator('.bar .price').textContent()

async function addDish(customer: Customer, name: string) {
  const dish = customer.front.locator('.dish', { hasText: name }).first()
  await dish.getByRole('button', { name: '增加' }).tap()
  // The minus button is waited for as the sign that the dish has been counted.
  await dish.getByRole('button', { name: '减少' }).waitFor()
}

it('guests order at their table and pay, once', async () => {
  const customer = await Customer.enter('/restaurant/shop/index?tableId=4&bid=5', { member: true })
  await customer.tap(/^3$/)
  await customer.tap('确定')
  await addDish(customer, '大排汤面')
  await customer.tap('下单')
  await customer.arrives(/^\/restaurant\/shop\/buy\?/)
  await customer.tap('3人')
  // Four is chosen first so that the later taps can prove it was kept: after the return the page
  // must offer 4人, not the original 3人.
  await customer.tap('4人')
  // It is still so after a look at the menu.
  await customer.back()
  await customer.tap('下单')
  await customer.tap('4人')
  await customer.tap('3人')
  await customer.tap('1个可用')
  await customer.tap('最实惠的一道菜半价')
  await customer.tap('确定')
  // 21.00 with three times tea, less 2 % and half of the dish.
  await customer.sees('-￥10.50')
  expect(await total(customer)).toBe('￥13.08')

  await customer.next('ApiRestaurantShop/createOrder', 'lost after arrival')
  await customer.tap('提交订单')
  await customer.arrives(cashier)
  expect(customer.countOf('ApiRestaurantShop/createOrder')).toBe(1)
  await customer.sees('13.08')
  await customer.tap('余额支付')
  await customer.tap('立即支付')
  await customer.confirm()
  await customer.arrives(/^\/restaurant\/shop\/orderdetail\?id=/)
})

it('nobody orders at a price that a friend’s order has changed meanwhile', async () => {
  const [guest, friend] = [await Customer.ready({ member: true }), await Customer.ready({ member: true })]
  const prodata = '2002,200201,1'
  await guest.open(`/restaurant/shop/buy?prodata=${prodata}&btype=1&tableId=5&bid=5&renshu=2`)
  await guest.sees('茶位费')
  await friend.ask('ApiRestaurantShop/createOrder', { tableid: 5, buydata: [{ prodata, renshu: 2 }] })
  // This tap must not order: the friend's order has changed the sum, so the page shows the new
  // one. Only the second tap goes to the cashier, with that same sum.
  await guest.tap('提交订单')
  await guest.sees('内容已更新')
  expect(await total(guest)).toBe('￥20.58')
  await guest.tap('提交订单')
  await guest.arrives(cashier)
  await guest.sees('20.58')
})

const list = '/restaurant/shop/orderlist'
// Each row gives the page the customer came from, the fault, the number of requests expected and
// the page that follows. A request that arrived must not be repeated, while one that was lost has
// to be sent again.
it.each([
  ['index', 'lost after arrival', 1, list],
  ['index', 'lost', 2, list],
  ['admin', 'lost after arrival', 1, '/admin/restaurant/tableWaiterDetail?id=1'],
] as const)('from %s, dishes join a table’s order once though %s', async (from, fault, requests, next) => {
  const customer = await Customer.ready({ member: true, staff: 'noodles' })
  const dish = { proid: 1007, ggid: 100701, num: 1, tableid: 1 }
  await customer.ask('ApiRestaurantShop/addcart', dish)
  const { cartList } = await customer.ask('ApiRestaurantShop/index', { tableId: 1 })
  // The id of the cart line is known only after the dish is added. It becomes the fourth figure in
  // prodata, after product, spec and number.
  const [line] = (cartList as { list: { id: number }[] }).list
  const prodata = `1007,100701,1,${line.id}`
  await customer.open(`/restaurant/shop/buy?frompage=${from}&prodata=${prodata}&btype=0&tableId=1&bid=4`)
  await customer.next('ApiRestaurantShop/editOrder', fault)
  // The wait begins before the tap, since a request sent in between would be missed. It is awaited
  // only afterwards.
  const sent = customer.screen.waitForRequest(/editOrder/)
  await customer.tap('提交订单')
  await sent
  if (requests > 1) {
    // What somebody else orders there meanwhile proves nothing.
    const other = { prodata: '1013,101301,1', renshu: 1 }
    // The table's order changes although the customer's own request never arrived. The page must
    // not mistake this for success, so it reports the failure and leaves the customer to submit
    // again.
    await customer.ask('ApiRestaurantShop/createOrder', { tableid: 1, buydata: [other] })
    await customer.sees('网络不给力，请稍后再试')
    await customer.tap('提交订单')
  }
  await customer.arrives(next)
  expect(customer.countOf('ApiRestaurantShop/editOrder')).toBe(requests)
})

it('a takeaway is fetched instead of brought, with a coupon', async () => {
  const customer = await Customer.ready({ member: true })
  // The coupon is claimed beforehand, so the checkout has one to offer.
  await customer.ask('ApiCoupon/getcoupon', { id: 15 })
  await customer.open('/restaurant/takeaway/index?bid=4')
  await addDish(customer, '龙井虾仁')
  await customer.tap('下单')
  await customer.sees('尽快送达')
  await customer.tap('1张可用')
  await customer.tap(/^选择$/)
  // 88.00 less 2 % and 6.00, with 1.00 for packing and 5.00 for the way.
  await customer.sees('-￥6.00')
  // 88.00 − 1.76 − 6.00 + 1.00 + 5.00 = 86.24. Fetching it oneself saves the 5.00 for the way,
  // which leaves the 81.24 at the cashier.
  expect(await total(customer)).toBe('￥86.24')

  await customer.tap('到店自取')
  await customer.tap('提交订单')
  // Collection needs a time, so the first attempt is stopped with this message and no order is
  // made.
  await customer.sees('请选择取货时间')
  await customer.tap('取货时间')
  await customer.tap(/^\d\d:\d0$/)
  await customer.tap('提交订单')
  await customer.arrives(cashier)
  await customer.sees('81.24')
})

it('a promotion whose details come late changes nothing once another is marked', async () => {
  const customer = await Customer.ready({ member: true })
  await customer.open('/restaurant/shop/buy?prodata=1003,100301,1&btype=1&bid=4')
  await customer.tap('3个可用')
  // Keeps back the answer for the first promotion until the returned function is called, so it
  // comes in after the second has been marked.
  const answer = await customer.hold('ApiRestaurantShop/getcuxiaoinfo')
  await customer.tap('最实惠的一道菜半价')
  await customer.tap('满 60 元减 8 元')
  await answer()
  await customer.tap('确定')
  // 88.00 − 1.76 − 8.00 leaves 78.24, and the tea adds 2.00 to make 80.24. Had the late answer
  // won, half of the dish would have come off instead of 8.00.
  await customer.sees('-￥8.00')
  // 88.00 with one tea, less 2 % and the promotion.
  expect(await total(customer)).toBe('￥80.24')
})
