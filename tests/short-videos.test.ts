/*
 * Swipes through short videos and checks which film is in front, whether it plays and what the
 * server is told. The helpers swipe and film carry most walks: one drags the mouse over the
 * screen, the other reads the video of the section that isn't inert. As films load and start in
 * their own time, their state is polled after a swipe. Other walks hold back, lose or refuse
 * answers to see that likes, rewards, comments and uploads still end up in the right place.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

/** Up for the next video, down for the one before. */
async function swipe(customer: Customer, way: 'up' | 'down') {
  await customer.takesTaps()
  const { mouse } = customer.screen
  // Heights on the screen, growing downwards: for the next video the pointer goes from 600 up to
  // 200.
  const [from, to] = way === 'up' ? [600, 200] : [200, 600]
  await mouse.move(150, from)
  await mouse.down()
  // Three steps give the page movements in between, of about 133 pixels each, where a single one
  // would be a jump.
  await mouse.move(150, to, { steps: 3 })
  await mouse.up()
}

/** What the film in front does. */
const film = ({ front }: Customer) =>
  front.locator('section:not([inert]) video').evaluate((video: HTMLVideoElement) => ({
    plays: !video.paused,
    src: video.src.split('/').at(-1),
  }))

it('one video follows another at a swipe, round and round, with no more than three players', async () => {
  const customer = await Customer.enter('/activity/shortvideo/detail')
  await customer.sees('一壶热水的早晨')
  await expect.poll(() => film(customer)).toEqual({ plays: true, src: 'film-kettle.webm' })
  // The last one lies before the first, and is loaded only now.
  await swipe(customer, 'down')
  await expect.poll(() => film(customer)).toEqual({ plays: true, src: 'film-tea.webm' })
  await swipe(customer, 'up')
  await expect.poll(() => film(customer)).toEqual({ plays: true, src: 'film-kettle.webm' })
  await swipe(customer, 'up')
  await customer.sees('桂花糕出锅')
  await expect.poll(() => film(customer)).toEqual({ plays: true, src: 'film-cake.webm' })
  // The film arrived at comes with the one just left: from the kettle, 1, to the cake, 3.
  expect(customer.sent('ApiShortvideo/updateviewnum')).toMatchObject({ id: 3, oldid: 1 })
  await swipe(customer, 'down')
  await customer.sees('一壶热水的早晨')
  // Only the first one has nothing before it.
  await swipe(customer, 'down')
  await expect.poll(() => film(customer)).toEqual({ plays: true, src: 'film-kettle.webm' })

  for (let turn = 0; turn < 15; turn++) await swipe(customer, 'up')
  // Fifteen swipes here and the four above that changed the film make 19. The last one down left
  // the kettle in front and adds nothing.
  await expect.poll(() => customer.countOf('ApiShortvideo/updateviewnum')).toBe(19)
  const videos = customer.front.locator('video')
  // After all these turns the players are still three, so they are used again and don't pile up,
  // and just one of them runs.
  expect(await videos.count()).toBe(3)
  expect(
    await videos.evaluateAll((all: HTMLVideoElement[]) => all.filter(({ paused }) => !paused).length),
  ).toBe(1)
})

it('a film begins without its sound where the phone wants a tap first', async () => {
  const customer = await Customer.ready()
  // Stands in for a phone that refuses sound before a touch: play fails with NotAllowedError
  // unless the video is muted or the screen has been touched. It has to be in place before the
  // page opens, as an init script runs ahead of the page's own.
  await customer.context.addInitScript(() => {
    const { play } = HTMLMediaElement.prototype
    let isTapped = false
    // Capturing on the window notes the touch before the page's own handlers run, so a play
    // started by that very tap is let through.
    addEventListener('pointerdown', () => (isTapped = true), { capture: true })
    // A function and not an arrow, since this has to be the video that is played.
    HTMLMediaElement.prototype.play = function () {
      if (this.muted || isTapped) return play.call(this)
      return Promise.reject(new DOMException('', 'NotAllowedError'))
    }
  })
  await customer.open('/activity/shortvideo/detail')
  await customer.tap('打开声音')
  await customer.seesNo('打开声音')
  expect(await film(customer)).toMatchObject({ plays: true })
})

