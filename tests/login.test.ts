/*
 * Walks visitors through the login, registration and password pages in a browser, and checks that
 * they end up where they were stopped with nothing typed lost or handed to somebody else. Many
 * tests begin with stoppedGuest, which leaves a new customer on the login page in front of the
 * checkout, and end with isBackAtCheckout. In between, fill, takeCode and agree act on the page
 * that is open, so their order is the order of a visitor's steps. Special answers from the server
 * are queued with next before the tap or page load that uses them up.
 */
import { describe, expect, it } from 'vitest'
import { Customer } from './customer'

const checkout = '/pagesB/shop/buy?prodata=1,0,1'

/**
 * Takes nine digits after the decimal point, so 0.48372615904 gives 13483726159. A random number
 * keeps one test from meeting the account that another has made.
 */
const newNumber = () => `13${String(Math.random()).slice(2, 11)}`

/** A guest whom the checkout has sent to the login page. */
async function stoppedGuest(): Promise<Customer> {
  const customer = await Customer.enter(checkout)
  await customer.sees('密码登录')
  return customer
}

async function fill(customer: Customer, fields: Record<string, string>) {
  for (const [placeholder, text] of Object.entries(fields))
    await customer.front.getByPlaceholder(placeholder).fill(text)
}

/** Asks for a code and reads it from what the demo says. */
async function takeCode(customer: Customer) {
  // The phone number has to be in its field before this tap. The text that comes back must end
  // with the code, because its last six characters are typed in: 验证码是 204817 gives 204817.
  await customer.tap('获取验证码')
  const told = await customer.sees(/验证码是 \d{6}/)
  await fill(customer, { 请输入验证码: told.slice(-6) })
}

const agree = (customer: Customer) => customer.press('同意协议')

async function isBackAtCheckout(customer: Customer) {
  await customer.arrives(checkout)
  await customer.sees('提交订单')
}

/** A phone with WeChat, Apple's and Google's sign-in. */
async function equip(customer: Customer, system = 'ios') {
  // The function is sent to the browser as text and runs there before the page's own scripts, so
  // it can't reach the variables of this file. That is why system is handed over as an argument.
  await customer.context.addInitScript((system) => {
    const answers: Record<string, unknown> = {
      isInstalled: { installed: true },
      auth: { code: String(Math.random()) },
      initialize: {},
    }
    // Capacitor calls a method announced with this rtype through nativePromise, so the fake below
    // gets to answer it.
    const method = (name: string) => ({ name, rtype: 'promise' })
    const login = ({ provider }: { provider: string }) => ({
      provider,
      result: {
        responseType: 'online',
        idToken: 'token',
        profile: { user: String(Math.random()), id: String(Math.random()) },
      },
    })
    Object.assign(window, {
      CapacitorCustomPlatform: { name: system },
      Capacitor: {
        getPlatform: () => system,
        PluginHeaders: [
          { name: 'CapacitorWechat', methods: ['initialize', 'isInstalled', 'auth'].map(method) },
          { name: 'SocialLogin', methods: ['initialize', 'login'].map(method) },
        ],
        nativePromise: async (_plugin: string, name: string, options: { provider: string }) =>
          name === 'login' ? login(options) : answers[name],
      },
    })
  }, system)
  await customer.open(checkout)
  await customer.sees('密码登录')
}

