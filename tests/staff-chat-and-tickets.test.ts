import { expect, it } from 'vitest'
import { Customer } from './customer'

it('a customer writes, and staff answer from another phone', async () => {
  const staff = await Customer.enter('/admin/kefu/index', { staff: 'admin' })
  const customer = await Customer.enter('/pagesB/kefu/index', { member: true })
  const question = `杯子裂了 ${Math.random()}`
  await customer.fill('消息', question)
  await customer.tap('发送')
  await staff.tap(question)
  await staff.fill('消息', '马上为您补发')
  await staff.tap('发送')
  await customer.sees('马上为您补发')
  await staff.seesNo('发送中')

  await customer.fill('消息', '谢谢，等您消息')
  await customer.tap('发送')
  await staff.sees('谢谢，等您消息')
  expect(staff.sent('ApiKefu/isread')).toMatchObject({ mid: staff.sent('ApiAdminKefu/message')!.mid })

  await staff.fill('输入关键字搜索', '补发')
  await staff.pressEnter()
  await staff.seesNo('谢谢，等您消息')
  await staff.sees('马上为您补发')
})