it('a member likes, comments and replies, gets something for watching, and buys what a video shows', async () => {
  const member = await Customer.enter('/activity/shortvideo/detail?id=3', { member: true })
  await member.sees('获得以下奖励')
  await member.press('关闭')
  await member.next('ApiShortvideo/zan', 'lost after arrival')
  await member.press('点赞')
  // The number has to be right although the answer to the like never comes.
  await member.sees('279')

  await member.press('评论')
  await member.tap('回复')
  await member.next('ApiShortvideo/subpinglun', 'lost after arrival')
  await member.fill('回复 糖桂花：', '我也想要')
  await member.tap('发表')
  await member.sees('我也想要')
  await member.next('ApiShortvideo/subpinglun', 'lost after arrival')
  await member.fill('发表评论', '<b>好香</b>')
  await member.tap('发表')
  // There was a comment to reply to already. With the new one that makes two, so the reply isn't
  // counted.
  await member.sees('评论(2)')
  // The tags have to appear as typed: a comment is shown as text, never as markup.
  await member.sees('<b>好香</b>')
  await member.back()

  await member.press('视频中的商品')
  await member.arrives('/pages/shop/product?id=24')
})

it('what is asked for one video never shows on the next', async () => {
  const member = await Customer.enter('/activity/shortvideo/detail?id=1', { member: true })
  await member.sees('一壶热水的早晨')
  const award = await member.hold('ApiShortvideo/playEnd')
  // Both answers belong to the first video and are held until the second is in front. The 9999 is
  // easy to tell from the second one's own likes, which are 270 to 279.
  const like = await member.hold('ApiShortvideo/zan', { status: 1, iszan: 1, zan_num: 9999 })
  await member.press('点赞')
  // The reward must have been asked for before the swipe, or there would be no late answer to
  // test.
  await expect.poll(() => member.countOf('ApiShortvideo/playEnd')).toBe(1)
  await swipe(member, 'up')
  await like()
  await award()
  await expect.poll(() => film(member)).toMatchObject({ src: 'film-cake.webm' })
  const front = member.front.locator('section:not([inert])')
  expect(await front.getByLabel('点赞').innerText()).toMatch(/^27\d$/)
  await member.seesNo('获得以下奖励')
  await swipe(member, 'down')
  // The late like wasn't dropped: it shows on the video it was meant for.
  await member.sees('9999')

  // Back from a product, the videos lie as they did.
  await swipe(member, 'up')
  await member.follow('/pages/shop/product?id=24')
  await member.sees('加入购物车')
  await member.back()
  await swipe(member, 'down')
  await expect.poll(() => film(member)).toMatchObject({ src: 'film-kettle.webm' })
})

async function chooseFilm(member: Customer) {
  // The wait begins before the tap and is awaited after it. Begun later, it could miss the
  // chooser.
  const chooser = member.screen.waitForEvent('filechooser')
  await member.tap('选择视频')
  await (await chooser).setFiles('demo/pictures/film-camp.webm')
}

it('a member publishes a video after a refused upload, and takes it back', async () => {
  const member = await Customer.enter('/activity/shortvideo/myupload', { member: true })
  await member.sees('驳回原因：画面里看不清内容，请重新拍摄后再发布。')
  await member.tap('发布短视频')
  await member.fill('请输入标题', '第一次煮茶')
  await member.tap('请选择分类')
  await member.tap('好茶好物')

  const refusal = { json: { status: 0, msg: '暂不支持这种视频' } }
  // Holds for one upload: the first film is refused, while the cover and the second film get
  // through.
  await member.screen.route(/ApiImageupload/, (route) => route.fulfill(refusal), { times: 1 })
  await chooseFilm(member)
  await member.sees('暂不支持这种视频')
  await member.confirm()
  await member.tap(/^发布$/)
  await member.sees('请上传封面')
  await member.upload('上传图片', 'demo/pictures/teapot.svg')
  await member.tap(/^发布$/)
  // With a cover given, the missing film is named, so the refused one hasn't been kept.
  await member.sees('请上传短视频')
  await chooseFilm(member)
  await member.sees(/上传中 \d+%/)
  await member.sees('删除视频')
  await member.next('ApiShortvideo/uploadvideo', 'lost after arrival')
  await member.tap(/^发布$/)
  await member.arrives('/activity/shortvideo/myupload')
  await member.sees('第一次煮茶')
  await member.sees('待审核')
  await member.tap('删除')
  await member.confirm()
  await member.seesNo('第一次煮茶')
})
