/*
 * Puts a customer and a member of staff on two phones and lets what one sends appear on the other,
 * in a chat and on a ticket. Both stay open side by side, so a page may be outdated by what the
 * other has just done. Lost and refused answers in between must neither repeat a step nor lose
 * what was typed.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('a customer writes, and staff answer from another phone', async () => {
  const staff = await Customer.enter('/admin/kefu/index', { staff: 'admin' })
  const customer = await Customer.enter('/pagesB/kefu/index', { member: true })
  // The random number sets this question apart from those of earlier runs, so staff open the right
  // chat.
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
  // The chat marked as read has to be the one that staff have just answered.
  await expect
    .poll(() => staff.sent('ApiKefu/isread'))
    .toMatchObject({ mid: staff.sent('ApiAdminKefu/message')!.mid })

  await staff.fill('输入关键字搜索', '补发')
  await staff.pressEnter()
  await staff.seesNo('谢谢，等您消息')
  await staff.sees('马上为您补发')
})

it('a customer opens a ticket, staff work on it and close it, and the customer sees that', async () => {
  const customer = await Customer.enter('/pagesB/workorder/index', { member: true })
  const trouble = `杯口有裂纹 ${Math.random()}`
  await customer.tap('请选择工单类型')
  await customer.tap('售后维修')
  await customer.tap('破损')
  await customer.fill('问题描述', trouble)
  await customer.fill('联系人', '周小舟')
  await customer.fill('手机号', '13800000005')
  // What was filled in has to outlast the reload: the form is sent below without being typed
  // again.
  await customer.screen.reload()
  await customer.next('POST ApiWorkorder/index', 'lost after arrival')
  await customer.tap('提交')
  await customer.arrives('/pagesB/workorder/record')
  // Loading the form and sending it share a path: two loads, before and after the reload, and a
  // single submission.
  expect(customer.countOf('ApiWorkorder/index')).toBe(3)
  await customer.tap('工单类型：售后维修')
  await customer.sees('等待处理')

  const staff = await Customer.enter('/admin/workorder/record', { staff: 'admin' })
  await staff.fill('输入关键字搜索', trouble)
  await staff.tap('搜索')
  await staff.tap('开始处理')
  await staff.tap(/^处理$/)
  await staff.tap('已受理')
  await staff.fill('备注', '明天寄出新杯')
  await staff.next('ApiAdminWorkorder/jindu', 'refused')
  await staff.tap('提交')
  await staff.sees('暂时不行')
  await staff.tap('提交')
  await staff.sees('已受理(明天寄出新杯)')

  const ticket = customer.place
  await customer.open(ticket)
  await customer.tap('回复')
  await customer.fill('回复内容', '好的，谢谢')
  await customer.tap('提交')
  await customer.sees('用户回复：好的，谢谢')

  // Nobody closes a ticket over a reply that they haven't seen.
  for (const told of ['内容已更新', '操作成功']) {
    // The first turn stops at the reply that came meanwhile, and the second, with the reply on
    // screen, closes the ticket.
    await staff.tap(/^处理$/)
    await staff.tap('处理完成')
    await staff.next('ApiAdminWorkorder/jindu', 'lost after arrival')
    await staff.tap('提交')
    await staff.sees(told)
    await staff.sees('用户回复：好的，谢谢')
  }
  await customer.open(ticket)
  await customer.sees('已完成')
  await customer.tap('评价')
  // Anchored at both ends, so a longer label such as 满意度 doesn't match.
  await customer.tap(/^满意$/)
  await customer.sees('满意度')
})
