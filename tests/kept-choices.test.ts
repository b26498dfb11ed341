/*
 * Makes one choice on each of many pages, reloads the browser and expects the choice to be there
 * still. Each row of the table gives the link, a text that shows the choice and the way to make
 * it; the link and the text also fill the test's title.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

/** All that the page in front says, and what stands in its fields. */
const contentOf = (customer: Customer) =>
  customer.front.evaluate((page) => {
    // What is typed into a field isn't part of innerText, so a sum such as 37.5 would be missed
    // without the values.
    const fields = [...page.querySelectorAll('input')].map(({ value }) => value)
    return [(page as HTMLElement).innerText, ...fields].join(' ')
  })

// A choice that decides the price, on each page that has one of its own.
it.each<[link: string, told: string, choose: (customer: Customer) => Promise<void>]>([
  ['/pagesZ/cerberuse/buy?proid=1', '￥76.00', (customer) => customer.press('增加')],
  ['/carhailing/buy?proid=1', '￥256.00', (customer) => customer.press('增加')],
  // Its price depends on the day.
  ['/hotel/index/buy?roomid=5&daycount=1', '入住人2', (customer) => customer.press('增加')],
  ['/pagesExt/cycle/planWrite?id=26&ggid=2601', '￥121.50', (customer) => customer.press('增加')],
  ['/pagesC/productthali/detail?id=1', '￥145.10', (customer) => customer.press('剪刀')],
  ['/pagesA/taocan/buy?proid=1', '￥320.22', (customer) => customer.press('使用积分抵扣')],
  ['/restaurant/takeaway/buy?prodata=2001,200101,1', '￥14.72', (customer) => customer.tap('到店自取')],
  ['/pagesB/express/mail', '飞鱼快运', (customer) => chooseIn(customer, '请选择快递公司', '飞鱼快运')],
  ['/pagesB/fishpond/detail?id=1', '￥200.00', (customer) => chooseIn(customer, '夜钓', 'A11', 'A12')],
  ['/pagesExt/money/withdraw', '37.5', (customer) => customer.fill('请输入提现金额', '37.5')],
  [
    '/activity/yuyue/buy?prodata=5',
    '总计： ￥128.00',
    (customer) => chooseIn(customer, '选择服务规格', '内外精洗', '确定'),
  ],
  [
    '/restaurant/booking/add?bid=4',
    '定金 ￥50',
    (customer) => chooseIn(customer, '请选择时间', '后天 17:30', '请选择餐桌', '听雨轩'),
  ],
  ['/pagesC/invoicebaoxiao/index', '设置收款码', (customer) => customer.tap('收款码')],
])('%s comes back with %s, as it was chosen', async (link, told, choose) => {
  const customer = await Customer.enter(link, { member: true })
  await choose(customer)
  // Seen once before the reload, or a choice that never took effect would look like one that was
  // lost.
  await expect.poll(() => contentOf(customer)).toContain(told)
  await customer.screen.reload()
  await expect.poll(() => contentOf(customer)).toContain(told)
})

/**
 * Taps the words one after another. As a function declaration it can be used by the table above
 * it.
 */
async function chooseIn(customer: Customer, ...words: string[]) {
  for (const word of words) await customer.tap(word)
}
