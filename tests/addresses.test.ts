/*
 * Walks through the pages for addresses and vehicles as a member would, against answers that a
 * test can set beforehand. An answer set with next has to be in place before the tap or the
 * opening that asks for it. The cases cover a lost answer, a refusal, an empty list and an
 * incomplete form.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('keeps addresses, fills them from a pasted text and makes the tapped one the default', async () => {
  const customer = await Customer.enter('/pagesB/address/address?type=0', { member: true })
  await customer.tap('添加地址')
  await customer.front.locator('textarea').fill('周小舟 13900001111 广东省深圳市南山区科技园 5 栋 1201')
  await customer.tap('识别')
  await customer.sees('识别完成')
  expect(await customer.front.getByPlaceholder('请输入姓名').inputValue()).toBe('周小舟')
  // The address reaches the server but the answer doesn't come back. The page must still report
  // success, and without sending it twice.
  await customer.next('ApiAddress/addressadd', 'lost after arrival')
  await customer.tap('保存')
  await customer.sees('保存成功')
  await customer.arrives('/pagesB/address/address?type=0')
  // It was asked for once, and sent once.
  expect(customer.countOf('ApiAddress/addressadd')).toBe(2)
  await customer.tap('林晓夏')
  await customer.front.locator('.card').filter({ hasText: '林晓夏' }).getByText('默认地址').waitFor()

  await customer.next('ApiAddress/setdefault', 'refused')
  await customer.tap('周小舟')
  await customer.sees('暂时不行')
  // After the refusal the card must still offer to become the default, not show a change that
  // never happened.
  await customer.front.locator('.card').filter({ hasText: '周小舟' }).getByText('设为默认').waitFor()
})

it('uses an address for the order that it was added for', async () => {
  const customer = await Customer.enter('/pagesB/shop/buy?prodata=38,3801,1', { member: true })
  await customer.tap('林晓夏')
  await customer.tap('添加地址')
  await customer.front.locator('textarea').fill('周小舟 13900001111 广东省深圳市南山区科技园 5 栋 1201')
  await customer.tap('识别')
  await customer.tap('保存')
  // The start alone is matched, so the query may differ from the one the page was opened with.
  await customer.arrives(/^\/pagesB\/shop\/buy/)
  await customer.sees('周小舟')
})

it('leads a member without addresses to the form and back to who asked', async () => {
  const customer = await Customer.ready({ member: true })
  // The empty list makes the page move on to the form; type goes along in its link.
  await customer.next('ApiAddress/address', { status: 1, data: [] })
  await customer.open('/pagesB/address/address?fromPage=buy&type=1')
  await customer.arrives('/pagesB/address/addressadd?type=1')
  await customer.tap('保存')
  await customer.sees('请选择位置')
})

it('keeps vehicles with their plates', async () => {
  const customer = await Customer.enter('/pagesA/yuyuecar/car', { member: true })
  await customer.arrives('/pagesA/yuyuecar/caradd?type=0')
  await customer.tap('请输入车牌')
  const keyboard = customer.screen.locator('.plate-keyboard')
  // Keys are tapped one by one, in the order of the plate.
  for (const key of '浙A12345') await keyboard.getByText(key, { exact: true }).last().tap()
  await keyboard.getByText('完成').tap()
  // Saving too early is deliberate: a plate alone must be turned down before the other fields are
  // filled.
  await customer.tap('保存')
  await customer.sees('请填写完整信息')
  await customer.tap('请选择车型')
  await customer.tap('轿车')
  await customer.fill('请输入颜色', '白色')
  await customer.fill('请输入姓名', '周小舟')
  await customer.fill('请输入手机号', '13900001111')
  await customer.tap('保存')
  await customer.sees('保存成功')
  await customer.open('/pagesA/yuyuecar/car')
  await customer.sees('浙A12345.白色.轿车')
})