describe('a visitor stopped at the checkout comes back to it', () => {
  it('with a password, and stays a member over a restart', async () => {
    const customer = await stoppedGuest()
    await fill(customer, { 请输入手机号: newNumber(), 请输入密码: 'demo-secret' })
    // The pattern is tied to both ends because 登录 is also part of 密码登录 and 验证码登录 on the same page.
    await customer.tap(/^登录$/)
    await customer.sees('请先阅读并同意用户注册协议')
    await agree(customer)
    await customer.tap(/^登录$/)
    await isBackAtCheckout(customer)
    await customer.open(checkout)
    await customer.sees('提交订单')
    // Gathers all that the page stored, and its address, into one text, so a single search shows
    // whether the password was kept in either.
    const kept = await customer.screen.evaluate(() => JSON.stringify({ ...localStorage }) + location.href)
    expect(kept).not.toContain('demo-secret')
  })

  it('with a code', async () => {
    const customer = await stoppedGuest()
    await customer.tap('验证码登录')
    await fill(customer, { 请输入手机号: newNumber() })
    await takeCode(customer)
    await agree(customer)
    await customer.tap(/^登录$/)
    await isBackAtCheckout(customer)
  })

  it('by registering, and after a forgotten password', async () => {
    const customer = await stoppedGuest()
    const tel = newNumber()
    await customer.tap('立即注册')
    await customer.sees('注册账号')
    await fill(customer, {
      请输入手机号: tel,
      '6-16位字母数字组合密码': 'first-one',
      再次输入登录密码: 'first-one',
    })
    await takeCode(customer)
    await agree(customer)
    await customer.tap(/^注册$/)
    await isBackAtCheckout(customer)

    // Another guest, who shares only the phone number with the first. Logging in with second-one
    // therefore proves that the server has changed the password.
    const forgetful = await stoppedGuest()
    await forgetful.tap('忘记密码?')
    await forgetful.sees('重置密码')
    await fill(forgetful, {
      请输入手机号: tel,
      '6-16位字母数字组合密码': 'second-one',
      再次输入登录密码: 'second-one',
    })
    await takeCode(forgetful)
    await forgetful.tap(/^确定$/)
    await forgetful.sees('密码登录')
    await fill(forgetful, { 请输入手机号: tel, 请输入密码: 'second-one' })
    await agree(forgetful)
    await forgetful.tap(/^登录$/)
    await isBackAtCheckout(forgetful)
  })

  it('through WeChat, with invitation, nickname and phone', async () => {
    const customer = await stoppedGuest()
    await equip(customer)
    await customer.tap('微信')
    await customer.screen.getByText('已阅读并同意', { exact: true }).tap()
    await customer.sees('请填写邀请码')
    await customer.back()
    await customer.sees('密码登录')
    await customer.tap('微信')
    await customer.sees('请填写邀请码')
    await fill(customer, { 请输入邀请人的邀请码: '8888' })
    await customer.tap(/^确定$/)
    await customer.sees('请设置头像昵称')
    await customer.tap('暂不设置')
    await customer.sees('绑定手机号')
    await fill(customer, { 请输入手机号: newNumber() })
    await takeCode(customer)
    await customer.next('ApiIndex/appwxRegister', 'refused')
    await customer.tap(/^确定$/)
    await customer.sees('暂时不行')
    // The refusal must leave number and code in the form, since neither is entered again.
    await customer.tap(/^确定$/)
    await isBackAtCheckout(customer)
  })

  it.each([
    ['Apple', 'ios', 'ApiIndex/iosRegister', ['暂不设置', '暂不绑定']],
    ['Google', 'android', 'ApiIndex/googleRegister', ['暂不绑定']],
  ])('through %s on %s, registered there in every step', async (way, system, endpoint, skips) => {
    const customer = await stoppedGuest()
    await equip(customer, system)
    await agree(customer)
    await customer.tap(way)
    // Apple's way has two steps to skip and Google's one. However many there are, the registration
    // must be sent once, at the endpoint of that provider.
    for (const skip of skips) await customer.tap(skip)
    await isBackAtCheckout(customer)
    expect(customer.countOf(endpoint)).toBe(1)
  })
})

it.each([
  ['stays for who logs in again', true],
  ['is nobody else’s', false],
])('what was typed before the session ended %s', async (_, isSame) => {
  const customer = await Customer.enter('/pagesExt/my/setbankinfo', { member: true })
  await customer.fill('持卡人', '周小舟')
  await customer.follow('/pagesExt/my/setrealname')
  await customer.fill('请输入姓名', '周小舟')
  const { data } = (await customer.ask('ApiMy/getmemberinfo')) as { data: { tel: string } }
  // The form loads anew after what was done above it.
  await customer.next('ApiMy/setbankinfo', { status: -1, mid: 0 })
  // The tap closes the upper form. The one below loads, gets status -1 as its answer and gives way
  // to the login page.
  await customer.tap('保存')
  await customer.sees('密码登录')
  await fill(customer, { 请输入手机号: isSame ? data.tel : newNumber(), 请输入密码: 'demo' })
  await agree(customer)
  await customer.tap(/^登录$/)
  await customer.arrives('/pagesExt/my/setbankinfo')
  await customer.sees('持卡人')
  expect(await customer.front.getByLabel('持卡人').inputValue()).toBe(isSame ? '周小舟' : '')
})

it('what was typed is nobody else’s whom WeChat logs in at once', async () => {
  const customer = await stoppedGuest()
  await equip(customer)
  await customer.logIn()
  await isBackAtCheckout(customer)
  await customer.follow('/pagesExt/my/setbankinfo')
  for (const field of ['开户银行', '持卡人', '银行卡号']) await customer.fill(field, '6222021234567894321')
  // POST aims the answer at the saving, not at a load of the form from the same endpoint. With
  // authlogin the page signs in through WeChat by itself, and the next answer makes that a member
  // with another mid.
  await customer.next('POST ApiMy/setbankinfo', { status: -1, mid: 0, authlogin: 1 })
  await customer.next('ApiIndex/appwxlogin', { status: 1, msg: '登录成功', mid: 1e6 })
  await customer.tap('保存')
  await expect.poll(() => customer.front.getByLabel('持卡人').inputValue()).toBe('')
})

