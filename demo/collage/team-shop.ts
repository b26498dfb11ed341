/*
 * Sells goods to teams through the shared activityShop and adds what teams need: the price by
 * buytype, a check of the team asked for, and entry after payment. readTeamed changes no team.
 * Just the paid step does, so an unpaid order holds no place.
 */
import { memberOf, type Ask } from '../ask'
import { activityShop } from '../activities/activity-shop'
import { choose, guigeOf, type Bought } from '../activities/bought'
import { offerRow } from '../activities/offers'
import { fromCents } from '../texts'
import { enterTeam, joinableTeam, type TeamActivity } from './teams'

/** What is bought alone (`buytype` 1) has its usual price; 2 starts a team, 3 joins one. */
function readTeamed(activity: TeamActivity, ask: Ask): Bought {
  const { proid, ggid, num, teamid } = ask.data
  const buytype = Number(ask.data.buytype) || 1
  const chosen = choose(activity, proid, ggid, num)
  const { good, spec } = chosen
  // Cents: 19.9 yuan times 100 is slightly under 1990 in floating point, hence the rounding.
  const bought = { ...chosen, price: buytype === 1 ? Math.round(spec.price * 100) : chosen.price }
  // The checkout names the team only with the order.
  if (buytype === 3 && teamid) joinableTeam(activity, teamid, good.id, memberOf(ask))
  return {
    ...bought,
    leader: buytype === 2 ? Number(offerRow(activity, good).leadermoney ?? 0) * 100 : 0,
    answer: {
      guige: guigeOf(bought),
      product_price: fromCents(bought.price * bought.num),
      totalnum: bought.num,
      buytype,
    },
    order: { buytype, teamid: buytype === 3 ? Number(teamid) : 0 },
  }
}

export function teamShop(activity: TeamActivity) {
  return activityShop(activity, {
    read: (ask) => readTeamed(activity, ask),
    pointsForFreight: activity === 'collage',
    // An order bought alone stays out of teams.
    paid: (order, member) => order.buytype !== 1 && enterTeam(activity, order, member),
  })
}
