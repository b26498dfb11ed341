/*
 * Lets staff place orders and book money for a member whose own page is open at the same time.
 * atTheCounter opens both pages and puts the member's id at the end of the link for the staff. Two
 * of the tests then check the outcome on the member's side as well as in the requests that were
 * sent.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

/** A customer, and the staff with the page open that knows them. */
async function atTheCounter(link: string) {
  const customer = await Customer.enter('/pages/my/usercenter', { member: true })
  const { id: mid, tel } = (await customer.ask('ApiMy/getmemberinfo')).data as { id: number; tel: string }
  const staff = await Customer.enter(link + mid, { staff: 'admin' })
  return { customer, staff, mid, tel }
}

it('staff order once for a member, at the price agreed on, though the answer gets lost', async () => {
  const { customer, staff, mid, tel } = await atTheCounter('/admin/member/index?type=dkorder&for=')
  await staff.fill('输入昵称/姓名/手机号搜索', tel)
  await staff.pressEnter()
  await staff.sees('共1人')
  await staff.tap(/^选择$/)
  // The & and # would cut the name short if it went into an address unescaped.
  await staff.fill('请输入联系人', '林&晓#夏')
  await staff.tap('提交订单')
  await staff.sees('请先选择地区')
  await staff.tap('到店自提')
  await staff.tap('添加商品')
  await staff.tap(/马克杯/)
  await staff.tap('确定')
  await staff.sees('合计')
  await staff.tap('去结算')
  await staff.arrives(/^\/admin\/order\/dkorder\?mid=/)
  await staff.fill('请输入单价', '30.5')
  await staff.tap('添加商品')
  await staff.tap('去结算')
  await staff.arrives(/^\/admin\/order\/dkorder\?mid=/)

  // What has been agreed on outlasts the app's run.
  await staff.sees('￥30.50')
  await staff.screen.reload()
  await staff.sees('￥30.50')
  // A colleague is at work on the same cart.
  await staff.ask('ApiAdminOrderlr/addcart', { proid: 1, ggid: 101, num: 1, mid })
  // The colleague's piece makes two at 30.50, hence 61.00. This first tap must only report the
  // change, the second one sends the order, and the third finds the cart empty, so createOrder is
  // counted once.
  await staff.tap('提交订单')
  await staff.sees(/内容已更新/)
  await staff.next('ApiAdminOrderlr/createOrder', 'lost after arrival')
  await staff.tap('提交订单')
  await staff.tap('完成')
  await staff.tap('提交订单')
  await staff.sees('请添加商品')
  expect(staff.countOf('ApiAdminOrderlr/createOrder')).toBe(1)
  const sent = { mid, linkman: '林&晓#夏', totalprice: '61.00' }
  await expect.poll(() => staff.sent('ApiAdminOrderlr/createOrder')).toMatchObject(sent)
  await customer.open('/pagesExt/order/orderlist')
  await customer.sees(/61\.00/)
})

it('a saved address, or one for this order alone, fills the order', async () => {
  const { staff } = await atTheCounter('/admin/order/dkorder?mid=')
  await staff.tap('常用地址')
  await staff.tap(/文三路/)
  await staff.sees('浙江省 杭州市 西湖区')
  // Without saved addresses the same tap offers a form, where a pasted line is split into its
  // parts.
  await staff.next('ApiAdminOrderlr/address', { status: 1, data: [] })
  await staff.tap('常用地址')
  await staff.fill('地址信息', '张三 13812345678 浙江省杭州市滨江区江南大道 5 号')
  await staff.tap('识别')
  await staff.sees('识别完成')
  await staff.tap(/^确定$/)
  await staff.sees('浙江省 杭州市 滨江区')
})

it('staff top up once, are asked with name and sum, and a refusal changes nothing', async () => {
  const { customer, staff } = await atTheCounter('/admin/member/detail?mid=')
  const enter = async (deed: string, hint: string, amount: string) => {
    await staff.tap(deed)
    await staff.fill(hint, amount)
    await staff.confirm()
  }
  await enter('充值', '请输入充值金额', '0')
  await staff.sees('请输入大于0的数')
  await staff.confirm()
  await staff.fill('请输入充值金额', '100')
  await staff.confirm()
  await staff.sees(/充值 ￥100\.00/)
  await staff.next('ApiAdminMember/recharge', 'lost after arrival')
  await staff.confirm()
  await staff.sees('600.00')
  await customer.sees('门店充值')

  await enter('消费', '请输入消费金额', '12.5')
  await staff.next('ApiAdminMember/recharge', 'refused')
  await staff.confirm()
  await staff.sees('暂时不行')
  await staff.sees('600.00')
  // One request for the top-up and one for the refused payment: neither the sum of 0 nor the lost
  // answer has led to another. Spending 12.5 goes to the same endpoint as -12.5.
  expect(staff.countOf('ApiAdminMember/recharge')).toBe(2)
  expect(staff.sent('ApiAdminMember/recharge')).toMatchObject({ rechargemoney: -12.5, type: 'consume' })
})
