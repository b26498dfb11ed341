import { expect, it } from 'vitest'
import { Customer } from './customer'

const receiver = {
  type: 1,
  name: '周小舟',
  tel: '13900001111',
  area: '浙江省杭州市滨江区',
  address: '星光路 20 号',
  latitude: 30.2041,
  longitude: 120.2063,
}

/** With both addresses filled in: where the customer stands, completed by a contact, and one of the address book. */
async function withAddresses(): Promise<Customer> {
  const customer = await Customer.ready({ member: true })
  await customer.ask('ApiAddress/addressadd', receiver)
  await customer.standsAt(30.2575, 120.1608)
  await customer.open('/pagesExt/paotui/index')
  await customer.tap('请填写联系人')
  await customer.fill('请输入姓名', '林晓夏')
  await customer.fill('请输入手机号', '13800001111')
  await customer.tap('保存并使用')
  await customer.sees('林晓夏 13800001111')
  await customer.tap('请选择收件地址')
  await customer.tap('周小舟')
  await customer.sees('周小舟 13900001111')
  return customer
}

it('shows the price of what is filled in, also when an older one arrives late', async () => {
  const customer = await withAddresses()
  const first = await customer.sees(/￥\d+/)
  const late = await customer.hold('ApiPaotui/count_price')
  await customer.fill('小费', '3')
  await customer.fill('小费', '5')
  await expect.poll(() => customer.front.locator('.price').textContent()).not.toBe(first)
  const shown = await customer.front.locator('.price').textContent()
  await late()
  expect(await customer.front.locator('.price').textContent()).toBe(shown)
})
