/*
 * Talks to the customer service and checks that messages arrive once, stay in place and survive a
 * change of page. Sending runs over a WebSocket, while older messages are fetched page by page
 * with ApiKefu/getmessagelist. The tests therefore disturb two different channels.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('asks the service, and hears the answer also on another page', async () => {
  const customer = await Customer.enter('/pagesB/kefu/index', { member: true })
  const field = customer.front.getByLabel('消息')
  // The text looks like markup on purpose. It has to appear letter by letter, not as bold type.
  await field.fill('<b>有货吗</b> 1<2')
  await customer.tap('发送')
  await customer.sees('<b>有货吗</b> 1<2')
  await customer.sees(/^(您好，请稍等|已经为您登记|还有什么)/)
  await customer.seesNo('发送中')

  await field.fill('什么时候发货')
  await customer.tap('发送')
  await customer.seesNo('发送中')
  await customer.open('/pages/shop/cart')
  await customer.open('/pagesB/kefu/index')
  await customer.sees('什么时候发货')
})

it('older messages leave what is being read in its place', async () => {
  const customer = await Customer.ready({ member: true })
  // Holds the request whose body contains this text, the one for page 3. Pages 1 and 2 come
  // through and make the 20 messages below.
  const older = await customer.hold('ApiKefu/getmessagelist', undefined, '"pagenum":3')
  await customer.open('/pagesB/kefu/index')
  const scroller = customer.front.locator('.scroller')
  const bubbles = customer.front.locator('.bubble-row')
  await expect.poll(() => bubbles.count()).toBe(20)
  // Measures the distance to the end, not to the top. Older messages are added above and make the
  // pane higher, so scrollTop has to grow, while this distance stays the same.
  const unread = await scroller.evaluate((pane) => {
    pane.scrollTo(0, 300)
    return pane.scrollHeight - pane.clientHeight - 300
  })
  await expect.poll(() => customer.countOf('ApiKefu/getmessagelist')).toBe(3)
  await older()
  await expect.poll(() => bubbles.count()).toBe(24)
  const toEnd = await scroller.evaluate(async (pane) => {
    // Two frames give the page time to lay out the new messages and correct its position.
    await new Promise((end) => requestAnimationFrame(() => requestAnimationFrame(end)))
    return pane.scrollHeight - pane.clientHeight - pane.scrollTop
  })
  expect(toEnd).toBe(unread)
})

it('says that a message did not arrive, and sends it again once', async () => {
  const customer = await Customer.enter('/pagesB/kefu/index', { member: true })
  // Counts the dropped messages. lost++ is 0 for the first one, which is swallowed, and more for
  // the next, so the repeated one gets through.
  let lost = 0
  await customer.context.routeWebSocket(/\/wss$/, (app) => {
    const platform = app.connectToServer()
    app.onMessage((message) => {
      if (String(message).includes('"tokefu"') && !lost++) return
      platform.send(message)
    })
  })
  // The route holds for sockets opened after it was set, so the page has to connect again.
  await customer.open('/pagesB/kefu/index')
  await customer.fill('消息', '地铁里写的')
  await customer.tap('发送')
  await customer.sees('发送中')
  await customer.tap('未送达，重发')
  await customer.sees(/^(您好，请稍等|已经为您登记|还有什么)/)
  // The repeated message takes the place of the failed one instead of standing below it.
  expect(await customer.front.getByText('地铁里写的').count()).toBe(1)
  expect(await customer.front.getByText(/发送中|重发/).count()).toBe(0)
})
