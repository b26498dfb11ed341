import { expect, it } from 'vitest'
import { Customer } from './customer'

interface Order {
  id: number
  hexiao_qr: string
}
const waiting = async (customer: Customer) =>
  ((await customer.ask('ApiOrder/orderlist', { st: '1', pagenum: 1 })).datalist as Order[]).filter(
    ({ hexiao_qr }) => hexiao_qr,
  )

it('the code on a customer’s phone is scanned at the door, once, and the order is complete on both', async () => {
  const customer = await Customer.enter('/pagesExt/order/orderlist', { member: true })
  const [order] = await waiting(customer)
  const staff = await Customer.enter('/admin/index/index', { staff: 'door' })
  await staff.sees('扫码核销')
  await staff.lookAt(order.hexiao_qr)
  await staff.tap('扫码核销')
  await staff.sees('立即核销')
  // The answer gets lost, but the order has been verified.
  await staff.tap('立即核销')
  await staff.next('ApiAdminHexiao/hexiao', 'lost after arrival')
  await staff.confirm()
  await staff.sees(/可能已经完成/)
  await staff.confirm()
  await staff.sees('该订单已核销')
  await staff.confirm()
  await staff.seesNo('立即核销')
  await customer.open(`/pagesExt/order/detail?id=${order.id}`)
  await customer.sees('订单已完成')
  expect(staff.sent('ApiAdminHexiao/hexiao')).toMatchObject({ type: 'shop' })
})
