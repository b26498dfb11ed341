/*
 * Checks that a member can review a product once: the form insists on a rating, sends the pictures
 * that were kept, and on the next visit shows the review without any means to change it.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

const picture = { name: 'cup.png', mimeType: 'image/png', buffer: Buffer.from('89504e470d0a1a0a', 'hex') }

it('a member reviews a product once and finds the review in the list', async () => {
  const customer = await Customer.enter('/pagesB/shop/commentlist?proid=11', { member: true })
  await customer.press('写评价')
  await customer.tap('确定')
  await customer.sees('请先打分')
  await customer.front.getByRole('radio').nth(3).tap()
  await customer.fill('您的评价', '走起来真的没有声音')
  await customer.upload('上传图片', [picture, { ...picture, name: 'clock.png' }])
  // Two pictures go up and the second is removed, so the request must carry exactly one.
  await customer.front.getByLabel('删除图片').nth(1).tap()
  await customer.tap('确定')
  await customer.arrives('/pagesB/shop/commentlist?proid=11')
  await customer.sees('走起来真的没有声音')
  const sent = customer.asked.filter(({ endpoint }) => endpoint === 'ApiShop/productComment').at(-1)!.data
  // The fourth radio, index 3, stands for a score of 4.
  expect(sent).toMatchObject({ proid: '11', score: 4, content_pic: [expect.stringContaining('/upload/')] })

  await customer.press('写评价')
  await customer.sees('走起来真的没有声音')
  // `count` does not wait, so the review has to be seen first. On a page still loading, these
  // zeros would prove nothing.
  expect(await customer.front.locator('textarea').count()).toBe(0)
  for (const control of ['删除图片', '上传图片'])
    expect(await customer.front.getByRole('button', { name: control }).count()).toBe(0)
  expect(await customer.front.getByText('确定').count()).toBe(0)
})
