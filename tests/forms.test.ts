/*
 * Checks what forms on many pages of the shop have in common: what stays visible above a keyboard,
 * which entries survive a fault, which field is marked, and what is sent in the end. The results
 * are read from the page itself, from the body of a request with sent, or from the number of
 * requests with countOf. Where a test needs a form of a certain shape, it hands the whole answer
 * to next before it opens the page. Several tests type with the bare keyboard, which reaches only
 * the field that has the focus, and so test the focus too.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('keeps the field one types in above keyboard and bar', async () => {
  const customer = await Customer.enter('/pagesB/express/mail', { member: true })
  const field = customer.front.getByPlaceholder('例如：衣物、文件')
  await field.tap()
  // Takes away height as an opening keyboard does, after the tap, so that the field already has
  // the focus.
  await customer.screen.setViewportSize({ width: 375, height: 330 })
  const isCovered = () =>
    field.evaluate((input) => {
      const { left, top, bottom } = input.getBoundingClientRect()
      // Looks 2 pixels inside the upper and the lower edge. Whatever is found there instead of the
      // input covers it; outside the window elementFromPoint gives null, which counts as covered
      // too.
      return [top + 2, bottom - 2].some((y) => document.elementFromPoint(left + 9, y) !== input)
    })
  await expect.poll(isCovered).toBe(false)
})

it('removes a picture by its mark alone', async () => {
  const customer = await Customer.enter('/pagesC/invoicebaoxiao/index', { member: true })
  await customer.upload('上传图片', 'demo/pictures/teapot.svg')
  const remove = customer.front.getByLabel('删除图片')
  // A trial tap only waits until the mark could be tapped, so its box is measured when it has come
  // to rest.
  await remove.tap({ trial: true })
  const { x, y, width, height } = (await remove.boundingBox())!
  // Both taps miss the mark by 4 pixels: with a mark of 20 by 20 at (100, 50) they fall on (110,
  // 46) and (96, 60). They must open the preview and leave the picture in place.
  await customer.screen.touchscreen.tap(x + width / 2, y - 4)
  await customer.screen.touchscreen.tap(x - 4, y + height / 2)
  await customer.screen.locator('.van-image-preview').waitFor()
  expect(await remove.count()).toBe(1)
  await customer.back()
  await remove.tap()
  await remove.waitFor({ state: 'detached' })
})

it('asks for a text above the keyboard', async () => {
  const customer = await Customer.enter('/pagesB/maidan/pay?bid=0', { member: true })
  await customer.tap('备注')
  const button = customer.screen.getByRole('button', { name: '确定' })
  // As on iPhones, where the page keeps its height.
  await button.evaluate(() => document.documentElement.style.setProperty('--screen-height', '271px'))
  // The window keeps its size, so only a layout that follows the property can lift the button
  // above 271.
  await expect
    .poll(() => button.evaluate((element) => element.getBoundingClientRect().bottom))
    .toBeLessThan(271)
})

it('a text that was refused stands there again, unless somebody else has written one', async () => {
  const staff = await Customer.ready({ staff: 'admin' })
  const { mid } = (await staff.ask('ApiMy/getmemberinfo')) as { mid: number }
  const field = staff.screen.getByPlaceholder('请输入备注')
  // Some members have a row of that name as well.
  const ask = () => staff.front.getByRole('button', { name: '备注', exact: true }).tap()
  async function isRefused() {
    await staff.next('ApiAdminMember/remark', 'refused')
    await staff.confirm()
    await staff.sees('暂时不行')
    // Without this wait the next question could be confused with the one that is still closing,
    // and the old field would be read.
    await field.waitFor({ state: 'detached' })
  }
  await staff.open(`/admin/member/detail?mid=${mid}`)
  await ask()
  await staff.fill('请输入备注', '对花生过敏')
  await isRefused()
  await ask()
  await expect.poll(() => field.inputValue()).toBe('对花生过敏')
  await isRefused()
  // Writes past the open page, as somebody else would. From then on the stored text must win over
  // the refused one.
  await staff.ask('ApiAdminMember/remark', { remarkmid: mid, remark: '对牛奶过敏' })
  await ask()
  await expect.poll(() => field.inputValue()).toBe('对牛奶过敏')
})

it('leads to the field that a fault is about and marks it until it is mended', async () => {
  const customer = await Customer.enter('/pagesB/address/addressadd?type=0', { member: true })
  // The text holds a name and an address but no phone number, so recognising it leaves just that
  // field empty.
  await customer.front.locator('textarea').fill('周小舟 广东省深圳市南山区科技园 5 栋 1201')
  await customer.tap('识别')
  await customer.sees('识别完成')
  await customer.tap('保存')
  await customer.front.locator('.field-row', { hasText: '请填写完整信息' }).getByText('手机号').waitFor()
  // No field is tapped first: the digits arrive only if the failed save has put the focus into the
  // phone field.
  await customer.screen.keyboard.type('13900001111')
  await customer.seesNo('请填写完整信息')
  await customer.tap('保存')
  await customer.sees('保存成功')
})

it('a form that a guest has filled in is sent after the login that it needs', async () => {
  const guest = await Customer.enter('/pages/index/index?id=2')
  await guest.fill('怎么称呼您', '周小舟')
  await guest.fill('方便联系您', '13900001111')
  await guest.tap('周六')
  await guest.tap(/^报名$/)
  await guest.logIn()
  await guest.sees('报名成功')
  // The form goes out once before the login and once after it, so 2 is the right number here.
  expect(guest.countOf('ApiForm/formsubmit')).toBe(2)
  expect(guest.sent('ApiForm/formsubmit')).toMatchObject({ form0: '周小舟', form2: '周六' })
})

it('a form that was sent is changed, not sent once more', async () => {
  const customer = await Customer.ready({ member: true })
  await customer.ask('ApiForm/formsubmit', { id: 1, form0: '周小舟', form1: '13900001111', form2: '周六' })
  await customer.open('/pagesA/form/formlog')
  await customer.tap('周小舟')
  await customer.tap('编辑')
  await expect.poll(() => customer.front.getByPlaceholder('怎么称呼您').inputValue()).toBe('周小舟')
  await customer.fill('怎么称呼您', '周大舟')
  await customer.tap(/^报名$/)
  await customer.sees('周大舟')
  await customer.back()
  // A second submission would have left two entries in the list.
  await expect.poll(() => customer.front.locator('article').count()).toBe(1)
})

it('a form that was sent is not written over before it has been read', async () => {
  const customer = await Customer.ready({ member: true })
  const entry = { form0: '周小舟', form1: '13900001111', form2: '周六', form3: '对花生过敏' }
  await customer.ask('ApiForm/formsubmit', { id: 1, ...entry })
  await customer.open('/pagesA/form/formlog')
  await customer.tap('周小舟')
  // Waits until the detail page has its own answer. Otherwise the loss set up next could hit that
  // page and not the form.
  await customer.sees('编辑')
  await customer.next('ApiMy/formdetail', 'lost')
  await customer.tap('编辑')
  await customer.tap('已填写的内容没有加载成功，点此重试')
  await customer.tap(/^报名$/)
  await customer.sees('修改成功')
  // All four entries come back unchanged, among them form3; a form sent before it was read would
  // have emptied them.
  expect(customer.sent('ApiForm/formsubmit')).toMatchObject(entry)
})

it('marks the field that is meant, though the operator asks for the same once more', async () => {
  const customer = await Customer.ready({ member: true })
  // The two fields share this label, so the message 手机号 必填 can't tell them apart; only the
  // placeholder does.
  const own = { key: 'input', val1: '手机号', val3: 1 }
  await customer.next('ApiHuodongBaoming/buy', {
    status: 1,
    product: { id: 1, name: '手冲课', pic: '', sell_price: 1 },
    guige: { id: 1, name: '单人' },
    num: 1,
    linkman: '林晓夏',
    tel: '138 0000 0001',
    formdata: [
      { ...own, val2: '紧急联系人' },
      { ...own, val2: '同行的人' },
    ],
  })
  await customer.open('/pagesB/huodongbaoming/buy?prodata=1,1,1')
  await customer.fill('紧急联系人', '13800000002')
  // A blank counts as nothing entered, so this second field is the one to be marked.
  await customer.fill('同行的人', ' ')
  await customer.tap('提交订单')
  await customer.sees('手机号 必填')
  const marked = customer.front.locator('.field-row.wrong input')
  expect(await marked.getAttribute('placeholder')).toBe('同行的人')
})

it('a day begins at the first one that is allowed', async () => {
  const customer = await Customer.ready({ member: true })
  await customer.next('ApiHuodongBaoming/buy', {
    status: 1,
    product: { id: 1, name: '手冲课', pic: '', sell_price: 1 },
    num: 1,
    formdata: [{ key: 'date', val1: '哪天来', val2: ['2099-01-02', '2099-01-05'] }],
  })
  await customer.open('/pagesB/huodongbaoming/buy?prodata=1,1,1')
  await customer.press('哪天来')
  // Confirmed without turning the wheel, so what is taken is where the choice begins: the first of
  // the two days given, not today.
  await customer.confirm()
  await customer.sees('2099-01-02')
})

it('a tap beside a choice changes nothing, one on the words of a field leads into it', async () => {
  const customer = await Customer.enter('/pagesExt/glass/add', { member: true })
  await customer.tap('远视')
  // These words belong to another row; the choice made just before must stay.
  await customer.tap(/^视力$/)
  await customer.front.getByRole('radio', { name: '远视', checked: true }).waitFor()
  await customer.tap(/^备注$/)
  await customer.screen.keyboard.type('夜里开车')
  expect(await customer.front.getByLabel('备注').inputValue()).toBe('夜里开车')
})

it('a number that is not taken as it was typed is seen before anything is sent', async () => {
  const customer = await Customer.enter('/pages/shop/product?id=14', { member: true })
  await customer.tap('加入购物车')
  const quantity = customer.front.getByLabel('数量')
  await quantity.tap()
  await customer.screen.keyboard.type('1.5')
  // The 5 is not taken. On 确定 the field turns into 2, the least that is sold, and nothing is sent
  // yet; only the second tap sends the 2 that has been seen.
  expect(await quantity.inputValue()).toBe('1.')
  await customer.tap('确定')
  await customer.sees('该商品2件起售')
  expect(await quantity.inputValue()).toBe('2')
  expect(customer.countOf('ApiShop/addcart')).toBe(0)
  await customer.tap('确定')
  await customer.sees('添加成功')
  expect(customer.sent('ApiShop/addcart')).toMatchObject({ num: 2 })
})

it('sends the amount that stands in the field', async () => {
  const customer = await Customer.enter('/pagesExt/money/recharge', { member: true })
  const amount = customer.front.getByLabel('充值金额')
  // Goes key by key, as a person types, so the third decimal is turned away as it comes. The
  // request must then carry 20.55, the amount in sight, and not a rounded 20.56.
  await amount.pressSequentially('20.555')
  expect(await amount.inputValue()).toBe('20.55')
  await customer.tap('立即充值')
  await customer.arrives(/^\/pagesExt\/pay\/pay/)
  expect(customer.sent('ApiMoney/recharge')).toMatchObject({ money: 20.55 })
})
