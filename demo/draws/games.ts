/*
 * Builds the endpoints of a prize game from its settings. `index` shows the prizes and the draws
 * left, `draw` charges, picks, pays out and records, `myprize` lists what was won, and
 * `saveaddress` completes a gift. They share one set of records per game, from which the daily
 * limit is counted, so there is no separate counter to reset.
 */
import type { DrawnPrize } from '@/records/draw'
import { memberOf, pageOf, refuse, type Ask, type Endpoint, type Fields } from '../ask'
import { giveCoupon } from '../coupons/coupons'
import { earn, pay } from '../funds'
import type { Member } from '../members'
import { ofMember } from '../records'
import { timeText } from '../texts'

interface Prize {
  name: string
  pic?: string
  /** How many of a hundred draws win it. */
  odds: number
  /** What it pays out at once; without it a gift is sent. */
  give?: (member: Member) => void
  /**
   * The draw is still recorded and counts towards the day, but with `iswin` 0, so `myprize` leaves
   * it out.
   */
  isNothing?: boolean
}

interface Game {
  name: string
  /** Points that each draw costs. */
  score: number
  perday: number
  prizes: Prize[]
}

/**
 * Returns a function, so that a prize can be described before there is a winner; `draw` calls it
 * with the member.
 */
export const points = (score: number) => (member: Member) => earn(member, 'score', score, '抽奖奖品')
export const coupon = (id: number) => (member: Member) => giveCoupon(member, id)

type Drawn = DrawnPrize & { id: number }

/** What a game of prizes answers. */
export function drawGame({ name, score, perday, prizes }: Game): Record<string, Endpoint> {
  // Created inside drawGame, so each game counts its own draws.
  const drawn = ofMember<Drawn>()
  const today = () => timeText().slice(0, 10)
  // Without a member no rows are counted and the full `perday` comes back, which lets `index`
  // answer visitors who are not signed in.
  const remainOf = (member?: Member) => {
    const rows = member ? drawn.of(member).rows : []
    return perday - rows.filter(({ createtime }) => createtime?.startsWith(today())).length
  }
  const guize =
    `<p>1. 每位会员每天可以抽 ${perday} 次${score ? `，每次消耗 ${score} 积分` : ''}。</p>` +
    '<p>2. 积分和优惠券立即到账，实物奖品请在“我的奖品”里填写收货地址。</p>'

  function pick(): number {
    // Each prize takes its odds off the roll, and the one that brings it below zero wins. With
    // odds 30, 30, 20, 20 a roll of 45 leaves 15, then -15, so the second prize wins.
    let left = Math.random() * 100
    const place = prizes.findIndex(({ odds }) => (left -= odds) < 0)
    // If the odds add up to less than 100, a high roll finds nothing and the -1 becomes the first
    // prize.
    return Math.max(place, 0)
  }

  return {
    index({ session: { member } }: Ask) {
      const jxlist = prizes.map(({ name, pic }, place) => ({ id: place + 1, name, pic }))
      const record: Fields | undefined = member && drawn.of(member).rows[0]
      return { status: 1, info: { id: 1, name, guize, score }, jxlist, remain: remainOf(member), record }
    },

    draw(ask) {
      const member = memberOf(ask)
      if (remainOf(member) <= 0) refuse('今天的次数用完了，明天再来吧')
      // Charging comes after the limit check and before the pick, so an error here leaves nothing
      // drawn, given or recorded.
      pay(member, 'score', score, name)
      const place = pick()
      const { name: jxmc, pic, give, isNothing } = prizes[place]
      give?.(member)
      // Status 2 marks what was paid out at once; a prize without `give` starts at 0, and
      // `saveaddress` moves it to 1.
      const [iswin, status] = [isNothing ? 0 : 1, give ? 2 : 0]
      const record = drawn
        .of(member)
        .add({ jxid: place + 1, jxmc, pic, iswin, status, createtime: timeText() })
      return { status: 1, remain: remainOf(member), record }
    },

    myprize(ask) {
      const won = drawn.of(ask).rows.filter(({ iswin }) => iswin)
      return { status: 1, datalist: pageOf(won, ask) }
    },

    saveaddress(ask) {
      const { id, linkman, tel, area, address } = ask.data
      if (!linkman || !tel || !address) refuse('请填写收货信息')
      drawn.of(ask).change(id, { linkman, tel, area, address, status: 1 })
      return { status: 1, msg: '提交成功' }
    },
  }
}
