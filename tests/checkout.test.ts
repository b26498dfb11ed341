/*
 * Checks that a checkout charges what it shows and places an order once, whatever happens to the
 * request or its answer. Most tests begin with toBuy, bring in a fault with next, hold or a route,
 * and tap 提交订单. They then compare two things: how often the app sent createOrder, and how many
 * orders the server really has. Both are needed, as a lost request leaves no order and a lost
 * answer leaves one the page doesn't know of yet.
 */
import type { Route } from 'playwright-core'
import { describe, expect, it } from 'vitest'
import { Customer } from './customer'

/**
 * Product, specification and number. Several of these are joined with a hyphen.
 */
const mug = '1,101,2'
const nuts = '20,2001,1'
const cashier = /^\/pagesExt\/pay\/pay\?id=\d+$/

/**
 * Names the fields the helpers read. The others stay unknown and are compared with toMatchObject.
 * Orders that are paid together share a payorderid.
 */
interface Order {
  id: number
  payorderid: number
  [field: string]: unknown
}

async function ordersOf(customer: Customer): Promise<Order[]> {
  // Asks the server itself, so the result doesn't depend on what the page believes.
  const { datalist } = await customer.ask('ApiOrder/orderlist', { st: 'all' })
  return datalist as Order[]
}

/** A member with the coupons, in front of the checkout. */
async function toBuy(prodata: string, coupons: number[] = []) {
  const customer = await Customer.ready({ member: true })
  for (const id of coupons) await customer.ask('ApiCoupon/getcoupon', { id })
  // The member may have orders already. Their ids are noted before the checkout opens, and placed
  // asks anew at each call and returns what has been added since.
  const before = (await ordersOf(customer)).map(({ id }) => id)
  const placed = async () => (await ordersOf(customer)).filter(({ id }) => !before.includes(id))
  await customer.open(`/pagesB/shop/buy?prodata=${prodata}`)
  await customer.sees('提交订单')
  return { customer, placed }
}

const shop = (customer: Customer, name: string) =>
  customer.front.locator('section', { hasText: name }).first()
/**
 * Needs the whole name, so a longer label that contains it isn't hit.
 */
const press = (customer: Customer, name: string) =>
  customer.screen.getByRole('button', { name, exact: true }).tap()
const total = (customer: Customer) => customer.front.locator('.bar .price').textContent()

describe('a purchase from two shops', () => {
  it('is one payment, with pickup at one and delivery from the other', async () => {
    const { customer, placed } = await toBuy(`${mug}-${nuts}`, [3, 5])
    const home = shop(customer, '小满生活')
    await home.getByText('到店自提').tap()
    // This tap is answered with a complaint, as the pickup time is still open. The order goes out
    // further down.
    await press(customer, '提交订单')
    await customer.sees('请选择取货时间')
    await home.getByText('取货时间').tap()
    await customer.tap(/明天 09:00/)
    await home.getByText('小满生活 运河店').tap()
    await home.getByText('1张可用').tap()
    await press(customer, '选择')
    await press(customer, '关闭')

    const tea = shop(customer, '溪口茶食铺')
    await tea.getByText('不开发票').tap()
    await customer.fill('请输入抬头名称', '林晓夏')
    await press(customer, '确定')
    await customer.sees('手机号和邮箱请填写其中一个')
    await customer.fill('请输入接收邮箱', 'lin@example.com')
    await press(customer, '确定')
    await tea.getByText('个人 - 林晓夏').waitFor()
    await customer.front.getByRole('switch').last().tap()
    // 78.00 - 1.56 - 7.80 at home; 69.00 + 6 % for the tea shop; 12.00 of points.
    expect(await total(customer)).toBe('￥129.78')

    await press(customer, '提交订单')
    await customer.arrives(cashier)
    await customer.sees('129.78')
    const orders = await placed()
    // Two orders, but one payorderid between them, which makes it a single payment.
    expect(new Set(orders.map(({ payorderid }) => payorderid)).size).toBe(1)
    expect(orders).toHaveLength(2)
    // Each order carries its own share: 7.80 is a tenth of the 78.00 at home, and 4.14 is 6 % of
    // the 69.00 at the tea shop.
    expect(orders.find(({ bid }) => bid === 0)).toMatchObject({
      freight_type: 1,
      mdid: 2,
      coupon_money: '7.80',
    })
    expect(orders.find(({ bid }) => bid === 1)).toMatchObject({ freight_type: 0, invoice_money: '4.14' })
  })
})

