/*
 * Walks through the restaurant booking form three times: a plain booking of a table, a room with a
 * deposit, and an operator's answer that leads on to the dishes. Each walk depends on the order of
 * its steps, as tables are offered only for a chosen time. What the page did is judged by what it
 * shows, by where it leads and by the requests it sent.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('books a table once, also when the answer gets lost', async () => {
  const customer = await Customer.enter('/restaurant/booking/add?bid=4', { member: true })
  await customer.tap('请选择餐桌')
  await customer.sees('请选择日期时间')
  await customer.tap('请选择时间')
  await customer.tap(/^今天/)
  await customer.tap('1人')
  await customer.tap('5人')
  await customer.fill('姓名', '周小舟')
  await customer.fill('手机号', '13800000001')

  // What was entered is still there another time.
  await customer.open('/restaurant/booking/add?bid=4')
  await customer.sees(/^今天/)
  await customer.tap('请选择餐桌')
  await customer.sees('座位不足')
  await customer.tap('A02')
  // The booking reaches the server and only its answer is lost, so the page has to find out by
  // itself that it succeeded.
  await customer.next('ApiRestaurantBooking/add', 'lost after arrival')
  await customer.tap('提交预定')
  await customer.sees('预定成功')
  await customer.confirm()
  await customer.arrives(/^\/restaurant\/booking\/detail\?id=/)
  await customer.sees('A02')
  const { datalist } = await customer.ask('ApiRestaurantBooking/orderlist')
  // Matching an array also compares its length: the new booking and the one for A01 make two, and
  // a second booking of A02 would make three.
  expect(datalist).toMatchObject([{ renshu: 5, linkman: '周小舟', tableName: 'A02' }, { tableName: 'A01' }])

  await customer.back()
  await customer.tap('提交预定')
  await customer.sees('请选择时间')
})

it('asks for the deposit of a large room', async () => {
  const customer = await Customer.enter('/restaurant/booking/add?bid=4', { member: true })
  await customer.tap('请选择时间')
  await customer.tap(/^明天 12/)
  await customer.fill('姓名', '周小舟')
  await customer.fill('手机号', '13800000001')
  await customer.tap('请选择餐桌')
  await customer.tap('听雨轩')
  await customer.sees('定金 ￥50')
  expect(customer.sent('ApiRestaurantBooking/tableList')?.time).toMatch(/^\d+-\d+-\d+ 12:/)
  await customer.tap('提交预定')
  await customer.confirm()
  await customer.arrives(/^\/pagesExt\/pay\/pay\?id=/)
})

it('goes on to the dishes at the restaurant of the operator', async () => {
  const customer = await Customer.ready({ member: true })
  const form = { timeArr: [{ title: '今晚', value: '18:00' }], table: { name: '靠窗' }, is_book_order: 1 }
  // Must be set before the page opens, since opening it is what asks for the form. The same
  // address later takes the booking, which gets its own answer with id 7, the bookid in the final
  // address.
  await customer.next('ApiRestaurantBooking/add', { status: 1, ...form })
  await customer.open('/restaurant/booking/add?tableId=9')
  await customer.tap('请选择时间')
  await customer.tap('今晚')
  await customer.fill('姓名', '周小舟')
  await customer.fill('手机号', '13800000001')
  await customer.next('ApiRestaurantBooking/add', { status: 1, msg: '预定成功', id: 7 })
  await customer.tap('提交预定')
  await customer.arrives('/restaurant/shop/index?tableId=9&isbook=1&renshu=1&bookid=7&bid=0')
})
