/*
 * Keeps the teams that buy together and leads each from open to successful or failed. begin opens
 * one and sets its timer, enterTeam adds who has paid, and either the last place or the timer
 * closes it. Orders wait until their team succeeds; a failed team pays them back, and a lucky one
 * draws who gets the goods. The teams at the bottom are opened while the module loads, so they
 * must stay below the constants they use.
 */
import { refuse } from '../ask'
import { offeredGood, offerRow } from '../activities/offers'
import { giveCoupon } from '../coupons/coupons'
import { earn } from '../funds'
import type { Member } from '../members'
import type { LineOrder } from '../orders/line-orders'
import { payBack } from '../payment/pay-back'
import { ofAll } from '../records'
import { now } from '../texts'
import { faceOf } from '../members'

export type TeamActivity = 'collage' | 'luckycollage'

interface TeamMember {
  id: number
  headimg: string
  /** 1: drawn to get the goods of a lucky purchase. */
  iszj?: number
  /** Neighbours of the demo have neither. */
  member?: Member
  order?: LineOrder
}

/** Some who buy a product together. */
export interface Team {
  id: number
  activity: TeamActivity
  proid: number
  /** How many it takes; 0 for as many as come. */
  teamnum: number
  /** 1 open, 2 successful, 3 failed. */
  status: number
  /** Unix seconds. */
  endtime: number
  /** The leader first. */
  members: TeamMember[]
}

const hour = 3600
const lifetime = 24 * hour

export const teams = ofAll<Team>()

function begin(activity: TeamActivity, proid: number, members: TeamMember[], seconds = lifetime): Team {
  const { teamnum, collage_type } = offerRow(activity, offeredGood(activity, proid))
  const endtime = now() + seconds
  // A collage_type that is set means any size: 0 keeps isFull false, so such a team runs until its
  // timer.
  const size = collage_type ? 0 : teamnum
  const team = teams.add({ activity, proid, teamnum: size, status: 1, endtime, members })
  if (isFull(team)) succeed(team)
  // The status test matters because the team may have filled up in the meantime. unref lets the
  // process exit while timers are pending.
  setTimeout(() => team.status === 1 && end(team), seconds * 1000).unref()
  return team
}

const isFull = ({ members, teamnum }: Team) => !!teamnum && members.length >= teamnum

export const isIn = ({ members }: Team, member?: Member) =>
  !!member && members.some((one) => one.member === member)

/** The team that somebody asks to join. */
export function joinableTeam(activity: TeamActivity, teamid: unknown, proid: number, member: Member): Team {
  const team = teams.find(teamid, '该团不存在')
  if (team.activity !== activity || team.proid !== proid) refuse('该团不存在')
  if (isIn(team, member)) refuse('您已经参加了该团')
  if (team.status !== 1) refuse(team.status === 2 ? '该团已满员' : '该团已结束')
  return team
}

/** Who has paid belongs to the team. Who pays too late, or once more, leads a new one. */
export function enterTeam(activity: TeamActivity, order: LineOrder, member: Member) {
  const { id, headimg } = member
  const entering = { id, headimg, member, order }
  const asked = teams.rows.find((team) => team.id === order.teamid && team.status === 1)
  // Nothing is sent before the team is complete.
  order.waits = true
  if (!asked || isIn(asked, member)) {
    // The new team's id replaces the one on the order, so that the order leads to the team it
    // belongs to.
    order.teamid = begin(activity, order.proid, [entering]).id
    return
  }
  // Added before the test, so that the entrant counts for the size and takes part in the draw.
  // succeed clears waits again, which is why that is set first.
  asked.members.push(entering)
  if (isFull(asked)) succeed(asked)
}

function end(team: Team) {
  // Without a fixed size two members are enough once time is up; a leader alone gets the money
  // back.
  if (!team.teamnum && team.members.length > 1) return succeed(team)
  team.status = 3
  for (const one of team.members) giveUp(one, '拼团失败退款')
}

function succeed(team: Team) {
  team.status = 2
  if (team.activity === 'luckycollage') draw(team)
  for (const { order } of team.members) if (order) order.waits = false
}

/** Some get the goods, the others their money and a reward. */
function draw({ activity, proid, members }: Team) {
  const { gua_num, ...reward } = offerRow(activity, offeredGood(activity, proid))
  // Sorts a copy, as members must keep the leader first. With gua_num 1 and three members, one
  // gets the goods and two don't.
  const drawn = new Set([...members].sort(() => Math.random() - 0.5).slice(0, gua_num))
  for (const one of members) {
    one.iszj = drawn.has(one) ? 1 : 0
    // Neighbours can be drawn and use up a place, but have no money to return.
    if (one.iszj || !one.member) continue
    giveUp(one, '拼团未中退款')
    if (reward.bzjl_type === 2) earn(one.member, 'score', reward.bzj_score, '拼团参与奖')
    else if (reward.bzjl_type === 3) earn(one.member, 'commission', reward.bzj_commission, '拼团参与奖')
    else if (reward.bzjl_type === 4) giveCoupon(one.member, 1)
    else earn(one.member, 'money', reward.money, '拼团参与奖')
  }
}

function giveUp({ member, order }: TeamMember, reason: string) {
  // Closing sets status 4, so a second call for the same order returns nothing more.
  if (!member || !order || order.status !== 1) return
  const isBack = payBack(member, order, Number(order.totalprice), reason)
  // Spreading false adds nothing: where payBack fails, the order closes with no refund noted.
  const refund = isBack && { refund_status: 2, refund_money: order.totalprice }
  Object.assign(order, { status: 4, refund_reason: reason, ...refund })
}

/** Neighbours who have begun already. */
const neighbours = (count: number): TeamMember[] =>
  Array.from({ length: count }, (_, place) => ({
    id: -1 - place,
    headimg: faceOf(teams.rows.length + place),
  }))

begin('collage', 26, neighbours(3), 20 * hour)
begin('collage', 26, neighbours(1), 3 * hour)
begin('collage', 22, neighbours(4), 2 * hour)
begin('collage', 23, neighbours(1), 0)
begin('luckycollage', 7, neighbours(2), 6 * hour)
begin('luckycollage', 31, neighbours(2), 6 * hour)
begin('luckycollage', 31, neighbours(3), 6 * hour)
begin('luckycollage', 21, neighbours(6), hour / 2)