describe('an order is placed once', () => {
  const create = 'ApiShop/createOrder'

  it.each([
    ['a hurried double tap', 'slow', '', 1],
    ['an answer that gets lost', 'lost after arrival', '', 1],
    ['a request that gets lost', 'lost', '订单可能已经生成', 2],
    ['a refusal', 'refused', '暂时不行', 2],
    ['a refusal of another kind', { status: 2, msg: '每人限购一件' }, '每人限购一件', 2],
  ] as const)('after %s', async (_, fault, told, requests) => {
    const { customer, placed } = await toBuy(nuts)
    await customer.next(create, fault)
    // Clicked twice in each row of the table. Where the order has reached the server, the app
    // finds it and sends nothing more, which makes 1 request. Where it was lost on its way or
    // turned down, the member sends it again, which makes 2.
    await customer.screen.getByRole('button', { name: '提交订单' }).dblclick()
    if (told) {
      await customer.sees(told)
      await press(customer, fault === 'lost' ? '再次提交' : '提交订单')
    }
    await customer.arrives(cashier)
    expect(await placed()).toHaveLength(1)
    expect(customer.countOf(create)).toBe(requests)
  })

  it('by who has to log in for it, however long that takes', async () => {
    const customer = await Customer.ready({ member: true })
    // Installed before the page opens, so that the timers of the page run on this clock.
    await customer.context.clock.install()
    await customer.open('/pagesB/shop/buy?prodata=1,0,1')
    await customer.sees('提交订单')
    // The checkout looks at the orders before it sends one. Being told there that nobody is logged
    // in leads to the login, with nothing ordered yet.
    await customer.next('ApiOrder/orderlist', { status: -1, mid: 0 })
    await customer.tap('提交订单')
    await customer.sees('密码登录')
    // Nine seconds pass at once. The order must still go out after the login, without another tap
    // on the button.
    await customer.context.clock.fastForward(9000)
    const { data } = (await customer.ask('ApiMy/getmemberinfo')) as { data: { tel: string } }
    await customer.logIn(data.tel)
    await customer.arrives(cashier)
    expect(customer.countOf(create)).toBe(1)
  })

  it('and the back key waits for the answer', async () => {
    const { customer, placed } = await toBuy(nuts)
    const answer = await customer.hold(create)
    await press(customer, '提交订单')
    await customer.sees('提交中')
    // Going back now would leave an order whose answer nobody receives. The checkout has to stay
    // until it knows the result.
    await customer.back()
    await answer()
    await customer.arrives(cashier)
    expect(await placed()).toHaveLength(1)
  })

  it.each<[string, (customer: Customer) => Promise<unknown>]>([
    ['loads anew', ({ screen }) => screen.reload()],
    ['is closed and opened again', (customer) => customer.open(`/pagesB/shop/buy?prodata=${nuts}`)],
  ])('and a checkout that %s meanwhile leads to it', async (_, leave) => {
    const { customer, placed } = await toBuy(nuts)
    const arrive = await customer.hold(create)
    await press(customer, '提交订单')
    // The request must be on its way before the page is left. Otherwise there would be no order
    // for the new page to find.
    await expect.poll(() => customer.countOf(create)).toBe(1)
    await leave(customer)
    await arrive()
    // The new page has to know of the order from the page before, and goes to its payment without
    // sending createOrder again.
    await customer.sees('上一次的订单已经提交')
    await customer.arrives(cashier)
    expect(await placed()).toHaveLength(1)
    expect(customer.countOf(create)).toBe(1)
  })

  it('finds it again when the network stays away for a while', async () => {
    const { customer, placed } = await toBuy(nuts)
    await customer.next(create, 'lost after arrival')
    // The first look comes before the order is sent, the second fails, and a later one finds the
    // order.
    let looks = 0
    // The second look, after the loss.
    await customer.screen.route(/ApiOrder\/orderlist&/, (route) =>
      ++looks === 2 ? route.abort() : route.fallback(),
    )
    await press(customer, '提交订单')
    await customer.arrives(cashier)
    expect(await placed()).toHaveLength(1)
    expect(customer.countOf(create)).toBe(1)
  })

  it('and a page that opens over the checkout meanwhile keeps nobody from its end', async () => {
    const { customer, placed } = await toBuy(nuts)
    const answer = await customer.hold(create)
    await press(customer, '提交订单')
    await expect.poll(() => customer.countOf(create)).toBe(1)
    await customer.follow('/pages/shop/product?id=1')
    await answer()
    // The answer comes while another page lies on top, and must not pull the member away from it.
    // The way to the payment goes on once the checkout is in front again.
    await customer.sees('加入购物车')
    await customer.back()
    await customer.arrives(cashier)
    expect(await placed()).toHaveLength(1)
    expect(customer.countOf(create)).toBe(1)
  })

  it('without the list of orders too, though the member decides about a lost one', async () => {
    const { customer, placed } = await toBuy(nuts)
    // Fails for the page alone: placed still gets the orders, as ask doesn't pass through this
    // route.
    await customer.screen.route(/ApiOrder\/orderlist&/, (route) => route.fulfill({ status: 500 }))
    await customer.open(customer.place)
    await customer.next(create, 'lost after arrival')
    await press(customer, '提交订单')
    // Without the list the app can't tell a lost request from a lost answer, so it leaves the
    // choice to the member.
    await customer.tap('查看订单')
    await customer.arrives(/^\/pagesExt\/order\/orderlist/)
    expect(await placed()).toHaveLength(1)
    await customer.back()
    await press(customer, '提交订单')
    await customer.tap('再次提交')
    await customer.arrives(cashier)
    // The first order had arrived after all. Sending again was the member's own decision, so two
    // are right here.
    expect(await placed()).toHaveLength(2)
  })

  it('sends nothing more to a server that took it without a payment, until loaded anew', async () => {
    const { customer } = await toBuy(nuts)
    // Success, but without anything to pay, so there is no cashier to go to.
    await customer.next(create, { status: 1, msg: '订单已转人工处理' })
    // Both taps show the same message, yet one request is sent: the second tap repeats the answer
    // already known.
    for (let taps = 0; taps < 2; taps++) {
      await press(customer, '提交订单')
      await customer.sees('订单已转人工处理')
      await press(customer, '确定')
    }
    expect(customer.countOf(create)).toBe(1)
    await customer.open(customer.place)
    await press(customer, '提交订单')
    await customer.arrives(cashier)
  })
})

