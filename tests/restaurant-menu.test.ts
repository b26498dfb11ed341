/*
 * Drives the guests' menus, at the table and for takeaway, and checks that the cart stays right
 * with several phones, fast taps and a bad connection. `dish` finds a dish on the page and
 * `chosen` waits for the cart's total, and most tests are a running count kept with these two.
 * `hold` keeps an answer back until the function it returns is called, which fixes the order in
 * which answers arrive. Tests at a table depend on the table id, the restaurant and the number of
 * guests being carried from page to page.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

/**
 * Matches any card that contains the name and takes the first. A locator is looked up anew at each
 * use, so it stays valid after a reload.
 */
const dish = (customer: Customer, name: string) =>
  customer.front.locator('article').filter({ hasText: name }).first()

/** So many portions are in the cart. */
const chosen = (customer: Customer, count: number) =>
  customer.front.getByLabel('购物车', { exact: true }).getByText(`${count}`, { exact: true }).waitFor()

it('two phones at one table fill one cart and order once', async () => {
  const ana = await Customer.enter('/restaurant/shop/index?tableId=2', { member: true })
  await ana.sees('请选择正确的到店人数')
  // Confirming before a number is chosen must not let the guest through.
  await ana.tap('确定')
  await ana.sees('请选择到店人数')
  await ana.tap('3')
  await ana.tap('确定')
  // Ana has said it for the table.
  const ben = await Customer.enter('/restaurant/shop/index?tableId=2', { member: true })
  await dish(ben, '龙井虾仁').waitFor()

  // Quick taps all count, and the other phone hears of them.
  for (let taps = 0; taps < 3; taps++) await dish(ana, '龙井虾仁').getByLabel('增加').tap()
  await dish(ana, '龙井虾仁').getByText('3', { exact: true }).waitFor()
  // Nobody is asked again how many they are.
  await ana.screen.reload()
  await ben.sees('小伙伴点了 龙井虾仁')
  // The three quick taps on the first phone must all reach the second. One more dish there makes 4
  // on both.
  await chosen(ben, 3)
  await dish(ben, '葱油小河虾').getByLabel('增加').tap()
  await chosen(ana, 4)

  // The cart that follows one's own dish may be older than the next one of the others.
  const older = await ana.ask('ApiRestaurantShop/index', { tableId: 2 })
  // The captured cart holds 4 portions and is kept back as the answer to Ana's next load. Her dish
  // makes 5 and Ben's makes 6, and then the old cart is released. She must end at 6, not fall back
  // to 4.
  const answer = await ana.hold('ApiRestaurantShop/index', older)
  await dish(ana, '清炒时蔬').getByLabel('增加').tap()
  await chosen(ben, 5)
  await dish(ben, '番茄蛋花汤').getByLabel('增加').tap()
  await ana.sees('小伙伴点了 番茄蛋花汤')
  await answer()
  await chosen(ana, 6)

  await ana.tap('下单')
  // The number of guests at the end is the 3 that was chosen on entering.
  await ana.arrives(/^\/restaurant\/shop\/enterorder\?tableId=2&bid=4&prodata=[\d,-]+&renshu=3$/)
  await ana.sees('待下单')
  await ana.sees('葱油小河虾')
  // Ben has to stand at the confirmation too when Ana orders, so that the notice reaches him there
  // and his cart is found empty afterwards.
  await ben.tap('下单')
  await ben.sees('待下单')

  await ana.tap('现在下单')
  await ana.arrives(
    /^\/restaurant\/shop\/buy\?frompage=index&tableId=2&prodata=[\d,-]+&btype=0&bid=4&renshu=3$/,
  )
  await ana.tap('提交订单')
  await ben.sees('小伙伴已提交订单')
  await ben.confirm()
  await ben.sees('还没有选商品')
  await ana.arrives('/restaurant/shop/orderlist')
  // Back from the order list leads to the menu with its empty cart, not to the checkout of an
  // order already placed.
  await ana.back()
  await ana.sees('还没有选商品')
})

