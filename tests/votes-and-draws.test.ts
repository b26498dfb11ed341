/*
 * Walks through the games: a contest with votes, a draw that fills up, a prize wheel and a scratch
 * card. The page is played as a visitor would, and its result is then compared with what the
 * server says when asked directly, so that a page showing a prize of its own making would fail.
 * Double taps and lost answers check that a vote or a turn counts once.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('a member enters a contest, and a friend who follows the shared link votes once', async () => {
  const member = await Customer.enter('/activity/toupiao/index?id=1', { member: true })
  await member.tap('我要报名')
  await member.fill('请输入作品或选手名称', '窗边的薄荷')
  await member.fill('请输入联系电话', '13812345678')
  await member.fill('说说您的作品', '第一次种薄荷')
  await member.upload('上传图片', 'demo/pictures/plant.svg')
  await member.tap('提交报名')
  await member.sees(/正在审核/)
  await member.screen.reload()
  await member.tap('查看我的作品')
  await member.sees('窗边的薄荷')
  // The entry's number is the run of digits at the end of the address, so a place ending in id=12
  // gives 12. An address that ends otherwise fails here.
  const id = /\d+$/.exec(member.place)![0]

  const friend = await Customer.enter(`/activity/toupiao/detail?scene=id_${id}-pid_1`, { member: true })
  const votes = friend.front.locator('dl div').filter({ hasText: '得票数' })
  await friend.sees('窗边的薄荷')
  // Merely opening the shared link must not vote.
  expect(friend.countOf('ApiToupiao/toupiao')).toBe(0)
  await friend.front.getByRole('button', { name: '投票' }).dblclick()
  const picture = await friend.screen.getByAltText('验证码').getAttribute('src')
  // The picture is fetched inside the page, where its address has its meaning, and is read as text
  // because it is a drawing made of markup.
  const drawing = await friend.screen.evaluate(async (src) => (await fetch(src!)).text(), picture)
  // Finds each single digit that stands alone between two tags, in the order of the markup: >4<
  // followed by >7< gives 47.
  const code = [...drawing.matchAll(/>(\d)</g)].map(([, digit]) => digit).join('')
  await friend.fill('请输入验证码', code)
  await friend.next('ApiToupiao/toupiao', 'lost after arrival')
  await friend.confirm()
  await friend.sees('投票成功')
  await expect.poll(() => votes.textContent()).toBe('1得票数')
  // Two requests, the lost one and its repeat, yet the server counts one vote in the next line.
  expect(friend.countOf('ApiToupiao/toupiao')).toBe(2)
  expect(await friend.ask('ApiToupiao/detail', { id })).toMatchObject({ detail: { helpnum: 1 } })
  // An answer without the new figures leaves those that stand there.
  await friend.next('ApiToupiao/toupiao', { status: 1, msg: '谢谢支持' })
  await friend.tap(/^投票$/)
  await friend.sees('谢谢支持')
  await friend.sees('窗边的薄荷')
})

it('a draw takes place for the one who takes its last place', async () => {
  const customer = await Customer.enter('/pagesC/manrenchoujiang/list', { member: true })
  await customer.tap(/^静音挂钟/)
  await customer.sees('仅剩1个名额')
  // Remembers the page of this period, as the result is looked up there after the purchase.
  const period = customer.place
  await customer.tap(/^静音挂钟/)
  await customer.arrives('/pages/shop/product?id=11')
  await customer.open('/pagesB/shop/buy?prodata=11,1101,1')
  await customer.front.getByRole('button', { name: '提交订单' }).tap()
  await customer.tap('余额支付')
  await customer.tap('立即支付')
  await customer.confirm()
  await customer.arrives(/^\/pagesExt\/order\/detail/)
  await customer.open(period)
  await customer.sees('第2期 中奖信息')
  await customer.sees('100积分')
})

it('a prize wheel turns once to what the server has drawn, and pays that out', async () => {
  const customer = await Customer.enter('/activity/xydzp/index', { member: true })
  await customer.sees('还可以抽5次，每次消耗10积分')
  const points = async () => {
    const centre = JSON.stringify(await customer.ask('ApiMy/usercenter', {}))
    // Reads the first score in the answer's text, wherever it is nested. It must be a plain number
    // there; without one the test fails.
    return Number(/"score":(\d+)/.exec(centre)![1])
  }
  const before = await points()
  await customer.next('ApiXydzp/draw', 'lost after arrival')
  // The second tap comes while the first turn is under way and must not cost another: five turns
  // become four.
  await customer.front.getByRole('button', { name: '抽奖' }).dblclick()
  await customer.sees('知道了')

  const { record, remain } = await customer.ask('ApiXydzp/index', {})
  const { jxmc } = record as { jxmc: string }
  expect(remain).toBe(4)
  await customer.sees(jxmc)
  const names = customer.front.locator('li')
  const heights = await names.evaluateAll((rows) => rows.map((row) => row.getBoundingClientRect().top))
  // The names turn with the wheel, so the prize it has stopped at is the one whose upper edge is
  // highest on the screen. That has to be the prize in the server's record.
  expect(await names.nth(heights.indexOf(Math.min(...heights))).textContent()).toBe(jxmc)
  // A prize of points is worth its number, any other prize 0. Starting from 500, a turn that wins
  // 100积分 ends at 500 - 10 + 100 = 590.
  const won = Number(/^(\d+)积分$/.exec(jxmc)?.[1] ?? 0)
  expect(await points()).toBe(before - 10 + won)
})

it('a scratch card is opened with the finger', async () => {
  const customer = await Customer.enter('/activity/ggk/index', { member: true })
  await customer.tap('开始刮奖')
  await customer.sees('直接看结果')
  const { x, y, width, height } = (await customer.front.locator('canvas').boundingBox())!
  const { mouse } = customer.screen
  await mouse.move(x, y)
  await mouse.down()
  // Six strokes, to the right and back at three heights. The factor keeps the finger just inside
  // the right edge: on a card 300 wide it stops at 294. The steps send moves along the way, where
  // a single jump would report only its end.
  for (const line of [0.2, 0.5, 0.8])
    for (const end of [1, 0]) await mouse.move(x + width * end * 0.98, y + height * line, { steps: 12 })
  await mouse.up()
  await customer.sees('再刮一张')
  const { record } = await customer.ask('ApiGgk/index', {})
  await customer.sees((record as { jxmc: string }).jxmc)
})
