/*
 * Follows one member from the event list through sign-up and payment to the code for the door,
 * with a required answer left out at first and the answer to the order lost.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('a member signs up for an event, pays, and shows the code at its door', async () => {
  const customer = await Customer.enter('/pagesB/huodongbaoming/prolist2', { member: true })
  await customer.tap('会员茶会')
  await customer.tap('立即报名')
  await customer.screen.getByText('儿童').last().tap()
  await customer.screen.getByRole('button', { name: '确定' }).last().tap()
  await customer.sees('是否需要接站')
  await customer.tap('提交订单')
  await customer.sees('是否需要接站 必填')
  await customer.tap('不需要')
  await customer.next('ApiHuodongBaoming/createOrder', 'lost after arrival')
  await customer.tap('提交订单')
  await customer.arrives(/^\/pagesExt\/pay\/pay/)
  await customer.tap('余额支付')
  await customer.tap('立即支付')
  await customer.confirm()
  await customer.arrives(/^\/pagesB\/huodongbaoming\/orderdetail/)
  await customer.tap(/^核销码$/)
  await customer.sees('请出示核销码给核销员进行核销')
  // The submit without the required answer sent nothing, and the lost answer led to no second
  // order.
  expect(customer.countOf('ApiHuodongBaoming/createOrder')).toBe(1)
})
