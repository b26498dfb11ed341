/*
 * Buys two kinds of packages from the page where they are offered, and asks for a refund of one
 * bought before. Both purchases end in payAndReceive, which starts at a filled checkout and goes
 * by way of the cashier to the review. The pattern handed to it tells which of the two order pages
 * the payment has to lead to.
 */
import { it } from 'vitest'
import { Customer } from './customer'

/** From the checkout to the order, which its merchant takes on whenever somebody looks. */
async function payAndReceive(customer: Customer, orderpage: RegExp) {
  await customer.tap('提交订单')
  await customer.arrives(/^\/pagesExt\/pay\/pay\?id=/)
  await customer.tap('余额支付')
  await customer.tap('立即支付')
  await customer.confirm()
  await customer.arrives(orderpage)
  await customer.sees('我们会尽快为您发货')
  // The address is kept because 查看物流 leads away from the order. Opening it again also loads the
  // order anew, which lets the merchant take it on.
  const order = customer.place
  await customer.open(order)
  await customer.tap('查看物流')
  await customer.sees('快递公司：青鸟速递')
  await customer.open(order)
  await customer.tap('确认收货')
  await customer.confirm()
  await customer.tap('去评价')
  // Counted from 0, so this is the fifth choice.
  await customer.front.getByRole('radio').nth(4).tap()
  await customer.fill('您的评价', '一套都齐了')
  await customer.tap('确定')
  await customer.sees('查看评价')
}

it('finds a set meal, buys it with points, follows and receives it, and reviews its parts', async () => {
  const customer = await Customer.enter('/pages/index/index?id=8', { member: true })
  await customer.tap('组合套餐')
  await customer.tap('茶桌入门套餐')
  await customer.tap('查看详情')
  await customer.sees(/手工桂花糕.*×2/)
  await customer.press('关闭')
  await customer.tap('立即购买')
  await customer.sees('礼包数量')
  await customer.press('使用积分抵扣')
  await customer.sees('407')
  await payAndReceive(customer, /^\/pagesA\/taocan\/orderdetail\?id=/)
  await customer.open('/pagesA/taocan/commentlist?proid=2')
  await customer.sees('一套都齐了')
})

it('orders what a pupil needs, once the address says who that is', async () => {
  const customer = await Customer.enter('/pages/index/index?id=8', { member: true })
  await customer.tap('学生套餐')
  await customer.tap('一年级新生文具包')
  // A tap on the required pencils must not remove them from the choice.
  await customer.press(/彩色铅笔/)
  await customer.sees('此商品必须选择不能取消')
  await customer.tap('全选')
  await customer.sees('67')
  await customer.tap('确定')
  await customer.sees('(运费:6.00)')
  await customer.tap('提交订单')
  // The first try must stop here: the address names no pupil yet, and it is completed below before
  // payAndReceive taps 提交订单 again.
  await customer.sees('请在收货地址中填写学生姓名和学校')
  await customer.tap('林晓夏')
  await customer.press('编辑')
  await customer.fill('请输入学生姓名', '林小树')
  for (const [level, choice] of [
    ['请选择区域', '滨江区'],
    ['请选择学校', '闻涛小学'],
    ['请选择学生年级', '一年级'],
    ['请选择学生班级', '3 班'],
  ]) {
    await customer.tap(level)
    await customer.tap(choice)
  }
  await customer.tap('保存')
  await customer.tap('林晓夏')
  await customer.sees('滨江区 闻涛小学 一年级 3 班')
  await payAndReceive(customer, /^\/pagesC\/productthali\/orderdetail\?id=/)
})

it('asks for the money of a package back', async () => {
  const customer = await Customer.enter('/pages/index/index?id=8', { member: true })
  await customer.tap('学生订单')
  await customer.tap('林小树')
  await customer.sees('发货信息：到校领取')
  await customer.tap('申请退款')
  await customer.fill('退款原因', '学校已经发了')
  await customer.tap('确定')
  await customer.sees('审核中,￥68.90')
})
