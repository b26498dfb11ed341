/*
 * Moves one member's points and commission along in a single run, where each step starts from the
 * amounts the last one left. Double clicks and a lost answer try whether anything is sent or told
 * wrongly.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

/**
 * Runs in the page, so it can use nothing from outside itself. Both clicks fall into one turn of
 * the script: no answer and no promise can settle between them.
 */
const hurried = (button: HTMLElement) => {
  button.click()
  button.click()
}

it('a member gives points to one of the team, turns commission into balance and withdraws the rest', async () => {
  const customer = await Customer.enter('/activity/commission/myteam', { member: true })
  await customer.sees(/^小鱼/)
  await customer.front.getByText('计算中').first().waitFor({ state: 'detached' })

  await customer.tap('转积分')
  const amount = customer.front.getByPlaceholder('请输入转账数量')
  const give = customer.front.getByRole('button', { name: '确定' })
  await amount.fill('5000')
  await give.tap()
  await customer.sees('积分不足')
  await amount.fill('100')
  await give.evaluate(hurried)
  await customer.sees('转账成功')
  await amount.waitFor({ state: 'detached' })
  // Three presses, one with 5000 and two with 100, make two requests.
  expect(customer.countOf('ApiAgent/givescore')).toBe(2)

  // The log tells what became of it.
  await customer.tap('转余额')
  await customer.front.getByPlaceholder('请输入转账金额').fill('20')
  await customer.next('ApiAgent/givemoney', 'lost after arrival')
  await give.tap()
  await customer.sees('操作成功')
  await give.waitFor({ state: 'detached' })

  await customer.open('/activity/commission/index')
  await customer.tap('转到余额')
  await customer.screen.getByPlaceholder('请输入转入金额').fill('86.4')
  await customer.confirm()
  // Half a point for each unit moved: 86.4 × 0.5 = 43.2. The first confirmation gives the amount,
  // the second accepts this price.
  await customer.sees('本次操作需要消耗43.2积分')
  await customer.confirm()
  await customer.sees('300.00')

  await customer.front.getByRole('button', { name: '提现', exact: true }).tap()
  await customer.front.getByPlaceholder('请输入提现金额').fill('300')
  await customer.front.getByRole('button', { name: '立即提现' }).evaluate(hurried)
  await customer.arrives('/activity/commission/commissionlog?st=1')
  await customer.sees('提现金额：300.00元')
  expect(customer.countOf('ApiAgent/commissionwithdraw')).toBe(1)
})
