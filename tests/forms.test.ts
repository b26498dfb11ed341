import { expect, it } from 'vitest'
import { Customer } from './customer'

it('keeps the field one types in above keyboard and bar', async () => {
  const customer = await Customer.enter('/pagesB/express/mail', { member: true })
  const field = customer.front.getByPlaceholder('例如：衣物、文件')
  await field.tap()
  await customer.screen.setViewportSize({ width: 375, height: 330 })
  const isCovered = () =>
    field.evaluate((input) => {
      const { left, top, bottom } = input.getBoundingClientRect()
      return [top + 2, bottom - 2].some((y) => document.elementFromPoint(left + 9, y) !== input)
    })
  await expect.poll(isCovered).toBe(false)
})

it('leads to the field that a fault is about and marks it until it is mended', async () => {
  const customer = await Customer.enter('/pagesB/address/addressadd?type=0', { member: true })
  await customer.front.locator('textarea').fill('周小舟 广东省深圳市南山区科技园 5 栋 1201')
  await customer.tap('识别')
  await customer.sees('识别完成')
  await customer.tap('保存')
  await customer.front.locator('.field-row', { hasText: '请填写完整信息' }).getByText('手机号').waitFor()
  await customer.screen.keyboard.type('13900001111')
  await customer.seesNo('请填写完整信息')
  await customer.tap('保存')
  await customer.sees('保存成功')
})

it('a guest finds a form as it was filled in after the login that it needs', async () => {
  const guest = await Customer.enter('/pages/index/index?id=2')
  await guest.fill('怎么称呼您', '周小舟')
  await guest.fill('方便联系您', '13900001111')
  await guest.tap('周六')
  await guest.tap(/^报名$/)
  await guest.logIn()
  await guest.tap(/^报名$/)
  await guest.sees('报名成功')
  expect(guest.sent('ApiForm/formsubmit')).toMatchObject({ form0: '周小舟', form2: '周六' })
})
