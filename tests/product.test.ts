/*
 * Covers the product page from the customer's side: choosing a spec, filling the cart, favourites,
 * coupons, sections, stores and goods from a machine. Most tests open the page directly and then
 * tap through it. Where the server should fail or answer differently, that is arranged just before
 * the action that asks it. The checkout address at the end shows which product, spec and number
 * were carried over.
 */
import { describe, expect, it } from 'vitest'
import { Customer } from './customer'

/**
 * The result already has a query, so further parameters are joined with &, as the vending machine
 * test does.
 */
const product = (id: number) => `/pages/shop/product?id=${id}`

describe('the product page', () => {
  // The customer starts as a guest, and logging in must resume the interrupted addition by itself.
  // One press on top of the initial 1 makes the 2 on the cart. Buying at once then starts again at
  // 1, hence prodata=1,101,1 for product, spec and number.
  it('counts what goes into the cart and leads to the checkout', async () => {
    const customer = await Customer.enter(product(1))
    const cart = customer.front.locator('.bar-item', { hasText: '购物车' })
    await customer.tap('加入购物车')
    await customer.press('增加')
    await customer.tap('确定')
    await customer.logIn()
    await customer.sees('添加成功')
    await cart.getByText('2').waitFor()
    await customer.tap('立即购买')
    await customer.tap('确定')
    await customer.arrives('/pagesB/shop/buy?prodata=1,101,1')
  })

  it('sells the spec that was chosen on the page', async () => {
    const customer = await Customer.enter(product(30), { member: true })
    // The anchors keep the tap to an element whose whole text is this word, not a longer text that
    // contains it.
    await customer.tap(/^奶白$/)
    await customer.press('增加')
    await customer.next('ApiShop/addcart', 'refused')
    await customer.tap('加入购物车')
    await customer.sees('暂时不行')
    await customer.tap('加入购物车')
    await customer.sees('添加成功')
    // The refused attempt must leave no trace: the badge shows the 2 that were chosen, not 4.
    await customer.front.locator('.bar-item i', { hasText: '2' }).waitFor()
    await customer.tap('立即购买')
    await customer.arrives('/pagesB/shop/buy?prodata=30,3002,2')
  })

  it('asks the price of now, and keeps what was chosen', async () => {
    const customer = await Customer.enter(product(30), { member: true })
    await customer.tap(/^奶白$/)
    const answer = await customer.ask('ApiShop/getproductdetail', { id: 30 })
    // The server's own answer is used with only the prices changed, so everything else on the page
    // stays as it would be.
    for (const spec of Object.values(answer.guigelist as object)) spec.sell_price = '77.31'
    await customer.next('ApiShop/getproductdetail', answer)
    // Something is done on the page, which loads it anew.
    await customer.tap('加入购物车')
    await customer.sees('添加成功')
    await customer.follow('/pages/shop/cart')
    await customer.arrives('/pages/shop/cart')
    await customer.back()
    await customer.sees('77.31')
    // No dialog is confirmed here: the spec chosen before the visit to the cart must still hold,
    // which gives 30,3002,1.
    await customer.tap('立即购买')
    await customer.arrives('/pagesB/shop/buy?prodata=30,3002,1')
  })

  it('keeps a favourite once the server has it', async () => {
    const customer = await Customer.enter(product(10), { member: true })
    await customer.next('ApiShop/addfavorite', 'refused')
    await customer.tap('收藏')
    await customer.sees('暂时不行')
    // The mark must not appear ahead of the server's consent. count() doesn't wait, so the refusal
    // has to be seen first.
    expect(await customer.front.getByText('已收藏').count()).toBe(0)
    await customer.tap('收藏')
    await customer.sees('已收藏')
    await customer.screen.reload()
    await customer.sees('已收藏')
  })

  it('never takes away what a guest wants to keep', async () => {
    const customer = await Customer.enter(product(1))
    await customer.tap('收藏')
    // Every new member of the demo keeps it already.
    await customer.logIn()
    await customer.sees('已收藏')
    // Were the guest's tap simply repeated after the login, it would undo a favourite the member
    // already has. The page has to look first and send nothing.
    expect(customer.countOf('ApiShop/addfavorite')).toBe(0)
  })

  it('gives a coupon once', async () => {
    const customer = await Customer.enter(product(17), { member: true })
    const coupon = customer.front.locator('.coupon', { hasText: '春茶尝鲜券' })
    await customer.tap('春茶尝鲜券')
    await coupon.getByText('领取').tap()
    await customer.sees('领取成功')
    await coupon.waitFor({ state: 'detached' })
    // The product is loaded once on opening and once more after the coupon is taken. Only then is
    // the list opened again, to show it as claimed.
    await expect.poll(() => customer.countOf('ApiShop/product')).toBe(2)
    await customer.tap('春茶尝鲜券')
    await coupon.getByText('已领取').waitFor()
  })

  it('leads to its sections and marks the one in view', async () => {
    const customer = await Customer.enter(product(1))
    await customer.sees('请选择商品规格及数量')
    await customer.screen.mouse.move(180, 400)
    await customer.screen.mouse.wheel(0, 300)
    await customer.front.getByRole('tab', { name: '详情' }).tap()
    const details = customer.front.getByRole('region', { name: '详情' })
    // Scrolling takes time, so the position is polled until the section's top rests 88 pixels
    // below the top of the window.
    await expect.poll(async () => Math.round((await details.boundingBox())!.y)).toBe(88)
    expect(await customer.front.getByRole('tab', { selected: true }).innerText()).toBe('详情')
  })

  it('shows the nearest store once it knows where the customer is', async () => {
    // ready() opens no page yet, which leaves time to set the position before the product page
    // asks for it.
    const customer = await Customer.ready()
    await customer.standsAt(30.31, 120.13)
    await customer.open(product(8))
    await customer.sees(/附近门店（\d家）/)
    await customer.sees('小满生活 运河店')
  })

  it('sells what lies in a vending machine as it is', async () => {
    const customer = await Customer.enter(`${product(1)}&dgprodata=1,103,5&devicedata=A01,3`, {
      member: true,
    })
    // Waiting for this button first gives the next line meaning, since a page still loading would
    // have no cart button either.
    await customer.sees('立即购买')
    expect(await customer.front.getByText('加入购物车').count()).toBe(0)
    await customer.tap('立即购买')
    // The machine's dgprodata becomes prodata unchanged, 1,103,5, and devicedata travels along
    // with it.
    await customer.arrives('/pagesB/shop/buy?prodata=1,103,5&devicedata=A01,3')
  })

  it('leaves when the product is gone', async () => {
    const customer = await Customer.enter()
    await customer.sees('小满生活')
    // Arranged after the home page has shown, so that it meets the request the tap on the card
    // causes.
    await customer.next('ApiShop/product', { status: 0, msg: '商品已下架' })
    await customer.tap(/^手作粗陶马克杯/)
    await customer.sees('商品已下架')
    await customer.tap('确定')
    await customer.arrives('/pages/index/index')
  })
})