it('who is at the checkout sees what friends add, and hears once that they were faster', async () => {
  const [ana, ben] = await Promise.all(
    [1, 2].map(() => Customer.enter('/restaurant/shop/index?tableId=2&bid=4&renshu=3', { member: true })),
  )
  const first = { prodata: '1003,100301,1', renshu: 3 }
  // The table gets an order beforehand, so the checkouts below add to it through `editOrder`
  // instead of creating one.
  await ben.ask('ApiRestaurantShop/createOrder', { tableid: 2, buydata: [first] })
  await dish(ana, '葱油小河虾').getByLabel('增加').tap()
  // Ana goes to the checkout with 1 portion. Ben then adds rice, whose price must turn up on her
  // open page; on his own turn the cart holds 2, hence `place + 1`.
  for (const [place, guest] of [ana, ben].entries()) {
    await chosen(guest, place + 1)
    await guest.tap('下单')
    await guest.tap('现在下单')
    await guest.sees('提交订单')
    if (guest === ana) await dish(ben, '白米饭').getByLabel('增加').tap()
    await guest.sees('￥2.00')
  }
  const answer = await ana.hold('ApiRestaurantShop/editOrder')
  // The wait is set up before the tap, since a request that goes out earlier would be missed.
  const sent = ana.screen.waitForRequest(/editOrder/)
  await ana.tap('提交订单')
  // Ana has submitted but her request is held, so Ben's order is through before she gets an
  // answer.
  await sent
  await ben.tap('提交订单')
  await ben.arrives('/restaurant/shop/orderlist')
  await answer()
  await ana.sees('提示信息')
  await ana.confirm()
  await ana.arrives(/^\/restaurant\/shop\/index/)
  await dish(ana, '白米饭').getByLabel('增加').tap()
  // The cart went with Ben's order, so it counts from 1 again.
  await chosen(ana, 1)
})

it('dishes get to the table of the menu, with what was chosen, from wherever they are added', async () => {
  const guest = await Customer.enter('/restaurant/shop/index?tableId=1&renshu=2', { member: true })
  await dish(guest, '干锅花菜').getByLabel('增加').tap()
  await guest.tap('中辣')
  await guest.tap('加五花肉 ￥8.00')
  // The pattern allows for a space between the two characters of the button.
  await guest.tap(/^确\s*定$/)
  await chosen(guest, 1)
  // Which of the lines with add-ons is meant is chosen in the cart.
  await dish(guest, '干锅花菜').getByLabel('减少').tap()
  await guest.sees('中辣,加五花肉')
  await guest.sees('40')
  await guest.back()

  await guest.press('搜索菜品')
  await guest.fill('搜索菜品', '米饭')
  await guest.front.getByRole('button', { name: '搜索', exact: true }).tap()
  await guest.seesNo('东坡焖肉')
  await dish(guest, '白米饭').getByLabel('增加').tap()
  await guest.sees('添加成功')
  // The restaurant was not in the address that the guest entered with, so the search page must
  // have both ids from the menu.
  expect(guest.sent('ApiRestaurantShop/addcart')).toMatchObject({ tableid: '1', bid: '4' })
  await dish(guest, '白米饭').locator('img').first().tap()
  await guest.tap('加入购物车')
  await guest.tap(/^确\s*定$/)
  // One portion from the menu, one from the search and one from the product page make 3.
  await guest.front.getByRole('button', { name: '购物车 3' }).waitFor()
  // Two steps back, from the product to the search and from there to the menu, which must have
  // caught up with the cart.
  await guest.back()
  await guest.back()
  await chosen(guest, 3)

  await dish(guest, '一人食套餐').getByText('选套餐').tap()
  await guest.tap('虾仁小碗 +￥8.00')
  await guest.sees('47')
  await guest.tap('加入购物车')
  await chosen(guest, 4)

  // The link of an order or a favourite knows no table.
  await guest.follow('/restaurant/shop/product?id=1007')
  await guest.tap('加入购物车')
  // The portion arrives but the answer does not. The cart must go from 4 to 5, neither staying at
  // 4 nor reaching 6 by a repeat.
  await guest.next('ApiRestaurantShop/addcart', 'lost after arrival')
  await guest.tap(/^确\s*定$/)
  await guest.front.getByRole('button', { name: '购物车 5' }).waitFor()
  await guest.back()
  await chosen(guest, 5)
})

