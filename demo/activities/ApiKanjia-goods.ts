/*
 * Answers the bargain pages that come before checkout: the catalogue, a product, and a single
 * bargain with its helpers. Product data comes from the shared activity goods, while prices,
 * states and helpers come from the bargains module. `start` hands out the joinid by which `join`,
 * `help` and `helplist` find the bargain again. `product` and `join` also work when the session
 * has no member.
 */
import { memberOf, pageOf, type Ask } from '../ask'
import { activityGoods } from './activity-goods'
import { bargainOf, bargainRow, help as cutPrice, runningBargain, startBargain } from './bargains'
import { offeredGood, offerRows } from './offers'
import { now } from '../texts'

const goods = activityGoods('kanjia')

export { addfavorite } from '../goods/ApiShop-product'
export const { getposter } = goods

export function index(ask: Ask) {
  const bid = Number(ask.data.bid)
  // Without a bid, or with 0, `!bid` is true (NaN included), so the goods of all sellers stay in
  // the list.
  const rows = offerRows('kanjia').filter((row) => !bid || row.bid === bid)
  return { status: 1, datalist: pageOf(rows, ask), pic: '/upload/banner-bargain.svg' }
}

export function product(ask: Ask) {
  const { member } = ask.session
  const good = offeredGood('kanjia', ask.data.id)
  // A bargain that was bought or has ended is not found here, so joininfo stays empty, just as it
  // does without a member.
  const running = member && runningBargain(member, good.id)
  return {
    status: 1,
    ...goods.detail(good),
    ...goods.around(good, ask),
    joininfo: running ? bargainRow(member, running) : '',
  }
}

export function start(ask: Ask) {
  const good = offeredGood('kanjia', ask.data.proid)
  return { status: 1, joinid: startBargain(memberOf(ask), good.id).id }
}

const shownHelpers = 5

export function join({ data, session: { member } }: Ask) {
  // Looks through the bargains of all members, because the one who opens the page is often a
  // friend and not the owner.
  const { owner, bargain } = bargainOf(data.joinid)
  const { helpers, proid } = bargain
  return {
    status: 1,
    product: goods.detail(offeredGood('kanjia', proid)).product,
    joininfo: bargainRow(owner, bargain),
    isme: owner === member ? 1 : 0,
    ishelp: helpers.some(({ id }) => id === member?.id) ? 1 : 0,
    helpcount: helpers.length,
    helplist: helpers.slice(0, shownHelpers),
    nowtime: now(),
  }
}

export function help(ask: Ask) {
  // With 4990 cents left to cut, 3% is 149.7, rounded up to 150 and multiplied by 10: this friend
  // takes off 1500 cents.
  const { cut_price } = cutPrice(ask.data.joinid, memberOf(ask))
  return { status: 1, msg: `成功砍掉${cut_price}元`, cut_price }
}

export function helplist(ask: Ask) {
  return { status: 1, datalist: pageOf(bargainOf(ask.data.joinid).bargain.helpers, ask) }
}
