import { expect, it } from 'vitest'
import { Customer } from './customer'

/** The till's own keys: other things on the page may say the same. */
async function key(customer: Customer, amount: string) {
  for (const digit of amount) await customer.front.getByRole('button', { name: digit, exact: true }).tap()
}

it('pays a merchant with a coupon and points, and shows the cashier that it is paid', async () => {
  const customer = await Customer.ready({ member: true })
  await customer.ask('ApiCoupon/getcoupon', { id: 5 })
  await customer.open('/pagesExt/business/clist')
  await customer.tap('在线买单')
  await customer.sees('付款金额')
  await key(customer, '.128.999')
  await customer.press('删除')
  await customer.sees('￥128.90')
  await customer.tap('1张可用')
  await customer.tap('春茶尝鲜券')
  await customer.press('使用积分抵扣')
  await customer.sees('￥106.90')
  await customer.tap(/^付款 ?￥/)
  await customer.tap('余额支付')
  await customer.tap('立即支付')
  await customer.confirm()
  await customer.arrives(/^\/pagesB\/maidan\/maidandetail/)
  await customer.sees('付款成功')
  await customer.sees('￥106.90')
  await customer.tap('全部付款记录')
  await customer.sees('￥106.90')
  expect(customer.sent('ApiMaidan/maidan')).toMatchObject({ bid: '1', money: '128.9', mdid: 4, usescore: 1 })
})

it('pays the store that was chosen, not the nearest, and asks for the money once', async () => {
  const customer = await Customer.ready({ member: true })
  await customer.standsAt(30.3172, 120.1389)
  await customer.open('/pagesB/maidan/pay?bid=0&soundid=7')
  await customer.sees(/运河店/)
  await customer.tap(/运河店/)
  await customer.tap(/钱江店/)
  await key(customer, '20')
  await customer.next('ApiMaidan/maidan', 'lost after arrival')
  await customer.tap(/^付款 ?￥/)
  await customer.sees('网络不给力')
  await customer.tap(/^付款 ?￥/)
  await customer.sees('需支付金额')
  const cashier = customer.place
  await customer.back()
  await customer.sees(/钱江店/)
  await customer.tap(/^付款 ?￥/)
  await customer.arrives(cashier)
  expect(customer.sent('ApiMaidan/maidan')).toMatchObject({ mdid: 3, soundid: '7', money: '20' })
})
