/*
 * Follows sales at a special price from the product to the order or the checkout: a bargain that a
 * friend helps with, a flash sale, and a group purchase. Faults are set with next before the step
 * that meets them, and the counts of requests show whether the app sent something twice. The
 * bargain needs two members, because the friend enters through the id that the first one's page
 * got.
 */
import { expect, it } from 'vitest'
import { Customer } from './customer'

it('a bargain is begun once, a friend who follows the link helps once, and it is bought at the price reached', async () => {
  const member = await Customer.enter('/activity/kanjia/product?id=2', { member: true })
  // The server begins the bargain, but its answer gets lost. Despite that and the double click,
  // the page has to reach the bargain with a single request.
  await member.next('ApiKanjia/start', 'lost after arrival')
  await member.front.getByRole('button', { name: '发起砍价' }).dblclick()
  await member.arrives(/^\/activity\/kanjia\/join\?joinid=/)
  await member.sees('￥279.60 立即购买')
  expect(member.countOf('ApiKanjia/start')).toBe(1)
  const [joinid] = /\d+$/.exec(member.place)!

  const friend = await Customer.enter(`/activity/kanjia/join?scene=joinid_${joinid}-pid_1`, { member: true })
  await friend.sees('帮TA砍一刀')
  // Opening the link must not help yet. That takes the button.
  expect(friend.countOf('ApiKanjia/help')).toBe(0)
  await friend.next('ApiKanjia/help', 'lost after arrival')
  await friend.front.getByRole('button', { name: '帮TA砍一刀' }).dblclick()
  await friend.sees('我也要砍价')
  await friend.sees('砍掉￥34.60')
  expect(friend.countOf('ApiKanjia/help')).toBe(1)

  await member.screen.reload()
  // The friend's cut has arrived: 279.60 - 34.60 = 245.00.
  await member.tap('￥245.00 立即购买')
  await member.sees('砍后价')
  await member.tap('提交订单')
  await member.tap('余额支付')
  await member.tap('立即支付')
  await member.confirm()
  await member.arrives(/^\/activity\/kanjia\/orderdetail/)
  await member.open(`/activity/kanjia/join?joinid=${joinid}`)
  await member.sees('查看订单')
})

it('a flash sale opens though the first answer at that moment gets lost, and the next still says that it is to come', async () => {
  const customer = await Customer.ready({ member: true })
  const sale = await customer.ask('ApiSeckill/product', { id: 6 })
  // Two seconds ahead of the server's clock: late enough to see the button disabled, soon enough
  // not to wait long.
  const starttime = Number(sale.nowtime) + 2
  await customer.next('ApiSeckill/product', { ...sale, seckill_status: 0, starttime })
  await customer.open('/activity/seckill/product?id=6')
  expect(await customer.front.getByRole('button', { name: '即将开始' }).isDisabled()).toBe(true)
  // The one that is asked for first was set last.
  await customer.next('ApiSeckill/product', { ...sale, seckill_status: 0, starttime, nowtime: starttime + 1 })
  // So the opening goes through three answers: a lost one, one with a later nowtime but still
  // status 0, and then the server's own. The page has to keep asking until the last.
  await customer.next('ApiSeckill/product', 'lost')
  await customer.tap('立即抢购')
  await customer.tap(/^确 ?定$/)
  await customer.arrives('/activity/seckill/buy?prodata=6,601,1')
})

it('goods of a group purchase are found and bought', async () => {
  const customer = await Customer.enter('/activity/tuangou/prolist', { member: true })
  await customer.sees(/^新疆长绒棉/)
  await customer.tap('筛选')
  await customer.tap('厨房')
  await customer.confirm()
  // Until the old list has gone, the next tap could hit an entry that is about to be replaced.
  await customer.front.getByText(/^新疆长绒棉/).waitFor({ state: 'detached' })
  await customer.tap(/^釉下彩饭碗/)
  await customer.tap('立即团购')
  await customer.tap(/^确 ?定$/)
  await customer.arrives('/activity/tuangou/buy?prodata=14,2')
})
