/*
 * Follows posts in the forum through writing, answers, likes and deletion. In the first test two
 * members act in turn on one post, which the reader opens by the place taken from the writer's
 * page. The second test gives the list a post with a film and checks that a like moves from the
 * post to the list.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('a member posts, is answered and liked, and deletes the post', async () => {
  const writer = await Customer.enter('/activity/luntan/index', { member: true })
  // The random number makes the text unique, so that finding it, and at the end not finding it,
  // concerns this post alone.
  const words = `今天的云很好看 ${Math.random()}`
  await writer.press('发帖')
  await writer.tap('请选择分类')
  await writer.tap('露营去')
  await writer.fill('分享新鲜事...', words)
  await writer.upload('上传图片', 'demo/pictures/plant.svg')
  await writer.next('ApiLuntan/fatie', 'lost after arrival')
  await writer.screen.getByRole('button', { name: '发布' }).tap()
  await writer.sees(words)
  // The picture was uploaded beforehand; the post carries only its path.
  expect(writer.sent('ApiLuntan/fatie')).toMatchObject({ pics: [expect.stringContaining('/upload/')] })
  await writer.tap(words)
  const link = writer.place

  const reader = await Customer.enter(link, { member: true })
  await reader.tap('发表评论')
  await reader.press('表情')
  await reader.tap('👍')
  await reader.screen.getByRole('button', { name: '发表', exact: true }).tap()
  await reader.sees('评论 1')
  await reader.screen.getByRole('button', { name: '赞' }).last().tap()
  await reader.screen.getByRole('button', { name: '赞', pressed: true }).waitFor()
  // The row with the number of readers ends in 删除 for the writer, and must not do so for anybody
  // else.
  await reader.seesNo(/^阅读.*删除$/)

  // The writer's page was opened before the answer was written, so it has to be loaded again to
  // show it.
  await writer.screen.reload()
  await writer.tap('回复')
  await writer.fill('写评论...', '谢谢')
  await writer.next('ApiLuntan/subpinglun', 'lost after arrival')
  await writer.screen.getByRole('button', { name: '发表', exact: true }).tap()
  await writer.sees('谢谢')
  expect(writer.sent('ApiLuntan/subpinglun')).toMatchObject({ type: '1', content: '谢谢' })
  await writer.front.locator('article.card').getByText('删除').first().tap()
  await writer.next('ApiLuntan/deltie', 'refused')
  await writer.confirm()
  await writer.sees('暂时不行')
  // A refused deletion must leave the post where it was.
  await writer.sees(words)
  await writer.front.locator('article.card').getByText('删除').first().tap()
  // It is told once that the post is gone, and nothing of the lost answer.
  await writer.next('ApiLuntan/deltie', 'lost after arrival')
  await writer.confirm()
  await writer.sees('帖子不存在')
  expect(await writer.screen.getByText('网络不给力').count()).toBe(0)
  await writer.confirm()
  await writer.seesNo(words)
})

it('the film of a post plays in the list, and a like on the post shows there', async () => {
  const reader = await Customer.ready({ member: true })
  const post = { id: 2, nickname: '岭北阿哲', content: '云海来了', video: '/upload/film-tea.webm', zan: 3 }
  await reader.next('ApiLuntan/index', { status: 1, datalist: [post] })
  await reader.open('/activity/luntan/index')
  await reader.front.locator('video').tap()
  // That the post can still be tapped here shows that the tap on the film played it in the list
  // and did not open the post.
  await reader.tap('云海来了')
  await reader.sees('动态详情')
  await reader.front.getByRole('button', { name: '赞' }).last().tap()
  await reader.front.getByRole('button', { name: '赞', pressed: true }).waitFor()
  await reader.back()
  await reader.sees('最新动态')
  await reader.front.getByRole('button', { name: '赞', pressed: true }).waitFor()
})
