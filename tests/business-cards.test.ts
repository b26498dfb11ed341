/*
 * Takes a business card through its life with two members: the owner makes it, a friend keeps it
 * and asks to see more, and the owner agrees. The steps build on each other, so their order
 * matters: the friend needs the id of the saved card, and the owner can agree once the request has
 * been sent.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('a member makes a card, and somebody else keeps it', async () => {
  const owner = await Customer.enter('/pagesExt/mingpian/index?id=1', { member: true })
  await owner.tap('保存名片')
  await owner.sees('保存成功')
  await owner.tap('创建自己的名片')
  await owner.fill('如：茶艺师', '店长')
  await owner.fill('请输入邮箱', 'shop@example.com')
  await owner.tap('添加文字')
  await owner.fill('请输入文字内容', '欢迎来店里喝茶')
  await owner.tap('确定')
  await owner.tap('添加文字')
  await owner.fill('请输入文字内容', '全年无休')
  await owner.tap('确定')
  // Moves the text added last above the first one. The saved pagecontent must have this order, so
  // 全年无休 comes before 欢迎来店里喝茶.
  await owner.tap('上移')
  // What has been entered outlasts the app's run.
  await owner.screen.reload()
  await owner.tap('保存')
  await owner.sees('收藏记录')
  await owner.sees('欢迎来店里喝茶')
  const sent = owner.sent('ApiMingpian/save') as { pagecontent: { params: { content: string } }[] }
  expect(sent.pagecontent.map(({ params }) => params.content)).toEqual(['全年无休', '欢迎来店里喝茶'])

  // The id exists since the card was saved, and the friend's link is built from it.
  const { info } = (await owner.ask('ApiMingpian/index')) as { info: { id: number } }
  const card = `/pagesExt/mingpian/index?scene=id_${info.id}-pid_1`
  const friend = await Customer.enter(card, { member: true })
  await friend.tap('保存名片')
  await friend.sees('保存成功')
  await friend.tap('我的名片夹')
  await friend.tap('店长')
  await friend.sees('全年无休')
  await owner.tap('收藏记录')
  await owner.sees(/会员\d{4}/)

  await friend.tap('申请查看更多')
  await friend.confirm()
  await friend.sees('申请已发送')
  await owner.back()
  await owner.tap('查看记录')
  await owner.tap('同意')
  await owner.seesNo('申请查看更多')
  // Opened anew, because the friend's page was loaded before the owner agreed.
  await friend.open(card)
  await friend.sees('shop@example.com')

  await owner.back()
  await owner.press('编辑')
  await owner.tap('保存')
  await owner.sees('收藏记录')
  await owner.back()
  await owner.sees('林知秋')
})
