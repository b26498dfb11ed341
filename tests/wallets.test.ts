/*
 * Walks in which money or points change hands: topping up and paying out, a transfer between
 * members, and a gift of points. Answers are refused, lost, held back or replaced, and the
 * balance, the log and the number of requests then tell whether a sum moved once, or not at all.
 * The steps build on each other, since each balance expected follows from the payments before it.
 * Where a friend is needed, a second member is created first to obtain an id.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('tops up the balance and pays it out to a new account, once for each time that was meant', async () => {
  const customer = await Customer.enter('/pagesExt/money/recharge', { member: true })
  // Polls, because the old sum may stand there until a new answer has come.
  const shown = (money: string) =>
    expect.poll(() => customer.front.locator('.fund-band .sum').innerText()).toContain(money)

  await customer.tap('100元 送5元')
  await customer.tap('立即充值')
  await customer.sees('需支付金额')
  await customer.tap('微信支付')
  await customer.tap('立即支付')
  await customer.screen.frameLocator('iframe').getByText('确认付款').tap()
  await customer.arrives('/pagesExt/money/moneylog')
  await customer.sees('+100')
  await customer.sees('充值赠送')

  await customer.open('/pagesExt/money/withdraw')
  // The sum holds the 100 paid in and the 5 given on top.
  await shown('605.00')
  const amount = customer.front.getByPlaceholder('请输入提现金额')
  // Both locators look for their element anew at each use, so they still work after the page has
  // been left and opened again.
  const submit = customer.front.getByRole('button', { name: '立即提现' })

  // The keyboard sends nothing. The missing account is entered on the way, and counts at once.
  await amount.fill('50')
  await customer.pressEnter()
  await customer.tap('支付宝')
  await submit.tap()
  await customer.sees('请先设置支付宝账号')
  await customer.confirm()
  await customer.front.getByLabel('真实姓名').fill('林小满')
  await customer.front.getByLabel('支付宝账号').fill('lin@example.com')
  await customer.tap('保存')
  await customer.arrives('/pagesExt/money/withdraw')
  await expect
    .poll(() => customer.front.getByRole('radio', { name: '支付宝' }).getAttribute('aria-checked'))
    .toBe('true')

  // The method is named because the page reads from the same address that it sends to; without it
  // the refusal could hit the reading.
  await customer.next('POST ApiMy/withdraw', 'refused')
  await submit.tap()
  await customer.sees('暂时不行')
  await shown('605.00')

  // A contract that is missing is signed on the way, too.
  const url = '/pagesB/my/linghuoxinsign'
  await customer.next('POST ApiMy/withdraw', { status: 0, msg: '请先签约', url })
  await submit.tap()
  await customer.arrives(url)
  await customer.back()

  // It has left the balance although nobody said so.
  await customer.next('POST ApiMy/withdraw', 'lost after arrival')
  await submit.dblclick()
  await customer.arrives('/pagesExt/money/moneylog?st=2')
  await customer.sees('审核中')
  await customer.screen.goBack()
  // A single payment of 50 has left 605. Had the double tap or the repeat counted as well, 505
  // would stand here.
  await shown('555.00')

  // A fee that comes while the tap waits is seen first, and so is that it has fallen again.
  await amount.fill('50')
  // Holds back the page's next reading until the returned function is called, and then answers
  // with a fee of 3. The page has to be left and entered again below, as coming back is what makes
  // it ask.
  const dearer = await customer.hold('ApiMy/withdraw', {
    status: 1,
    userinfo: { money: '555.00', aliaccount: 'lin@example.com' },
    sysset: { withdraw_aliaccount: 1, withdrawfee: 3 },
  })
  await customer.follow('/pagesExt/money/moneylog?st=2')
  await customer.arrives('/pagesExt/money/moneylog?st=2')
  await customer.back()
  await submit.tap()
  await dearer()
  await customer.sees('内容已更新')
  await submit.tap()
  await customer.sees('内容已更新')
  // Neither of the two taps has sent anything: both only led to a notice of changed terms. The
  // double tap that follows is the one that pays.
  await shown('555.00')
  await submit.dblclick()
  await customer.sees('审核中')
  // One entry from the payment before and one from this, so neither double tap has paid twice.
  await expect.poll(() => customer.front.getByText('提现金额：50.00元').count()).toBe(2)
})

it('tells by the log what became of money, as much may leave the balance for something else', async () => {
  const friend = await Customer.ready({ member: true })
  const { data } = await friend.ask('ApiMy/getmemberinfo')
  const { id: mid } = data as { id: number }
  const customer = await Customer.enter(`/pagesExt/money/rechargeToMember?mid=${mid}`, { member: true })
  await customer.fill('请输入转账金额', '50')
  await customer.next('POST ApiMoney/rechargeToMember', 'lost after arrival')
  await customer.front.getByRole('button', { name: '转账' }).tap()
  await customer.confirm()
  await customer.arrives('/pages/my/usercenter')

  await customer.open('/pagesExt/money/withdraw')
  await customer.fill('请输入提现金额', '50')
  // This request never arrives, unlike the transfer above, so no payment may appear in the log at
  // the end.
  await customer.next('POST ApiMy/withdraw', 'lost')
  await customer.tap('立即提现')
  await customer.sees('正在确认')
  // Takes the same 50 from the balance past the page, while it is still finding out. Whoever went
  // by the balance alone would now believe that the withdrawal had succeeded.
  await customer.ask('ApiMoney/rechargeToMember', { money: 50, mid })
  await customer.sees('刚才的操作可能已经完成')
  await customer.confirm()
  await customer.arrives('/pagesExt/money/moneylog?st=2')
  await customer.sees('没有相关信息')
})

it('gives points only to somebody whose name has been shown, and leads on to no foreign page', async () => {
  const friend = await Customer.ready({ member: true })
  const { data } = await friend.ask('ApiMy/getmemberinfo')
  const { id: mid } = data as { id: number }
  // Encoded, so that the address with its brackets stays a single value within the query. The walk
  // ends at the member's own page nevertheless.
  const foreign = encodeURIComponent('https://example.com/[手机号]')
  const customer = await Customer.enter(`/pagesExt/my/scoreTransfer?mid=987654&tourl=${foreign}`, {
    member: true,
  })
  const give = customer.front.getByRole('button', { name: '转赠' })
  const question = customer.screen.getByText(/确定要赠送/)

  await customer.sees('未查询到此会员')
  await customer.fill('请输入转赠数量', '10')
  await give.tap()
  await customer.sees('未查询到此会员')

  const answer = await customer.hold('ApiMy/getMemberBase')
  await customer.fill('请输入对方ID', String(mid))
  await give.tap()
  // Counts at once, without waiting: as long as the name is held back there may be no question.
  // The tap isn't lost, though, as the question comes with the answer.
  expect(await question.count()).toBe(0)
  await answer()
  await customer.sees(`（ID：${mid}），确定要赠送吗`)
  // Another phone has been faster: what is left shows.
  await customer.next('POST ApiMy/scoreTransfer', 'refused')
  await customer.next('GET ApiMy/scoreTransfer', { status: 1, myscore: 50 })
  await customer.confirm()
  await customer.sees('您的当前积分：50')
  await give.tap()
  await customer.confirm()
  await customer.arrives('/pages/my/usercenter')
  expect(customer.sent('ApiMy/scoreTransfer')).toMatchObject({ integral: 10, mid })
  // Readings count too: one on opening, the refused gift, one for the new score, and the gift that
  // succeeds.
  expect(customer.countOf('ApiMy/scoreTransfer')).toBe(4)
})
