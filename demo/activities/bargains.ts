import { memberOf, refuse, type Ask, type Fields } from '../ask'
import { startingFunds } from '../funds'
import type { Member } from '../members'
import { lineOrdersOf } from '../orders/line-orders'
import { ofMember } from '../records'
import { fromCents, now, timeText } from '../texts'
import { offeredGood, offerRow, offerRows } from './offers'

interface Helper {
  /** The member's own. */
  id: number
  nickname: string
  headimg: string
  cut_price: string
  createtime: string
}

/** A price that a member's friends cut until it is bought for. */
interface Bargain {
  id: number
  proid: number
  /** Unix seconds. */
  endtime: number
  /** The newest first; the member was the first to cut. */
  helpers: Helper[]
}

const lifetime = 24 * 3600

const inCents = (amount: string) => Math.round(Number(amount) * 100)

/** A new member of the demo has begun one already. */
const bargains = ofMember<Bargain>((member) => {
  const bargain = begin(member, offerRows('kanjia')[member === neighbour ? 1 : 0].id)
  friends.slice(0, 3).forEach((friend) => cut(bargain, friend))
  return [bargain]
})

const friends = ['小**鱼', '林**', 'A**y', '山**风'].map((nickname, place) => ({
  id: -1 - place,
  nickname,
  headimg: `/upload/avatar-${place + 2}.svg`,
}))

/** Somebody whom the members of the demo can help: the bargain with the id 1. */
const neighbour: Member = { ...friends[3], tel: '', firstTel: '', joined: 0, pwd: '', funds: startingFunds() }

function begin(member: Member, proid: number): Omit<Bargain, 'id'> {
  const bargain = { proid, endtime: now() + lifetime, helpers: [] }
  cut(bargain, member)
  return bargain
}

/** In cents: what it costs now, and how much can still be cut. */
export function priceOf({ proid, helpers }: Omit<Bargain, 'id'>) {
  const { sell_price, min_price } = offerRow('kanjia', offeredGood('kanjia', proid))
  const price = helpers.reduce((sum, { cut_price }) => sum - inCents(cut_price), inCents(sell_price))
  return { price, rest: price - inCents(min_price) }
}

/** Each friend cuts less than the one before; the last bit falls at once. */
function cut(
  bargain: Omit<Bargain, 'id'>,
  { id, nickname, headimg }: Pick<Member, 'id' | 'nickname' | 'headimg'>,
) {
  const { rest } = priceOf(bargain)
  const amount = rest > 300 ? Math.ceil(rest * 0.03) * 10 : rest
  const helper = { id, nickname, headimg, cut_price: fromCents(amount), createtime: timeText() }
  bargain.helpers.unshift(helper)
  return helper
}

/** The order that was placed at the price of a bargain, unless it was closed. */
function orderOf(owner: Member, { id }: Bargain) {
  return lineOrdersOf(owner, 'kanjia').find(({ joinid, status }) => joinid === id && status !== 4)
}

/** 1 running, 2 bought, 3 over. */
const stateOf = (owner: Member, bargain: Bargain) =>
  orderOf(owner, bargain) ? 2 : bargain.endtime > now() ? 1 : 3

export function runningBargain(owner: Member, proid: number): Bargain | undefined {
  return bargains.of(owner).rows.find((one) => one.proid === proid && stateOf(owner, one) === 1)
}

/** What the member who asks buys at the price that it has come to. */
export function bargainToBuy(ask: Ask): Bargain {
  const bargain = bargains.of(ask).find(ask.data.joinid, '砍价不存在')
  const state = stateOf(memberOf(ask), bargain)
  if (state !== 1) refuse(state === 2 ? '您已经下单，请到订单中查看' : '砍价已结束')
  return bargain
}

/** Beginning twice leads to the same bargain. */
export function startBargain(member: Member, proid: number): Bargain {
  return runningBargain(member, proid) ?? bargains.of(member).add(begin(member, proid))
}

/** Anybody's bargain, with who began it. */
export function bargainOf(joinid: unknown): { owner: Member; bargain: Bargain } {
  for (const [owner, { rows }] of bargains.entries) {
    const bargain = rows.find(({ id }) => id === Number(joinid))
    if (bargain) return { owner, bargain }
  }
  return refuse('砍价不存在')
}

/** A friend cuts the price once. */
export function help(joinid: unknown, friend: Member): Helper {
  const { owner, bargain } = bargainOf(joinid)
  if (bargain.helpers.some(({ id }) => id === friend.id)) refuse('您已经帮忙砍过了')
  if (stateOf(owner, bargain) !== 1) refuse('砍价已结束')
  if (!priceOf(bargain).rest) refuse('已经砍到最低价了')
  return cut(bargain, friend)
}

/** A bargain as its page and that of its product get it. */
export function bargainRow(owner: Member, bargain: Bargain): Fields {
  return {
    id: bargain.id,
    nickname: owner.nickname,
    headimg: owner.headimg,
    now_price: fromCents(priceOf(bargain).price),
    status: stateOf(owner, bargain),
    endtime: bargain.endtime,
    orderid: orderOf(owner, bargain)?.id ?? 0,
  }
}

bargains.of(neighbour)
