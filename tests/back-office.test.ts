/*
 * Lets staff and customers act side by side, each as a Customer with its own login, and checks
 * what one side sees of the other's work. Requests made with ask leave the page under test alone,
 * so they serve to look up order ids and to play the quicker colleague. Shipping needs an order
 * that is listed under state 1.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('staff log in, come back to where they were, and ship what a customer has paid', async () => {
  const customer = await Customer.enter('/activity/seckill/orderlist', { member: true })
  const staff = await Customer.enter('/admin/order/seckillorder?st=1')
  await staff.fill('请填写登录账号', 'admin')
  await staff.fill('请填写登录密码', 'demo')
  await staff.tap(/^登录$/)
  await staff.arrives('/admin/order/seckillorder?st=1')
  const mine = (await customer.ask('ApiSeckill/orderlist', { st: '1', pagenum: 1 })).datalist as {
    id: number
    ordernum: string
  }[]
  await staff.follow(`/admin/order/seckillorderdetail?id=${mine[0].id}`)
  await staff.tap(/^发货$/)
  await staff.tap('确定发货')
  await staff.confirm()
  await staff.sees('请填写快递单号')
  await staff.fill('请输入或扫描快递单号', 'QN123')
  await staff.next('ApiAdminOrder/sendExpress', 'refused')
  await staff.tap('确定发货')
  await staff.sees('暂时不行')
  await staff.tap('确定发货')
  await staff.sees('已发货')
  // Three taps make three requests: one without a number, which brings the complaint about it, one
  // that is refused, and the one that ships.
  expect(staff.countOf('ApiAdminOrder/sendExpress')).toBe(3)
  await customer.open(`/activity/seckill/orderdetail?id=${mine[0].id}`)
  await customer.sees(/QN123/)
})

it('a colleague who was faster closes the form, and the order stands there as it is now', async () => {
  const customer = await Customer.ready({ member: true })
  const { datalist } = await customer.ask('ApiTuangou/orderlist', { st: '1', pagenum: 1 })
  const [{ id }] = datalist as { id: number }[]
  const staff = await Customer.enter(`/admin/order/tuangouorderdetail?id=${id}`, { staff: 'admin' })
  await staff.tap(/^发货$/)
  await staff.fill('请输入或扫描快递单号', 'QN1')
  // Ships while the other form is still open, so QN1 comes too late and the page has to show QN2.
  const colleague = await Customer.ready({ staff: 'admin' })
  await colleague.ask('ApiAdminOrder/sendExpress', { type: 'tuangou', orderid: id, express_no: 'QN2' })
  await staff.tap('确定发货')
  await staff.sees(/QN2/)
  await staff.seesNo('确定发货')
})

it('offers nothing that somebody may not do', async () => {
  const staff = await Customer.enter('/admin/index/index', { staff: 'door' })
  // The permitted entry is awaited first. On a page still loading, the checks for absence would
  // pass without proving anything.
  await staff.sees('扫码核销')
  await staff.seesNo('商城订单')
  await staff.seesNo('财务')
})