it('keeps what was chosen while the address changes', async () => {
  const { customer } = await toBuy(mug, [3])
  await customer.tap('同城配送')
  await customer.tap('1张可用')
  await customer.tap('居家好物九折')
  await press(customer, '关闭')
  // Contains the delivery and the coupon chosen above, so it can stay the same below just if both
  // outlast the change of address.
  const before = await total(customer)
  await customer.tap('林晓夏')
  await customer.arrives(/^\/pagesB\/address\/address/)
  await customer.tap('平海路')
  await customer.arrives(/^\/pagesB\/shop\/buy/)
  await customer.sees('居家好物九折')
  await customer.sees('送达方式')
  expect(await total(customer)).toBe(before)

  // An address that the server refuses leaves the checkout as it was.
  await customer.tap('林晓夏')
  await customer.next('ApiShop/buy', 'refused')
  await customer.tap('平海路')
  await customer.sees('暂时不行')
  await customer.confirm()
  await customer.arrives(/^\/pagesB\/shop\/buy/)
  expect(await total(customer)).toBe(before)
})

it.each([
  ['/pagesB/shop/buy?prodata=1,101,2', 'ApiShop'],
  ['/activity/tuangou/buy?prodata=14,2', 'ApiTuangou'],
])('%s sends no order before it has loaded', async (link, module) => {
  const customer = await Customer.ready({ member: true })
  const point = { type: 1, area: '浙江省杭州市滨江区', latitude: 30.2, longitude: 120.2 }
  const entry = { ...point, name: '周小舟', tel: '13900001111', address: '江南大道 1 号' }
  // Added by a request, as the member needs a second address to switch to. Its id must stand in
  // the order at the end.
  const { addressid } = await customer.ask('ApiAddress/addressadd', entry)
  await customer.open(link)

  // The old address still stands there when the answer with the new one gets lost.
  await customer.tap('江南大道')
  await customer.next(`${module}/buy`, 'lost')
  await customer.tap('平海路')
  await customer.sees('网络不给力')
  // This tap sends no order. It loads what got lost and asks the member to look again, now with
  // the new address.
  await press(customer, '提交订单')
  await customer.sees('内容已更新，请核对后再提交')
  await customer.sees('平海路')

  await customer.tap('平海路')
  await customer.tap('江南大道')
  // Holds back the costs for the address chosen last. A tap during that time has to wait for them,
  // and even then it shows them before anything is ordered.
  const answer = await customer.hold(`${module}/buy`)
  await customer.arrives(link)
  await press(customer, '提交订单')
  await customer.sees('加载中')
  expect(customer.countOf(`${module}/createOrder`)).toBe(0)
  // What it costs to bring it there is seen first.
  await answer()
  await customer.sees('内容已更新，请核对后再提交')
  expect(customer.countOf(`${module}/createOrder`)).toBe(0)
  await press(customer, '提交订单')
  await customer.arrives(cashier)
  expect(customer.sent(`${module}/createOrder`)).toMatchObject({ addressid })
})

