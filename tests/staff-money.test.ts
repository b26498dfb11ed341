/*
 * Follows money that staff pay out or give back, and checks both sides: the page they work on and
 * what the member or merchant sees afterwards. Answers are refused, lost or replaced just before a
 * tap, as that is where a payment could be made twice or not at all. A refusal has to allow
 * another try, while a lost answer has to end as done. The last walk logs in again midway, to see
 * whose withdrawal goes on.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

/**
 * The name is asked from the server, as staff search by it to find this member among the others.
 */
const nameOf = async (member: Customer) =>
  ((await member.ask('ApiMy/memberCode')).userinfo as { nickname: string }).nickname

it('staff pay out what a member withdraws, once, and give back what they refuse', async () => {
  const member = await Customer.ready({ member: true })
  // Two withdrawals, told apart by their amounts: 60 is paid out and 50 refused.
  await member.ask('ApiMy/withdraw', { money: 60, paytype: '微信钱包' })
  await member.ask('ApiMy/withdraw', { money: 50, paytype: '微信钱包' })
  const staff = await Customer.enter('/admin/finance/index', { staff: 'admin' })
  await staff.tap(/^\d+ ?余额/)
  await staff.fill('输入会员昵称搜索', await nameOf(member))
  await staff.pressEnter()
  // Once another member has gone, the search has taken hold and the next tap can't hit somebody
  // else's row.
  await staff.seesNo('会员0002')
  await staff.tap('提现金额：60.00元')

  await staff.next('POST ApiAdminFinance/withdrawdetail', 'refused')
  await staff.tap('审核通过')
  await staff.confirm()
  await staff.sees('暂时不行')
  await staff.tap('审核通过')
  await staff.confirm()
  await staff.sees('已审核')
  await staff.next('POST ApiAdminFinance/withdrawdetail', 'lost after arrival')
  // Anchored, with room for a blank on either side, so it finds the button but not 已打款.
  await staff.tap(/^ ?打款 ?$/)
  await staff.confirm()
  await staff.sees('已打款')
  await staff.seesNo(/^ ?打款 ?$/)

  await staff.back()
  await staff.seesNo('提现金额：60.00元')
  await staff.tap('提现金额：50.00元')
  await staff.tap('驳回')
  await staff.fill('会员将看到驳回原因', '请先完成实名认证')
  await staff.confirm()
  await staff.sees('已驳回')

  await member.open('/pagesExt/money/moneylog?st=2')
  await member.sees('已打款')
  await member.sees(/请先完成实名认证/)
  await member.open('/pagesExt/money/withdraw')
  // Only the 60 is gone for good: 500 less 60 and 50 is 390, and the refused 50 brings it back to
  // 440.
  await member.sees('440.00')
})

it('staff give back a payment at the till once, whatever becomes of the answer', async () => {
  const member = await Customer.ready({ member: true })
  await member.ask('ApiMaidan/maidanlog', { st: 0, pagenum: 1 })
  const staff = await Customer.enter('/adminExt/order/maidanlog', { staff: 'admin' })
  await staff.fill('输入用户昵称或订单号搜索', await nameOf(member))
  await staff.pressEnter()
  await staff.tap('￥36.00')
  await staff.tap(/^ ?退款 ?$/)
  await staff.tap(/^确定$/)
  await staff.sees('请正确填写退款金额')
  await staff.tap('全部')
  await staff.press('关闭')
  // The form is closed and opened again without a new amount. The 36.00 sent below shows that it
  // kept the one filled in by 全部.
  await staff.tap(/^ ?退款 ?$/)
  await staff.next('ApiAdminMaidan/maidanrefund', 'lost after arrival')
  // Two quick clicks while the answer gets lost: there must still be one refund.
  await staff.front.page().getByRole('button', { name: '确定' }).dblclick()
  await staff.sees('退款成功')
  await staff.seesNo(/^ ?退款 ?$/)
  expect(staff.countOf('ApiAdminMaidan/maidanrefund')).toBe(1)
  expect(staff.sent('ApiAdminMaidan/maidanrefund')).toMatchObject({ money: '36.00' })
  await member.open('/pagesB/maidan/maidanlog?st=2')
  await member.sees('已退￥36.00')
})

it('a merchant has its money paid out to an account that it enters on the way', async () => {
  const staff = await Customer.enter('/admin/finance/bwithdraw', { staff: 'noodles' })
  await staff.fill('请输入提现金额', '20')
  await staff.tap('支付宝')
  await staff.tap('立即提现')
  await staff.sees('请先设置支付宝户名')
  await staff.confirm()
  await staff.fill('请输入支付宝实名', '陈小面')
  await staff.fill('请输入手机号或邮箱', '13900000001')
  await staff.tap('保存')
  // The answer names its page as txset alone, and the app has to find it beside the current one,
  // at /admin/finance/txset.
  await staff.next('POST ApiAdminFinance/bwithdraw', { status: 0, msg: '请先核对账户', url: 'txset' })
  await staff.tap('立即提现')
  await staff.sees('请先核对账户')
  await staff.confirm()
  await staff.arrives('/admin/finance/txset')
  await staff.back()
  // Nothing is typed again after coming back, so the amount of 20 has to be still there.
  await staff.tap('立即提现')
  await staff.arrives('/admin/finance/index')
  await staff.follow('/admin/finance/bwithdrawlog')
  await staff.sees('20.00元')
  expect(staff.sent('ApiAdminFinance/bwithdraw')).toMatchObject({ money: 20, paytype: '支付宝' })
})

it('what one account has tapped is done for no other', async () => {
  const staff = await Customer.enter('/admin/index/login', { member: true })
  const logIn = async (account: string) => {
    await staff.fill('请填写登录账号', account)
    await staff.fill('请填写登录密码', 'demo')
    await staff.tap(/^登录$/)
  }
  await logIn('tea')
  await staff.arrives('/admin/index/index')
  // Each turn is sent to the login in the middle of a withdrawal. When tea returns, it goes on to
  // the page that follows a withdrawal. When noodles logs in instead, it gets the start page and
  // tea's withdrawal is left alone.
  for (const [account, next] of [
    ['tea', '/admin/finance/index'],
    ['noodles', '/admin/index/index'],
  ]) {
    await staff.follow('/admin/finance/bwithdraw')
    await staff.fill('请输入提现金额', '11')
    await staff.next('ApiAdminFinance/bwithdraw', { status: -10 })
    await staff.tap('立即提现')
    await staff.arrives(/^\/admin\/index\/login/)
    await logIn(account)
    await staff.arrives(next)
  }
  await staff.follow('/admin/finance/bwithdraw')
  await staff.sees('立即提现')
  expect(staff.asked.filter(({ data }) => data.money)).toHaveLength(1)
})
