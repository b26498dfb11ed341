/*
 * Loses one sign-in on the way and the answer to the next: the first may be tapped again, the
 * second has to count as done, with two requests in all. Making up for the same day is then
 * refused.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('a day is signed once, whatever becomes of the answer', async () => {
  const customer = await Customer.enter('/pagesExt/sign/index', { member: true })
  await customer.sees('当前共')
  await customer.next('ApiSign/signin', 'lost')
  await customer.tap('立即签到')
  await customer.sees('网络')
  await customer.next('ApiSign/signin', 'lost after arrival')
  await customer.tap('立即签到')
  await customer.sees('已连续签到3天，共')
  await customer.sees('1210积分')
  expect(await customer.front.getByRole('button', { name: '今日已签到' }).isDisabled()).toBe(true)
  expect(customer.countOf('ApiSign/signin')).toBe(2)

  await customer.tap('补签')
  await customer.tap('确定')
  await customer.confirm()
  await customer.sees('这一天已经签到过了')
})