it('takes an agreement only once it has been read to its end', async () => {
  const customer = await Customer.ready()
  // Queued before the page opens, as the page asks for these settings while loading. A hundred
  // paragraphs make the text too long to show its end without scrolling.
  await customer.next('ApiIndex/login', {
    status: 1,
    logintype_1: 1,
    xystatus: 1,
    xyagree_type: 1,
    xyname: '《用户协议》',
    xycontent: '<p>条款</p>'.repeat(100),
  })
  await customer.open('/pages/index/login')
  const accept = customer.screen.getByText('已阅读并同意', { exact: true })
  await agree(customer)
  await accept.tap()
  await customer.sees('请滑动到底部，阅读完协议！')
  await customer.screen.getByText('条款').last().scrollIntoViewIfNeeded()
  await accept.tap()
  await accept.waitFor({ state: 'detached' })
  expect(await customer.front.getByLabel('同意协议').getAttribute('aria-checked')).toBe('true')
})

it('sends what a new member enters in the operator’s own form', async () => {
  const customer = await Customer.enter('/pages/index/reg?regbid=2')
  const choose = (text: string) =>
    customer.screen.locator('.van-popup').getByText(text, { exact: true }).tap()
  await fill(customer, {
    请输入手机号: newNumber(),
    '6-16位字母数字组合密码': 'secret',
    再次输入登录密码: 'secret',
    请输入姓名: '张三',
  })
  await takeCode(customer)
  await customer.tap(/^注册$/)
  await customer.sees('所在地区 必填')
  await customer.tap('所在地区')
  for (const name of ['浙江省', '杭州市', '西湖区']) await choose(name)
  await customer.tap('露营')
  await customer.tap('从哪里知道我们')
  await choose('路过门店')
  await customer.tap('生日')
  await choose('确定')
  await agree(customer)
  await customer.tap(/^注册$/)
  await customer.arrives('/pages/my/usercenter')
  // Finds the first such request, so a form sent too early, at the tap that was stopped, would be
  // compared and fail.
  const sent = customer.asked.find(({ endpoint }) => endpoint === 'ApiIndex/regsub')
  // Fields that nobody touched are sent as well: form5 as an empty text and form9 as 否. The three
  // choices of the region are joined by commas.
  expect(sent?.data).toMatchObject({
    regbid: '2',
    customformid: 3,
    customformdata: {
      form0: '张三',
      form3: '1990-01-01',
      form4: '浙江省,杭州市,西湖区',
      form5: '',
      form6: ['露营'],
      form7: '路过门店',
      form9: '否',
    },
  })
})

it('keeps to itself what was typed in a step that is skipped', async () => {
  const customer = await Customer.enter('/pages/index/login?logintype=6')
  await fill(customer, { 请输入邀请人的邀请码: '8888' })
  await customer.tap('暂不设置')
  // A function, so that each poll searches the requests anew. Until the request is there it yields
  // undefined, which isn't the empty text waited for.
  const sent = () => customer.asked.find(({ endpoint }) => endpoint === 'ApiIndex/appwxRegister')
  await expect.poll(() => sent()?.data.yqcode).toBe('')
})

/** Reads that a name is needed, and sets one. */
async function setName(customer: Customer) {
  await customer.confirm()
  await customer.upload('上传头像', 'demo/pictures/avatar-3.svg')
  await fill(customer, { 请输入昵称: '小满' })
  await customer.tap(/^确定$/)
  await customer.sees('设置成功')
}

it('lets a member without a name set one when the server asks for it', async () => {
  const customer = await Customer.ready({ member: true })
  await customer.next('ApiShop/product', { status: -6, msg: '请完善资料' })
  await customer.open('/pages/shop/product?id=1')
  await setName(customer)
  await customer.arrives('/pages/my/usercenter')
})

it('leads who needed a name for a tap back to what they had typed', async () => {
  const comment = '/pagesExt/article/pinglun?type=0&id=1'
  const customer = await Customer.enter(comment, { member: true })
  // A locator is looked up at each use, so the same one finds the field of the page that is open
  // after the return.
  const field = customer.front.locator('textarea')
  await field.fill('收藏了')
  await customer.next('ApiArticle/subpinglun', { status: -6, msg: '请完善资料' })
  await customer.tap(/^发表$/)
  await setName(customer)
  await customer.arrives(comment)
  expect(await field.inputValue()).toBe('收藏了')
})

describe('a login that goes wrong', () => {
  it.each([
    ['refused', 2],
    ['lost', 2],
    ['garbled', 2],
    // Only the answer was missing.
    ['lost after arrival', 1],
    ['slow', 1],
  ] as const)('leaves the form filled and usable: %s', async (fault, count) => {
    const customer = await stoppedGuest()
    await fill(customer, { 请输入手机号: newNumber(), 请输入密码: 'demo-secret' })
    await agree(customer)
    await customer.next('ApiIndex/loginsub', fault)
    await customer.tap(/^登录$/)
    // A count of two means a failed try and a second tap with the form as it was. With a count of
    // one, the first tap alone must lead back, and a repeated request would break the count below.
    if (count > 1) {
      await customer.sees(fault === 'refused' ? '暂时不行' : '网络不给力，请稍后再试')
      await customer.tap(/^登录$/)
    }
    await isBackAtCheckout(customer)
    expect(customer.countOf('ApiIndex/loginsub')).toBe(count)
  })
})
