/*
 * Redeems one voucher from the choice of the store to the order list. A code that is too short is
 * refused first, then a good one is bought while its answer gets lost.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('redeems a voucher once, for the chosen specification', async () => {
  // Seven random digits and a closing 0, such as 48120930, so that a run doesn't meet a code that
  // an earlier one has used up.
  const code = String(Math.random()).slice(2, 9) + '0'
  const customer = await Customer.enter('/pagesA/douyin_groupbuy/index', { member: true })
  await customer.tap('切换门店')
  await customer.tap(/运河店/)
  await customer.sees(/运河店/)
  for (const typed of ['12', code]) {
    if (typed === '12') await customer.tap('继续验券')
    await customer.fill('请输入抖音兑换码', typed)
    await customer.tap(/^确定$/)
    if (typed === '12') {
      await customer.sees(/券码不存在/)
      await customer.confirm()
    }
  }
  await customer.tap('确定兑换')
  await customer.sees('请选择规格')
  await customer.tap('请选规格')
  await customer.tap(/^确定$/)
  await customer.sees('重选规格')
  await customer.tap('确定兑换')
  await customer.sees('兑换门店')
  await customer.next('ApiDouyinGroupbuy/buy', 'lost after arrival')
  await customer.tap('立即兑换')
  await customer.arrives(/^\/pagesExt\/order\/orderlist/)
  expect(await customer.ask('ApiDouyinGroupbuy/checkcode', { code })).toMatchObject({ status: 0 })
  await customer.back()
  await customer.sees('继续验券')
  await customer.seesNo('重选规格')
})