it('counts a discount code only while it stands in the field', async () => {
  const { customer, placed } = await toBuy('34,3401,1')
  const code = customer.front.getByPlaceholder('请输入优惠代码')
  const dearer = await total(customer)
  // Holds the check of the first code, which has been replaced when its answer comes. A discount
  // for 晴天 must not count while 雨天 stands in the field.
  const answer = await customer.hold('ApiShop/checkDiscountCodeZc')
  await code.fill('晴天')
  await code.fill('雨天')
  await answer()
  expect(await total(customer)).toBe(dearer)
  await code.fill('晴天')
  await customer.sees('￥39.00')
  await press(customer, '提交订单')
  await customer.arrives(cashier)
  // The discount lowers the price of the goods to 39.00. The total lies 12.00 above that.
  expect(await placed()).toMatchObject([{ product_price: '39.00', totalprice: '51.00' }])
})

it('leaves a store that was chosen on its own page, however near others are', async () => {
  const { customer, placed } = await toBuy('13,1301,1')
  await customer.standsAt(30.25, 120.17)
  // Puts store 3 where the app keeps its choice, and then opens the checkout anew so that it reads
  // this.
  await customer.screen.evaluate(() => localStorage.setItem('locationCache', '{"mendian_id":3}'))
  await customer.open('/pagesB/shop/buy?prodata=13,1301,1')
  await customer.tap('到店自提')
  // Waits until the position has been stored. Checked earlier, the store would still be right
  // merely because no nearer one was known yet.
  await customer.screen.waitForFunction(() => localStorage.getItem('getLocationCatch'))
  await customer.sees('小满生活 钱江店')
  await customer.tap('取货时间')
  await customer.tap(/明天 09:00/)
  await press(customer, '提交订单')
  await customer.arrives(cashier)
  expect(await placed()).toMatchObject([{ mdid: 3 }])
})

/**
 * Ten days from the moment the tests run, cut to year, month and day, so the date in the link
 * doesn't fall into the past.
 */
const soon = new Date(Date.now() + 10 * 86_400_000).toISOString().slice(0, 10)

// What is sent names its specification in a line or in a field of its own, and so does the order.
it.each([
  ['/pagesB/shop/buy?prodata=1,101,1', 'ApiShop', '1,101,1', '1,103,1', '奶白'],
  ['/activity/seckill/buy?prodata=6,601,1', 'ApiSeckill', '601', '602', '暖橙'],
  [`/pagesExt/cycle/buy?prodata=25,2501,1&qsdata=2,1,${soon}`, 'ApiCycle', '25,2501', '25,2502', '咖啡豆'],
])('%s: an order that got lost isn’t taken for another colour', async (link, module, own, other, colour) => {
  const customer = await Customer.enter(link, { member: true })
  // Orders another specification in place of the one on its way and then drops the original. The
  // server now has a fresh order that differs from the wanted one in the specification.
  const loseAfterAnother = async (route: Route) => {
    const body = route.request().postData()!
    // The body is changed as text, at the first place where own occurs, so own has to match the
    // way this module writes its specification.
    await customer.ask(`${module}/createOrder`, JSON.parse(body.replace(own, other)) as object)
    await route.abort()
  }
  // Once is enough: the second try must reach the server unchanged.
  await customer.screen.route(new RegExp(`${module}/createOrder&`), loseAfterAnother, { times: 1 })
  await customer.tap('提交订单')
  // That this question appears at all shows that the other order wasn't taken for the lost one.
  await customer.tap('再次提交')
  await customer.tap('订单详情')
  await customer.sees(colour)
})
