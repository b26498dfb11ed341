/*
 * Walks in which two sides meet over a code: one phone shows it, and another that scans it marks
 * the order or coupon as used. Each side is a Customer of its own, and the code is fetched by a
 * direct request and held before the other one's camera. Lost answers are set for the steps that
 * must not count twice. The last test covers a scanner that is closed without a result.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

interface Order {
  id: number
  hexiao_qr: string
}
/**
 * Keeps those orders on the first page of the list that carry a code; one with an empty code is
 * left out. With no such order the list is empty, and the test fails as soon as it reads the code.
 */
const waiting = async (customer: Customer) =>
  ((await customer.ask('ApiOrder/orderlist', { st: '1', pagenum: 1 })).datalist as Order[]).filter(
    ({ hexiao_qr }) => hexiao_qr,
  )

it('the code on a customer’s phone is scanned at the door, once, and the order is complete on both', async () => {
  const customer = await Customer.enter('/pagesExt/order/orderlist', { member: true })
  const [order] = await waiting(customer)
  const staff = await Customer.enter('/admin/index/index', { staff: 'door' })
  await staff.sees('扫码核销')
  // The camera has to show the code before the scanner opens, as the scan runs without a further
  // step.
  await staff.lookAt(order.hexiao_qr)
  await staff.tap('扫码核销')
  await staff.sees('立即核销')
  // The answer gets lost, but the order has been verified.
  await staff.tap('立即核销')
  // Set between the question and its confirmation, so that the loss falls on the confirmed
  // request. The repeat then hears that the order is already verified, and the page has to say
  // that it may have been done.
  await staff.next('ApiAdminHexiao/hexiao', 'lost after arrival', 'confirm')
  await staff.confirm()
  await staff.sees('该订单已核销')
  await staff.confirm()
  await staff.sees(/可能已经完成/)
  await staff.confirm()
  await staff.seesNo('立即核销')
  await customer.open(`/pagesExt/order/detail?id=${order.id}`)
  await customer.sees('订单已完成')
  expect(staff.sent('ApiAdminHexiao/hexiao')).toMatchObject({ type: 'shop' })
})

it('a member applies for a store, is found on the map, verifies at its door and takes the commission out', async () => {
  const runner = await Customer.ready({ member: true })
  await runner.standsAt(30.27, 120.15)
  await runner.open('/pagesA/mendiancenter/my')
  await runner.sees('您还没有门店，请先申请')
  await runner.confirm()
  await runner.fill('请填写门店名称', '小满生活 桥头店')
  await runner.fill('请填写手机号码', '13700000309')
  for (const picture of ['store-lake', 'mug']) {
    await runner.upload('上传图片', `demo/pictures/${picture}.svg`)
  }
  await runner.tap('请选择城市')
  // The province comes first, because its cities can be chosen only after it.
  for (const region of ['浙江省', '杭州市']) await runner.tap(region)
  await runner.tap('提交申请')
  await runner.sees('请输入社区名称')
  await runner.fill('请输入社区名称', '桥头社区')
  await runner.tap('请选择坐标')
  await runner.tap('确定')
  await runner.fill('请填写街道和门牌号', '桥头街 1 号')
  await runner.fill('请填写登录账号', 'qiaotou')
  await runner.fill('请填写登录密码', '123456')
  await runner.fill('请再次填写密码', '123456')
  await runner.next('POST ApiMendianup/apply', 'lost after arrival')
  await runner.tap('提交申请')
  await runner.sees('您已提交申请，请等待审核')
  await runner.follow('/pagesA/mendiancenter/my')
  await runner.sees('小满生活 桥头店')

  const customer = await Customer.enter('/pagesA/mendian/list', { member: true })
  // The tap on the address opens a page of its own. Waiting for it begins beforehand so that it
  // isn't missed, and it is closed again before the walk goes on.
  const map = customer.context.waitForEvent('page')
  await customer.tap('浙江省杭州市桥头街 1 号')
  await (await map).close()
  const { data } = await customer.ask('ApiCoupon/mycoupon', { st: 0, pagenum: 1 })
  // Takes the first coupon that has a code. If there is none, unpacking fails here and not later
  // at the scanner.
  const { hexiaoqr } = (data as { hexiaoqr: string }[]).find(({ hexiaoqr }) => hexiaoqr)!

  await runner.lookAt(hexiaoqr)
  await runner.tap('扫码核销')
  await runner.tap('立即核销')
  await runner.confirm()
  await runner.tap('继续核销')
  await runner.sees(/已使用次数\s*1/)
  await runner.back()
  await runner.tap('核销记录')
  await runner.sees(/手冲咖啡卡/)
  await runner.back()
  await runner.tap(/提现$/)
  await runner.fill('请输入提现金额', '28')
  await runner.next('POST ApiMendianCenter/withdraw', 'lost after arrival')
  await runner.tap('立即提现')
  await runner.arrives('/pagesA/mendiancenter/withdrawlog')
  await runner.sees('提现金额：28.00元')
  // More than one request went out, since the answer to the first was lost.
  expect(runner.countOf('ApiMendianCenter/withdraw')).toBeGreaterThan(1)
})

it('whoever scans nothing closes the scanner, and the page below stays', async () => {
  const customer = await Customer.enter('/pagesExt/lipin/index', { member: true })
  await customer.sees('立即兑换')
  await customer.lookAt('static/img/share.png')
  // Both ways out are tried in turn from the same page. Going back must take away the scanner
  // alone, or the text below would be gone too.
  for (const close of [() => customer.tap('关闭'), () => customer.back()]) {
    await customer.press('扫描兑换码')
    await customer.sees('将二维码或条形码对准镜头')
    await close()
    await customer.seesNo('将二维码或条形码对准镜头')
    await customer.sees('立即兑换')
  }
})
