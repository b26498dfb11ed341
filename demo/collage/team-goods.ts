/*
 * Builds the answers for goods sold to teams: catalogue, product page, team page and poster, for
 * whichever activity it is given. Goods and their details come from the shared activity code,
 * teams from the store in teams.ts. Both pages show a team by the same row, and nothing here
 * changes a team.
 */
import type { Ask, Fields } from '../ask'
import { activityGoods } from '../activities/activity-goods'
import { offeredGood } from '../activities/offers'
import { isIn, teams, type Team, type TeamActivity } from './teams'

/** What the catalogues, the page of a product and that of a team answer. */
export function teamGoods(activity: TeamActivity) {
  const { categories, found, detail, around, getposter } = activityGoods(activity)

  return {
    classify: (ask: Ask) => ({ status: 1, data: categories(ask) }),

    /** The rows by both names that lists read. */
    prolist(ask: Ask) {
      const rows = found(ask)
      return { status: 1, data: rows, datalist: rows }
    },

    product(ask: Ask) {
      const { member } = ask.session
      const good = offeredGood(activity, ask.data.id)
      const open = teams.rows.filter((team) => {
        // Leaves out teams that are full, over or already the member's own; without a member isIn
        // is false and excludes none.
        return (
          team.activity === activity && team.proid === good.id && team.status === 1 && !isIn(team, member)
        )
      })
      return {
        status: 1,
        ...detail(good),
        ...around(good, ask),
        ...(activity === 'luckycollage' && { couponlist: [] }),
        teamList: open.map(teamRow),
        teamCount: open.reduce((sum, { members }) => sum + members.length, 0),
        shopset: { comment: 1, showjd: 1 },
      }
    },

    team({ data, session: { member } }: Ask) {
      const team = teams.find(data.teamid, '该团不存在')
      // One of three places taken leaves 2, shown as blank faces. A team without a fixed size has
      // teamnum 0, which would give a number below 0 here.
      const free = Math.max(0, team.teamnum - team.members.length)
      // Picks fields, so that member and order stay out of the answer.
      const members = team.members.map(({ id, headimg, iszj }) => ({ id, headimg, iszj }))
      return {
        status: 1,
        ...detail(offeredGood(activity, team.proid)),
        team: teamRow(team),
        userlist: [...members, ...Array.from({ length: free }, () => ({ id: 0, headimg: '' }))],
        haveme: isIn(team, member) ? 1 : 0,
      }
    },

    getposter,
  }
}

const teamRow = ({ id, members, teamnum, status, endtime }: Team): Fields => ({
  id,
  mid: members[0].id,
  headimg: members[0].headimg,
  teamnum,
  num: members.length,
  status,
  endtime,
})