it('orders nothing without a table, and nothing to the table of another restaurant', async () => {
  const guest = await Customer.enter('/restaurant/shop/index?tableId=1&renshu=2', { member: true })
  await dish(guest, '龙井虾仁').waitFor()
  // The guest still has a table at the first restaurant. It must not be used for this one, so the
  // tap asks for a code to be scanned and sends nothing.
  await guest.open('/restaurant/shop/index?bid=5')
  await dish(guest, '大排汤面').getByLabel('增加').tap()
  await guest.sees('请先扫描二维码')
  expect(guest.countOf('ApiRestaurantShop/addcart')).toBe(0)
  await guest.open('/restaurant/shop/index?bid=4')
  // Back at the first restaurant the table is known again without being in the address.
  await guest.sees('(A01)')
})

it('the menu of another merchant takes the place of the first', async () => {
  const customer = await Customer.enter('/restaurant/takeaway/blist')
  await customer.tap('巷口小馆')
  await customer.front.getByRole('button', { name: '巷口小馆' }).tap()
  await customer.sees('营业时间：10:30 - 14:00 17:00 - 21:30')
  await customer.tap('三百碗面馆')
  await customer.arrives('/restaurant/takeaway/index?select_bid=5')
  await dish(customer, '大排汤面').waitFor()
  await customer.back()
  await customer.arrives('/restaurant/takeaway/blist')

  // Merchant 1, where they shop from now on, has no restaurant.
  await customer.open('/pages/index/index?select_bid=1')
  await customer.sees('溪口茶食铺')
  await customer.follow('/restaurant/takeaway/index')
  // This dish is from the first restaurant's menu, so the one chosen earlier must not linger
  // either.
  await dish(customer, '龙井虾仁').waitFor()
})

it('takeaway: the cart ends at what was tapped, whatever the net does', async () => {
  const customer = await Customer.enter('/restaurant/takeaway/blist', { member: true })
  await customer.tap('三百碗面馆')
  const noodles = dish(customer, '大排汤面')
  // While the first request is slow, four taps up and one down come to 3. Two requests are
  // expected: one already under way, and one that carries the outcome of the taps made meanwhile.
  await customer.next('ApiRestaurantTakeaway/addcart', 'slow')
  for (let taps = 0; taps < 4; taps++) await noodles.getByLabel('增加').tap()
  await noodles.getByLabel('减少').tap()
  await noodles.getByText('3', { exact: true }).waitFor()
  await customer.sees('打包费￥3.00')
  expect(customer.countOf('ApiRestaurantTakeaway/addcart')).toBe(2)

  await customer.next('ApiRestaurantTakeaway/addcart', 'refused')
  await noodles.getByLabel('增加').tap()
  await customer.sees('暂时不行')
  // A refused change is taken back, from 4 to 3, whereas the next one, which merely loses its
  // answer, has to stand.
  await noodles.getByText('3', { exact: true }).waitFor()
  await customer.next('ApiRestaurantTakeaway/addcart', 'lost after arrival')
  await noodles.getByLabel('增加').tap()
  await noodles.getByText('4', { exact: true }).waitFor()

  await customer.tap('下单')
  // The 4 within `prodata` is the quantity that the cart ended at.
  await customer.arrives(/^\/restaurant\/takeaway\/buy\?frompage=fastbuy&prodata=\d+,\d+,4,\d+&btype=0$/)
})
