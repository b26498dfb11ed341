/*
 * Plays group purchases on the phone: teams that fill up, one whose time runs out, and a search
 * among lucky goods. The first test needs two customers, as the friend joins by an id read from
 * the leader's address. Lost or made-up answers are set up before the step that asks for them.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

/** From the checkout to the team that the paid order belongs to. */
async function payAndSeeTeam(customer: Customer) {
  await customer.tap('余额支付')
  await customer.tap('立即支付')
  await customer.confirm()
  await customer.arrives(/^\/activity\/(lucky)?collage\/orderdetail/)
  await customer.tap('查看拼团')
}

it('a team is begun, joined once by a friend who follows the shared link, and full for both', async () => {
  const leader = await Customer.enter('/activity/collage/product?id=3', { member: true })
  await leader.tap('发起拼团')
  await leader.tap('下一步')
  await leader.tap('提交订单')
  await payAndSeeTeam(leader)
  await leader.sees(/^仅剩1个名额/)
  // The id is the digits that end the address, so the wait above for the team page has to come
  // first. It stays a string, as it does in the request compared below.
  const [teamid] = /\d+$/.exec(leader.place)!

  const friend = await Customer.enter(`/activity/collage/team?scene=teamid_${teamid}-pid_1`, { member: true })
  await friend.tap('我要参团')
  await friend.tap(/^确 ?定$/)
  // The order reaches the platform but its answer is lost, and the button is hit twice as well.
  // Still just one request may go out: toMatchObject overlooks further fields, but not further
  // elements of the array.
  await friend.next('ApiCollage/createOrder', 'lost after arrival')
  await friend.front.getByRole('button', { name: '提交订单' }).dblclick()
  await payAndSeeTeam(friend)
  await friend.sees('已满员,拼团成功')
  const orders = friend.asked.filter(({ endpoint }) => endpoint === 'ApiCollage/createOrder')
  expect(orders.map(({ data }) => data)).toMatchObject([{ buytype: 3, teamid, teampid: '1' }])

  await leader.screen.reload()
  await leader.sees('已满员,拼团成功')
  expect(await leader.front.locator('li').count()).toBe(2)
})

it('the last member of a lucky team learns who was drawn', async () => {
  const customer = await Customer.enter('/activity/luckycollage/product?id=31', { member: true })
  await customer.tap('去参团')
  await customer.tap(/^确 ?定$/)
  await customer.tap('提交订单')
  await payAndSeeTeam(customer)
  await customer.sees('已满员,拼团成功')
  expect(await customer.front.getByText('已中奖').count()).toBe(1)
  expect(await customer.front.getByText('未中奖').count()).toBe(2)
})

it('a team whose time runs out is seen to have failed', async () => {
  const customer = await Customer.ready({ member: true })
  const ended = await customer.ask('ApiCollage/team', { teamid: 4 })
  // Two seconds are left by the platform's own clock: with nowtime 1000, endtime is 1002. The
  // check of the countdown leaves the last digit open, since it is already running.
  const team = { ...(ended.team as object), status: 1, endtime: Number(ended.nowtime) + 2 }
  await customer.next('ApiCollage/team', { ...ended, team })
  await customer.open('/activity/collage/team?teamid=4')
  await customer.sees(/^仅剩3个名额 00时00分0/)
  await customer.sees('拼团失败')
})

it('lucky goods are searched by name, and open their second page where the operator has it', async () => {
  const customer = await Customer.ready()
  await customer.next('ApiIndex/getCustom', { status: 1, data: ['plug_luckycollage'] })
  await customer.open('/activity/luckycollage/prolist')
  await customer.sees(/^山里土蜂蜜/)
  await customer.fill('输入商品名称', '马灯')
  await customer.pressEnter()
  // Until the old list has gone, a tap could hit goods that the search is about to move.
  await customer.front.getByText(/^山里土蜂蜜/).waitFor({ state: 'detached' })
  await customer.tap(/^复古露营灯/)
  await customer.arrives('/activity/luckycollage/product2?id=31')
  await customer.sees('50积分')
})
