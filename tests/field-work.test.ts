import { expect, it } from 'vitest'
import { Customer } from './customer'

const home = '平海路 21 号 3 单元 602'

it('somebody of the staff takes a job, asks for more, finishes it and withdraws the pay', async () => {
  const worker = await Customer.ready({ member: true })
  await worker.standsAt(30.25, 120.16)
  await worker.open('/pages/my/usercenter')
  await worker.tap('服务接单')
  await worker.sees(/^\d+\.\d(km|m)$/)

  await worker.tap(home)
  await worker.tap('抢单')
  // The answer gets lost, but the job is taken.
  await worker.next('ApiYuyueWorker/qiangdan', 'lost after arrival')
  await worker.confirm()
  await worker.tap('联系顾客')
  await worker.press('导航')
  const map = worker.context.waitForEvent('page')
  await worker.tap('导航到用户')
  await (await map).close()

  await worker.back()
  await worker.tap('订单')
  await worker.tap('补差价')
  await worker.confirm()
  await worker.sees('请输入金额')
  await worker.confirm()
  await worker.fill('请输入金额', '30')
  await worker.next('ApiYuyueWorker/addmoney', 'lost after arrival')
  await worker.confirm()
  await worker.sees(/可能已经完成/)
  await worker.confirm()
  await worker.sees('补差价 ￥30.00 待支付')
  expect(worker.countOf('ApiYuyueWorker/addmoney')).toBe(1)

  await worker.tap('我已出发')
  await worker.sees('确定已经出发吗?')
  await worker.confirm()
  await worker.tap('完成服务')
  await worker.confirm()
  await worker.sees('暂无订单')
  await worker.tap('已完成')
  await worker.sees(home)

  await worker.tap('我的')
  await worker.tap('我的钱包')
  await worker.sees('322.00')
  await worker.tap('支付宝')
  await worker.fill('请输入提现金额', '300')
  await worker.tap('立即提现')
  await worker.sees('请先设置支付宝账号')
  await worker.confirm()
  await worker.fill('支付宝账号', '13700000301')
  await worker.tap('保存')
  await worker.arrives('/activity/yuyue/withdraw')
  await worker.tap('支付宝')
  await worker.tap('立即提现')
  await worker.arrives('/activity/yuyue/my')
  await worker.sees('￥22.00')
})

it('two phones want the same job: one gets it, the other is told and sees what is left', async () => {
  const [fast, slow] = [
    await Customer.enter('/activity/yuyue/dating', { member: true }),
    await Customer.enter('/activity/yuyue/dating', { member: true }),
  ]
  await slow.tap(home)
  await slow.tap('抢单')
  await fast.tap(home)
  await fast.tap('抢单')
  await fast.confirm()
  await fast.tap('我已到达')
  await slow.confirm()
  await slow.sees('手慢了，订单已被抢走')
  await slow.arrives('/activity/yuyue/dating')
})

it('who is at rest takes no jobs, and a refused switch stays as it was', async () => {
  const worker = await Customer.enter('/activity/yuyue/my', { member: true })
  await worker.next('ApiYuyueWorker/setpsst', 'refused')
  await worker.press('接单')
  await worker.sees('暂时不行')
  await worker.sees('接单中')
  await worker.press('接单')
  await worker.sees('休息中')
})
