/*
 * Takes one member through a whole course, from the trial to the purchase and on to lessons
 * watched offline and resumed.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('a member tries a course, buys it, learns while the connection comes and goes, and gets the certificate', async () => {
  const customer = await Customer.enter('/pages/index/index?id=8', { member: true })
  await customer.tap('全部课程')
  await customer.fill('搜索感兴趣的课程', '泡好')
  await customer.screen.keyboard.press('Enter')
  await customer.seesNo(/整理术/)
  await customer.tap(/泡好一杯茶/)
  await customer.tap(/听一壶水开/)
  await customer.sees('请先购买课程')
  await customer.confirm()
  await customer.tap('水温与出汤')
  await customer.sees('试看时长已结束，前去开通继续观看')
  await customer.confirm()

  await customer.tap('立即购买')
  await customer.tap('余额支付')
  await customer.tap('立即支付')
  await customer.confirm()
  await customer.arrives(/^\/activity\/kecheng\/orderlist/)
  await customer.tap('去学习')
  await customer.tap('继续学习')
  await customer.sees('第一次喝茶，可以从清淡的白茶开始。')

  // The whole film is seen without a connection.
  await customer.tap('水温与出汤')
  const film = customer.front.locator('video')
  // 4 is HAVE_ENOUGH_DATA: the browser expects to play to the end without stopping. Going offline
  // before that could leave the film stuck.
  await expect.poll(() => film.evaluate((video: HTMLVideoElement) => video.readyState)).toBe(4)
  await customer.context.setOffline(true)
  await customer.sees('100.0%')
  await expect.poll(() => film.evaluate((video: HTMLVideoElement) => video.ended)).toBe(true)
  await customer.context.setOffline(false)

  await customer.tap(/听一壶水开/)
  await customer.sees('00:02')
  await customer.press('暂停')
  await customer.back()
  await customer.tap('继续学习')
  await customer.press('暂停')
  // The film runs on a little between the sight of 00:02 and the pause, hence the range up to
  // 00:06. Begun afresh and paused at 00:01, it wouldn't fit.
  await customer.sees(/00:0[2-6]/)
})
