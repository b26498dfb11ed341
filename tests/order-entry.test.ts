import { expect, it } from 'vitest'
import { Customer } from './customer'

/** The staff with the page open that knows the customer, and the customer's id. */
async function atTheCounter(link: string) {
  const customer = await Customer.enter('/pages/my/usercenter', { member: true })
  const { mid } = await customer.ask('ApiMy/getmemberinfo')
  const staff = await Customer.enter(link + mid, { staff: 'admin' })
  return { customer, staff, mid }
}

it('orders once for a member, at the price agreed on, whatever becomes of the answer', async () => {
  const { customer, staff, mid } = await atTheCounter('/admin/order/dkorder?mid=')
  await staff.tap('提交订单')
  await staff.sees('请先选择地区')
  await staff.fill('请输入联系人', '林&晓#夏')
  await staff.tap('到店自提')
  await staff.tap('添加商品')
  await staff.tap(/马克杯/)
  await staff.tap('确定')
  await staff.sees('合计')
  await staff.tap('去结算')
  await staff.arrives(/^\/admin\/order\/dkorder\?mid=/)
  expect(await staff.front.getByPlaceholder('请输入联系人').inputValue()).toBe('林&晓#夏')
  await staff.fill('请输入单价', '30.5')
  await staff.next('ApiAdminOrderlr/createOrder', 'lost after arrival')
  await staff.tap('提交订单')
  await staff.sees('下单成功！')
  await staff.tap('完成')
  await staff.tap('提交订单')
  await staff.sees('请添加商品')
  expect(staff.countOf('ApiAdminOrderlr/createOrder')).toBe(1)
  expect(staff.sent('ApiAdminOrderlr/createOrder')).toMatchObject({
    mid,
    totalprice: '30.50',
    linkman: '林&晓#夏',
  })

  await customer.open('/pagesExt/order/orderlist')
  await customer.sees(/30\.50/)
})
