/*
 * Looks for goods in the ways the shop offers: category pages, search, the product list with its
 * filters, and the classify pages that combine both. Since different filters may show similar
 * goods, many tests check the requests as well as the page. ApiShop/getprolist is also asked for
 * further pages, so the checks on it pick out the first page or the first request. Answers are
 * held back or lost to see that a page copes with what arrives late or not at all.
 */
import { describe, expect, it } from 'vitest'
import { Customer } from './customer'

describe('the category pages', () => {
  it('lead to a section and mark the one in view', async () => {
    const customer = await Customer.enter('/pages/shop/category2')
    const marked = customer.front.locator('nav [aria-current=true]')
    const heading = customer.front.getByRole('heading', { name: '茶与食品' })
    await customer.front.locator('nav').getByText('茶与食品').tap()
    expect(await marked.innerText()).toBe('茶与食品')
    await expect.poll(async () => (await heading.boundingBox())!.y).toBeLessThan(120)
    // Checked right after the tap and again once the heading has reached the top. The sections
    // that pass by on the way must not take the mark for themselves.
    expect(await marked.innerText()).toBe('茶与食品')
    // The wheel scrolls what lies under the pointer, so the pointer has to rest on the list first.
    await heading.hover()
    // Each try of the poll scrolls a bit further up and then reads the mark, until the first
    // section has it.
    const scrollUp = async () => {
      await customer.screen.mouse.wheel(0, -2000)
      return marked.innerText()
    }
    await expect.poll(scrollUp, { timeout: 8000 }).toBe('居家')
  })

  it.each([
    ['/pages/shop/category3', '床上四件套', '/pages/shop/prolist?cid=121'],
    ['/pages/shop/category3?bid=1', '绿茶', '/pages/shop/prolist?bid=1&cid2=311'],
    ['/pages/shop/category4?bid=2', '露营', '/pages/shop/prolist?bid=2&cid2=41'],
  ])('%s opens the goods of %s', async (link, name, products) => {
    const customer = await Customer.enter(link)
    await customer.tap(name)
    await customer.arrives(products)
  })

  it('drops the answer for a category that was left', async () => {
    const customer = await Customer.enter('/pages/shop/category3')
    await customer.sees('床上四件套')
    // Holds back the answer for 厨房 until 户外 is on show. Calling answer lets it through, and its 碗碟
    // must not appear among the tents.
    const answer = await customer.hold('ApiShop/getdownclist3')
    await customer.tap('厨房')
    await customer.tap('户外')
    await customer.sees('帐篷')
    await answer()
    expect(await customer.front.getByText('碗碟').count()).toBe(0)
  })
})

describe('the product list', () => {
  /** What the newest list was asked for, not its next pages. */
  const sent = (customer: Customer) =>
    customer.asked
      .filter(({ endpoint, data }) => endpoint === 'ApiShop/getprolist' && data.pagenum === 1)
      .at(-1)!.data

  it('finds goods by a word and remembers it', async () => {
    const customer = await Customer.enter('/pages/shop/search?bid=')
    const field = customer.front.getByRole('searchbox')
    await field.fill('茶')
    await customer.front.getByRole('button', { name: '搜索' }).tap()
    await customer.sees('明前龙井绿茶')
    await field.fill('')
    await customer.sees('最近搜索')
    await field.fill('没有这种东西')
    await customer.pressEnter()
    await customer.sees('没有查找到相关商品')
    await field.fill('')
    // Exact, because other buttons may contain this character as well.
    await customer.front.getByRole('button', { name: '茶', exact: true }).tap()
    await customer.sees('明前龙井绿茶')
    await field.tap()
    await customer.sees('最近搜索')
    // The back key closes the search panel and leaves the list that was found before.
    await customer.back()
    await customer.sees('明前龙井绿茶')

    await customer.press('切换显示方式')
    await customer.open('/pages/shop/prolist')
    await customer.sees('手作粗陶马克杯')
    const stored = await customer.screen.evaluate(() => [
      localStorage.productlisttype,
      localStorage.search_history_list,
    ])
    // The values are stored as JSON, hence the quotes within quotes. The first word was searched
    // again last, so it stands in front, and just once.
    expect(stored).toEqual(['"itemlist"', '["茶","没有这种东西"]'])
  })

  it('sorts and filters, each from the first page on', async () => {
    const customer = await Customer.enter('/pages/shop/prolist?cpid=3')
    await customer.sees('可用商品列表')
    await customer.tap('价格')
    // The request follows the tap with a delay, so it is polled for. cpid comes from the link and
    // stays a string.
    await expect.poll(() => sent(customer)).toMatchObject({ field: 'sell_price', order: 'asc', cpid: '3' })
    await customer.tap('筛选')
    await customer.screen.getByRole('dialog').getByText('厨房').tap()
    await customer.screen.getByRole('dialog').getByText('陶瓷').tap()
    await customer.screen.getByRole('dialog').getByText('确定').tap()
    await customer.sees('釉下彩饭碗')
    // The tapped category goes out as the number 2, together with the property chosen in the same
    // drawer.
    expect(sent(customer)).toMatchObject({ cid: 2, proparams: { material: '陶瓷' } })
    expect(await customer.front.getByText('三德厨刀').count()).toBe(0)
  })
})

