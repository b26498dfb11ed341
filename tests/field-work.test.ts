/*
 * Covers the work of staff who go to customers: taking a job, working through it, drawing the pay,
 * resting, and applying to join. Where two people matter, each has an own Customer and they affect
 * each other only through the server. Faults are set with next shortly before the tap that
 * triggers the request, so the order of these lines decides which request is hit. The job at home
 * and the wallet's sum aren't created here, so the server's data must hold them.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

const home = '平海路 21 号 3 单元 602'

it('somebody of the staff takes a job, asks for more, finishes it and withdraws the pay', async () => {
  const worker = await Customer.ready({ member: true })
  await worker.standsAt(30.25, 120.16)
  await worker.open('/pages/my/usercenter')
  await worker.tap('服务接单')
  // Rests on the position set above. The pattern wants one decimal and a unit, as in 您到顾客 0.8km.
  await worker.sees(/^您到顾客 \d+\.\d(km|m)$/)

  await worker.tap(home)
  await worker.tap('抢单')
  // The answer gets lost, but the job is taken.
  await worker.next('ApiYuyueWorker/qiangdan', 'lost after arrival')
  await worker.confirm()
  await worker.tap('联系顾客')
  await worker.press('导航')
  // Starts to wait before the tap and is awaited after it; begun later, it could miss the new
  // page.
  const map = worker.context.waitForEvent('page')
  await worker.tap('导航到用户')
  await (await map).close()

  await worker.back()
  await worker.tap('订单')
  await worker.tap('补差价')
  await worker.confirm()
  await worker.sees('请输入金额')
  // No amount has been entered yet. The count of 1 below shows that confirming the empty field
  // sent nothing, and that the lost answer led to no second request.
  await worker.confirm()
  await worker.fill('请输入金额', '30')
  await worker.next('ApiYuyueWorker/addmoney', 'lost after arrival')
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
  // The start of the sum at the end: 322.00 less the 300 drawn leaves 22.00.
  await worker.sees('322.00')
  await worker.tap('支付宝')
  await worker.fill('请输入提现金额', '300')
  await worker.tap('立即提现')
  await worker.sees('请先设置支付宝账号')
  await worker.confirm()
  await worker.fill('支付宝账号', '13700000301')
  await worker.tap('保存')
  await worker.arrives('/activity/yuyue/withdraw')
  // After the detour to the account page the way of payment is chosen again, but the amount is not
  // typed again. The 300 must have been kept, or the balance at the end would not come out.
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
  // Both phones open the question before either confirms it, so both act on a job that still
  // looked free.
  await slow.tap(home)
  await slow.tap('抢单')
  await fast.tap(home)
  await fast.tap('抢单')
  // The list in which the job stands comes only when it is asked for again.
  await fast.next('ApiYuyueWorker/qiangdan', 'lost after arrival')
  await fast.next('ApiYuyueWorker/orderlist', 'lost')
  await fast.confirm()
  await fast.sees('抢单成功')
  await fast.tap('我已出发')
  // This phone still shows the old question, so only the server's answer can tell it that the job
  // is gone.
  await slow.confirm()
  await slow.sees('手慢了，订单已被抢走')
  await slow.arrives('/activity/yuyue/dating')
})

it('a booking that has just been paid comes to the open hall by itself', async () => {
  const worker = await Customer.enter('/activity/yuyue/dating', { member: true })
  // The hall must have loaded before the booking is made; otherwise the new job could simply be
  // part of the first list.
  await worker.sees(home)
  const customer = await Customer.ready({ member: true })
  // Three days ahead, counted in milliseconds. The sv-SE format gives year-month-day, so
  // 2099-01-05 becomes 01月05日 below, and the fixed time zone keeps the day from depending on the
  // machine.
  const later = new Date(Date.now() + 3 * 86_400_000).toLocaleDateString('sv-SE', {
    timeZone: 'Asia/Shanghai',
  })
  const [, month, day] = later.split('-')
  const { payorderid } = await customer.ask('ApiYuyue/createOrder', {
    buydata: [{ prodata: '4,401,1' }],
    yydate: `${month}月${day}日 10:00`,
    fwtype: 2,
  })
  // The worker's page is not touched from here on; payment alone has to bring the job there.
  await customer.ask('ApiPay/pay', { op: 'submit', orderid: payorderid, typeid: 1 })
  await worker.sees('有新的订单')
  await worker.sees('浙江省杭州市上城区湖滨街道平海路 53 号 2 单元 202')
})

it('who is at rest takes no jobs, and a refused switch stays as it was', async () => {
  const worker = await Customer.enter('/activity/yuyue/my', { member: true })
  await worker.next('ApiYuyueWorker/setpsst', 'refused')
  await worker.press('接单')
  await worker.sees('暂时不行')
  await worker.sees('接单中')
  // The refusal was for one request only, so the same switch now goes through.
  await worker.press('接单')
  await worker.sees('休息中')
})

it('a member applies for the staff, pays the fee, and may work once that is approved', async () => {
  const member = await Customer.enter('/activity/yuyue/apply', { member: true })
  await member.fill('请填写姓名', '周小舟')
  await member.fill('请填写手机号码', '13700000309')
  // Tapped too early on purpose, as the trades depend on the merchant. The pattern is anchored
  // because other fields begin with the same words.
  await member.tap(/^请选择$/)
  await member.sees('请先选择加入商家')
  await member.tap('请选择加入商家')
  await member.tap('平台自营')
  await member.tap(/^请选择$/)
  await member.tap('├ 日常保洁')
  await member.tap('确定')
  await member.tap('请选择省市区')
  for (const region of ['浙江省', '杭州市', '上城区']) await member.tap(region)
  await member.tap('提交申请')
  await member.sees('请选择店铺坐标')
  await member.standsAt(30.25, 120.16)
  await member.tap('请选择坐标')
  await member.tap('确定')
  await member.fill('请输入服务公里数', '5')
  for (const picture of ['avatar-1', 'avatar-2']) {
    await member.upload('上传图片', `demo/pictures/${picture}.svg`)
  }
  await member.fill('请填写登录账号', 'xiaozhou')
  await member.fill('请填写登录密码', '123456')
  await member.fill('请再次填写密码', '123456')
  await member.tap('提交申请')
  await member.sees('请先阅读并同意入驻协议')
  await member.tap('《入驻协议》')
  await member.tap('已阅读并同意')
  // Neither the application arrives nor the question what became of it; nothing has to be entered again.
  await member.next('ApiYuyue/apply', 'lost')
  await member.next('ApiYuyue/apply', 'lost')
  await member.tap('提交申请')
  await member.sees(/可能已经完成/)
  await member.confirm()
  // Sent again just as it stands: the entries must have outlived both lost answers.
  await member.tap('提交申请')
  await member.arrives(/^\/pagesExt\/pay\/pay/)
  await member.tap('余额支付')
  await member.tap('立即支付')
  await member.confirm()
  await member.sees('您已提交申请，请等待审核')

  // No step here approves the application; the test counts on the server having done so by the
  // time the page is opened again.
  await member.open('/activity/yuyue/apply')
  await member.sees('您的申请已通过')
  await member.confirm()
  await member.arrives('/activity/yuyue/my')
})
