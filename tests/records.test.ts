/*
 * Fills in two forms whose content must reach the server once: a prescription for glasses, and a
 * parcel of finished pieces. Both first try something the form has to turn down, then correct it
 * and go on.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('glasses are made to a prescription that was written on the way', async () => {
  const customer = await Customer.enter('/pages/shop/product?id=46', { member: true })
  await customer.tap('立即购买')
  // Matches only the element that says nothing but this, so a longer prompt on the page isn't
  // tapped by mistake.
  await customer.tap(/^请选择$/)
  await customer.tap('添加档案')
  await customer.fill('请输入档案名称', '开车用')
  await customer.tap('远视')
  await customer.press('右眼 球镜(Sph) 0.00')
  await customer.tap('确定')
  await customer.tap('保存')
  await customer.sees('请先阅读并同意用户信息授权协议')
  await customer.screen.getByRole('checkbox', { name: '我已阅读并同意' }).tap()
  await customer.tap('保存')
  // Back among the records, the new one is put to use, and the product page must then show its
  // name.
  await customer.tap('正在使用')
  await customer.sees('更换')
  await customer.sees('开车用')
  // The attempt without consent was stopped on the page, so only the second tap sent anything.
  expect(customer.countOf('ApiGlass/save')).toBe(1)
})

it('what has been finished at home is sent back piece by piece', async () => {
  const customer = await Customer.enter('/pagesExt/order/orderlist?st=3', { member: true })
  await customer.tap(/^回寄$/)
  await customer.fill('请输入快递公司', '青鸟速递')
  await customer.fill('请输入快递单号', 'QN1')
  await customer.fill('回寄数量', '7')
  await customer.tap('提交')
  // The limit is 6, so 7 is turned down and the form stays open with its other fields filled.
  await customer.sees('最多可回寄6件')
  await customer.fill('回寄数量', '2')
  // Set only after the refused attempt, so that it meets the valid submission of 2 pieces.
  await customer.next('ApiOrder/hand', 'lost after arrival')
  await customer.tap('提交')
  await customer.tap('查看回寄')
  await customer.sees('共2件')
  await customer.sees('￥24.00')
  // The form was asked for once, and sent once.
  expect(customer.countOf('ApiOrder/hand')).toBe(2)
})