it('marks the filters only while they narrow the list down', async () => {
  const customer = await Customer.enter('/pages/shop/prolist?cid=2')
  const drawer = customer.screen.getByRole('dialog')
  // 厨房 is category 2, the one the link already asks for. Choosing it narrows nothing, so the
  // button must lose its mark.
  for (const [category, isNarrowed] of [
    ['茶与食品', true],
    ['厨房', false],
  ] as const) {
    await customer.tap('筛选')
    await drawer.getByText(category).tap()
    await drawer.getByText('确定').tap()
    // The drawer has to be gone before the button behind it is looked at.
    await drawer.waitFor({ state: 'hidden' })
    await customer.front.getByRole('button', { name: '筛选', pressed: isNarrowed }).waitFor()
  }
})

describe('the classify pages', () => {
  it.each([
    ['/pages/shop/classify?cid=22', { cid: '22' }, '全部', { cid: 2 }],
    ['/pages/shop/classify2?bid=1', { cid2: 3, bid: '1' }, '咖啡', { cid2: 32 }],
    ['/pagesB/shop/categorypage?id=1&cid=2', { cid: '2', pageid: '1' }, '全部', { cid: 2, pageid: '1' }],
  ])('%s lists %j and with %s %j', async (link, first, entry, then) => {
    const customer = await Customer.enter(link)
    const lists = () =>
      customer.asked.filter(({ endpoint }) => endpoint === 'ApiShop/getprolist').map(({ data }) => data)
    // Once goods are on show, the first list has been asked for, and lists()[0] exists.
    await customer.front.locator('article').first().waitFor()
    expect(lists()[0]).toMatchObject(first)
    // What comes from the link is sent as a string, a tapped entry as a number. In the first row
    // the list widens from '22' to 2. The last button of that name is taken, as there may be
    // several.
    await customer.front.getByRole('button', { name: entry, exact: true }).last().tap()
    // The next page may be on its way too.
    await expect.poll(lists).toContainEqual(expect.objectContaining({ ...then, pagenum: 1 }))
  })
  it('put a product into the cart, also after a list got lost on its way', async () => {
    const customer = await Customer.enter('/pages/shop/classify', { member: true })
    await customer.sees('手作粗陶马克杯')
    // The loss hits the list of the next category, so the page has to offer a retry, and the goods
    // that come with it must work like any others.
    await customer.next('ApiShop/getprolist', 'lost')
    await customer.tap('茶与食品')
    await customer.tap('没有加载成功，点此重试')
    await customer.sees('明前龙井绿茶')
    await customer.press('加入购物车')
    await customer.tap('加入购物车')
    await customer.sees('添加成功')
    expect(customer.asked.find(({ endpoint }) => endpoint === 'ApiShop/addcart')?.data.proid).toBe(17)
  })
})
