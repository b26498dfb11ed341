/*
 * Lets members buy a product together, for both team activities. `readTeamed` sets the price and
 * notes in the order how it was bought; once the order is paid, `enterTeam` uses that note to add
 * the member to a team or to found one. A team therefore holds only members whose order went
 * through the `paid` step.
 */
import { refuse, type Ask, type Fields } from '../ask'
import type { Member } from '../members'
import type { LineOrder } from '../orders/line-orders'
import { ofAll } from '../records'
import { timeText, yuan } from '../texts'
import { activityShop } from './activity-shop'
import { choose, guigeOf, type Bought } from './bought'
import { offerRow } from './offers'

type TeamActivity = 'collage' | 'luckycollage'

/** Some who buy a product together. */
export interface Team {
  id: number
  activity: TeamActivity
  proid: number
  /** How many it takes. */
  teamnum: number
  createtime: string
  /** The leader first. */
  members: { mid: number; nickname: string; headimg: string }[]
}

/**
 * Shared by both activities and all members, so that a teamid sent by one member finds the team
 * that another began.
 */
export const teams = ofAll<Team>()

/** What is bought alone (`buytype` 1) has its usual price; 2 starts a team, 3 joins one. */
function readTeamed(activity: TeamActivity, { data }: Ask): Bought {
  const { proid, ggid, num, teamid } = data
  // A missing or zero buytype counts as 1, buying alone.
  const buytype = Number(data.buytype) || 1
  const chosen = choose(activity, proid, ggid, num)
  const price = buytype === 1 ? Math.round(chosen.spec.price * 100) : chosen.price
  // A team that doesn't exist or has all its members is refused before checkout goes on.
  if (buytype === 3 && isFull(teams.find(teamid, '该团不存在'))) refuse('该团已满')
  // The price has to be replaced before `guigeOf` reads it, or someone buying alone would see the
  // team price. For a leader, a leadermoney of 5 becomes 500 cents off.
  const bought = { ...chosen, price }
  return {
    ...bought,
    leader: buytype === 2 ? Number(offerRow(activity, bought.good).leadermoney ?? 0) * 100 : 0,
    answer: {
      guige: guigeOf(bought),
      product_price: yuan(price * bought.num),
      totalnum: bought.num,
      buytype,
    },
    order: { buytype, teamid: buytype === 3 ? Number(teamid) : 0 },
  }
}

export const isFull = ({ members, teamnum }: Team) => members.length >= teamnum

/** Who has paid belongs to the team, or leads a new one. */
function enterTeam(activity: TeamActivity, order: LineOrder, { id, nickname, headimg }: Member) {
  // Bought alone, an order has no team to enter.
  if (order.buytype === 1) return
  const { proid, teamid } = order
  const { teamnum }: Fields = offerRow(activity, choose(activity, proid, 0).good)
  // No team is found for an order that starts one, so a new team is added and its payer becomes
  // the first member, the leader.
  const known = teams.rows.find((team) => team.id === teamid)
  const team = known ?? teams.add({ activity, proid, teamnum, createtime: timeText(), members: [] })
  team.members.push({ mid: id, nickname, headimg: headimg || '/upload/avatar-1.svg' })
  // An order that started a team held 0 until now; from here on it points to its team.
  order.teamid = team.id
}

export function teamShop(activity: TeamActivity) {
  return activityShop(activity, {
    read: (ask) => readTeamed(activity, ask),
    pointsForFreight: activity === 'collage',
    paid: (order, member) => enterTeam(activity, order, member),
  })
}
