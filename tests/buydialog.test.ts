/*
 * Checks the dialog in which a specification and a number are chosen, by comparing what it shows
 * with what is sent. Most tests provoke a fault or a hurried finger first and then look at the
 * recorded requests, where refused and lost ones count too. That way a request sent twice shows up
 * even if the page looks right.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

/**
 * The prefix takes in ApiShop/addcartmore as well, which the wholesale dialog uses, but not the
 * addcart of ApiPurchaseOrder. The data come in the order of sending.
 */
const added = (customer: Customer) =>
  customer.asked.filter(({ endpoint }) => endpoint.startsWith('ApiShop/addcart')).map(({ data }) => data)

it('puts exactly what the dialog shows into the cart, once', async () => {
  const customer = await Customer.enter('/pages/index/index', { member: true })
  await customer.press(/^把当季新米/)
  await customer.tap('10 公斤')
  const number = customer.front.getByLabel('数量')
  // Perhaps a slip: the tap that ends the typing shows what there is, and takes nothing yet.
  await number.fill('9999')
  await customer.tap('确定')
  await customer.sees('库存不足')
  await expect.poll(() => number.inputValue()).toBe('300')
  expect(added(customer)).toEqual([])

  await customer.next('ApiShop/addcart', 'refused')
  await customer.tap('确定')
  await customer.sees('暂时不行')
  // The dialog stays open after a refusal. One step down from 300 gives 299, so the second request
  // proves that the number on show is what is sent.
  await customer.press('减少')
  // A slow answer leaves time for the second click of the double click, which must not become a
  // third request.
  await customer.next('ApiShop/addcart', 'slow')
  await customer.front.getByText('确定').dblclick()
  await customer.sees('添加成功')
  await customer.seesNo('确定')
  expect(added(customer)).toMatchObject([
    { proid: 22, ggid: 2203, num: 300 },
    { proid: 22, ggid: 2203, num: 299 },
  ])
})

it('takes one tap from a hurried finger, however quick the server is', async () => {
  const customer = await Customer.enter('/pages/shop/product?id=1', { member: true })
  await customer.tap('加入购物车')
  // A locator looks for its element anew at each use. The second tap below therefore searches
  // again, and force lets it hit a sheet that is already closing.
  const button = customer.front.getByText('确定')
  await button.tap()
  await customer.sees('添加成功')
  // Too late when the sheet has gone already.
  await button.tap({ force: true, timeout: 1000 }).catch(() => {})
  // The requests are counted after the sheet has gone, so that one caused by the second tap would
  // be among them.
  await expect.poll(() => button.count()).toBe(0)
  expect(added(customer)).toHaveLength(1)
})

it('orders many specifications at wholesale prices', async () => {
  const customer = await Customer.enter('/pages/index/index', { member: true })
  await customer.press(/^把布面精装笔记本/)
  await customer.tap('确定')
  await customer.sees('数量不能为0')

  const numbers = customer.front.getByLabel('数量')
  await numbers.nth(1).fill('6')
  await customer.tap('确定')
  await customer.sees('该商品10件起售')
  await customer.tap('墨绿')
  // The minimum and the tier go by the sum over all colours: 6 + 44 = 50 pieces, just past the
  // tier of 10 to 49, at 28.00 each makes 1400.00.
  await numbers.nth(0).fill('44')
  await customer.sees('￥1400.00')
  // Back at the first colour, its 6 must still stand there.
  await customer.tap('砖红')
  expect(await numbers.nth(1).inputValue()).toBe('6')

  // What didn't arrive needn't be typed once more.
  await customer.next('ApiShop/addcartmore', 'lost')
  await customer.tap('确定')
  await customer.sees('可能已经完成')
  await customer.confirm()
  await customer.press(/^把布面精装笔记本/)
  await customer.sees('￥1400.00')
  // This time the server has the goods and just the answer is lost. The app finds that out by
  // itself and reports success, so there are two equal requests in all, not three.
  await customer.next('ApiShop/addcartmore', 'lost after arrival')
  await customer.tap('确定')
  await customer.sees('添加成功')
  expect(added(customer)).toMatchObject(Array(2).fill({ prodata: '36,3602,6-36,3604,44' }))
})

it('hides the tiers together with the prices', async () => {
  const customer = await Customer.enter('/pages/shop/product?id=36', { member: true })
  const answer = await customer.ask('ApiShop/getproductdetail', { id: 36 })
  // The server's real answer serves as the pattern, with a text in place of each price. The dialog
  // has to pass the text on instead of calculating with it.
  for (const spec of Object.values(answer.guigelist as object)) spec.sell_price = '请先登录'
  await customer.next('ApiShop/getproductdetail', answer)
  await customer.tap('加入购物车')
  await customer.sees('商品金额：请先登录')
  expect(await customer.front.getByText('10 - 49本').count()).toBe(0)
})

it('puts what has no price yet on the list for later orders', async () => {
  const customer = await Customer.enter('/pages/shop/product?id=45', { member: true })
  await customer.tap(/采购单/)
  // From 1 to 2, the num that is checked below.
  await customer.press('增加')
  await customer.tap('确定')
  await customer.sees('添加成功')
  const { data } = customer.asked.find(({ endpoint }) => endpoint === 'ApiPurchaseOrder/addcart')!
  expect(data).toMatchObject({ proid: 45, ggid: 4501, num: 2 })
})

it('orders at once when the member says so, and spends nothing else', async () => {
  const customer = await Customer.enter('/pages/index/index', { member: true })
  const answer = await customer.ask('ApiShop/product', { id: 1 })
  // Set before the product page opens, as the page asks for the product while loading.
  await customer.next('ApiShop/product', { ...answer, is_member_auto_addlogin: 1 })
  await customer.open('/pages/shop/product?id=1')
  await customer.tap('立即购买')
  await customer.sees('确定')
  // The first tap may open the dialog but not order yet. Without this check, an order placed too
  // early could pass for the one of the double click.
  expect(customer.countOf('ApiShop/createOrder')).toBe(0)
  await customer.front.getByText('确定').dblclick()
  await customer.arrives(/^\/pagesExt\/pay\/pay/)
  const orders = customer.asked.filter(({ endpoint }) => endpoint === 'ApiShop/createOrder')
  expect(orders.map(({ data }) => data)).toMatchObject([
    { usescore: '', buydata: [{ prodata: '1,101,1', couponrid: '' }] },
  ])
})
