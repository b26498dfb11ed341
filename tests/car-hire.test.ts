/*
 * Hires a car and books a seat in a shared ride, each paid from the balance through the shared
 * helper pay. The refund of the first test and the second look at the order in the other build on
 * the order page where pay ends.
 */
import { it } from 'vitest'
import { Customer } from './customer'

/**
 * Expects a filled-in form with its submit button in view, and ends on the page of the paid order,
 * so customer.place holds that order's link afterwards.
 */
async function pay(customer: Customer) {
  await customer.tap('提交订单')
  await customer.arrives(/^\/pagesExt\/pay\/pay/)
  await customer.tap('余额支付')
  await customer.tap('立即支付')
  await customer.confirm()
  await customer.arrives(/^\/carhailing\/orderdetail/)
  await customer.sees('已付款')
}

it('a car is hired for two days once its terms are read, and given back by those of refunds', async () => {
  const customer = await Customer.enter('/pages/index/index?id=8', { member: true })
  await customer.tap('租车 包车')
  await customer.tap('小轿车 自动挡 五座')
  await customer.tap('立即租车')
  await customer.tap('已阅读并同意')
  await customer.press('增加')
  // Two days cost 256.00. The same sum must come back in the link to the refund form and as the
  // amount refunded.
  await customer.sees('￥256.00')
  await customer.tap('提交订单')
  await customer.sees('请选择取车日期')
  await customer.tap('请选择')
  await customer.tap('确定')
  await pay(customer)

  await customer.follow('/carhailing/orderlist')
  // Turned down first, the terms leave the order as it is, so the refund can be asked for again.
  // Agreeing is what leads to the form.
  for (const answer of [/^取消$/, '已阅读并同意']) {
    await customer.tap('申请退款')
    await customer.sees('退款说明')
    await customer.tap(answer)
  }
  await customer.arrives(/^\/carhailing\/refund\?orderid=\d+&price=256.00$/)
  await customer.fill('请输入退款原因', '改天再去')
  await customer.tap('确定')
  await customer.sees('退款审核中')
  await customer.tap('详情')
  await customer.sees('退款中￥256.00')
  // The refund is still running at the first look and done when the page is loaded again.
  await customer.open(customer.place)
  await customer.sees('已退款￥256.00')
})

it('a seat in a shared ride is taken while there are any', async () => {
  const customer = await Customer.enter('/carhailing/classify?cid=2', { member: true })
  for (const [ride, state] of [
    ['周六去莫干山', '满员'],
    ['去乌镇看夜景', '非预约时间'],
  ]) {
    await customer.tap(ride)
    await customer.sees(state)
    await customer.back()
  }
  await customer.tap(/早班拼车/)
  await customer.sees('剩余3个名额')
  await customer.tap('立即预约')
  await pay(customer)
  // It isn't over before it has begun, however often its order is looked at.
  await customer.open(customer.place)
  await customer.sees('已付款')
  await customer.open('/carhailing/product?id=4')
  // One seat of the three has been taken, which leaves 2.
  await customer.sees('剩余2个名额')
})
