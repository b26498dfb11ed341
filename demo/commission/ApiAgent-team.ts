/*
 * Shows a member's team, sums what it has bought and changes levels, balances and places in it.
 * Reading goes through depthsBelow, which splits the team into three depths, and then through
 * bought, sum and pieces. Writing happens on the objects that teamOf and levelOf hand out, so
 * later requests see the change. The lists answer some figures with a waiting text, and separate
 * endpoints compute them for one member.
 */
import { memberOf, pageOf, refuse, type AnswerOf, type Ask, type Endpoint } from '../ask'
import { earn, pay, type Fund } from '../funds'
import { levelNameOf, levelOf, levels } from '../member/levels'
import type { Order } from '../orders/order'
import { dayText, timeText } from '../texts'
import { depthsBelow, ordersSince, teamOf, teammateWith, type Teammate } from './team'

/**
 * The pid comes from the teammate, because the place in a team is kept there and not on the
 * member.
 */
function shown({ member, pid }: Teammate) {
  const { id, nickname, headimg, tel, joined } = member
  const { levelid } = levelOf.of(member)
  const levelname = levelNameOf(member)
  return { id, nickname, headimg, tel, pid, levelid, levelname, levelsort: levelid, createtime: joined }
}

const rights = { can_agent: 3, team_givemoney: 1, team_givescore: 1 }

/**
 * An absent keyword becomes the empty text, which every name includes, so nobody is filtered out.
 */
const matching =
  (keyword = '') =>
  ({ member }: Teammate) =>
    `${member.nickname}${member.tel}`.includes(keyword)

/**
 * Turns the joining time from seconds into a day text. The filters in team compare it as text, so
 * the dates asked for need the same form.
 */
const dayOf = ({ member }: Teammate) => timeText(new Date(member.joined * 1000)).slice(0, 10)

/** The team of the member who asks, or of somebody in it. */
export function team(ask: Ask): AnswerOf<'ApiAgent/team'> {
  const { st = '1', mid, keyword, date_start, date_end, checkLevelid, month_search } = ask.data
  // A given mid must belong to the asker's team, or teammateWith refuses before anything is
  // listed.
  const depths = depthsBelow(ask, mid ? teammateWith(ask, mid).member.id : memberOf(ask).id)
  const all = depths.flat()
  // 1 to 3 pick one depth and 4 takes all of them; another number gives an empty list. The counts
  // in userinfo come from depths and all, so the filters don't change them.
  const found = (String(st) === '4' ? all : (depths[Number(st) - 1] ?? []))
    .filter(matching(keyword))
    .filter((mate) => !date_start || (dayOf(mate) >= date_start && dayOf(mate) <= date_end))
    .filter((mate) => !month_search || dayOf(mate).startsWith(month_search))
    .filter(({ member }) => !Number(checkLevelid) || levelOf.of(member).levelid === Number(checkLevelid))
  // Stands in for five figures that get_member_yeji returns under the same keys, which spares the
  // list from reading every teammate's orders.
  const pending = '计算中'
  return {
    status: 1,
    datalist: pageOf(found, ask, 5).map((mate) => ({
      ...shown(mate),
      teamyeji: pending,
      selfyeji: pending,
      team_down_total: pending,
      team_order_count: pending,
      team_order_money: pending,
    })),
    userinfo: {
      myteamCount1: depths[0].length,
      myteamCount2: depths[1].length,
      myteamCount3: depths[2].length,
      myteamCount4: all.length,
    },
    userlevel: rights,
    levelList: levels.map(({ id, name }) => ({ id, name })),
    all_level: levels.map(({ id, name }) => ({ id, name })),
    month_item: [0, 1, 2].map((back) => dayText(-30 * back).slice(0, 7)),
    team_auth: 1,
  }
}

/**
 * Each sum of sales here starts from this, so orders in status 0 or 4 count nowhere, nor do those
 * from before the teammate joined.
 */
const bought = (mates: Teammate[]) =>
  mates.flatMap(ordersSince).filter(({ status }) => status !== 0 && status !== 4)
const sum = (rows: { totalprice: string }[]) =>
  rows.reduce((all, { totalprice }) => all + Number(totalprice), 0).toFixed(2)

export function get_team_yeji(ask: Ask) {
  // An id from outside the team isn't refused here: depthsBelow looks only within the asker's
  // team, finds nobody, and the sums are 0.00. The member named by mid is not counted, only those
  // below.
  const mates = depthsBelow(ask, Number(ask.data.mid) || memberOf(ask).id).flat()
  const rows = bought(mates)
  const ofMonth = rows.filter(({ createtime }) => createtime.startsWith(dayText().slice(0, 7)))
  return {
    status: 1,
    data: { team_yeji_total: sum(rows), now_month_yeji: sum(ofMonth), next_up_ordermoney: '800.00' },
  }
}

export function get_member_yeji(ask: Ask): AnswerOf<'ApiAgent/get_member_yeji'> {
  const mate = teammateWith(ask, ask.data.mid)
  const below = depthsBelow(ask, mate.member.id).flat()
  // The teammate's own orders are part of the team's sum, while team_down_total counts only those
  // below.
  const rows = bought([mate, ...below])
  return {
    status: 1,
    data: {
      teamyeji: sum(rows),
      selfyeji: sum(bought([mate])),
      team_down_total: below.length,
      team_order_count: rows.length,
      team_order_money: sum(rows),
    },
  }
}

export function levelUp(ask: Ask) {
  const level = levelOf.of(teammateWith(ask, ask.data.mid).member)
  // The current level is refused as well as lower ones, so a level can't be set twice.
  if (Number(ask.data.levelId) <= level.levelid) refuse('只能升级到更高的等级')
  level.levelid = Number(ask.data.levelId)
  return { status: 1, msg: '升级成功' }
}

/**
 * The fund name is also the request field that holds the amount, so givemoney reads money and
 * givescore reads score.
 */
const giftOf = (fund: Fund) => (ask: Ask) => {
  const member = memberOf(ask)
  const other = teamOf(ask).find((mate) => mate.member.id === Number(ask.data.id))?.member
  if (!other) refuse('该会员不在您的团队中')
  const amount = Number(ask.data[fund])
  // Written as a negation so that NaN, from a missing or unreadable amount, is refused along with
  // zero and negatives.
  if (!(amount > 0)) refuse('请输入正确的数量')
  // Paying comes first: if it throws, the other member receives nothing.
  pay(member, fund, amount, `转给${other.nickname}`)
  earn(other, fund, amount, `${member.nickname}转入`)
  return { status: 1, msg: '转账成功' }
}
export const givemoney = giftOf('money')
export const givescore = giftOf('score')

/** Two members change places: each then belongs to whom the other one belonged to. */
export const change_down_user: Endpoint = {
  get(ask): AnswerOf<'ApiAgent/change_down_user'> {
    const mate = teammateWith(ask, ask.data.now_down)
    const below = depthsBelow(ask, mate.member.id).flat()
    // Leaves out those with the same pid, the teammate included, since a swap would change
    // nothing. Those below are left out because a swap would close a loop: if B belongs to A, A
    // would end up belonging to itself.
    const others = teamOf(ask).filter((other) => other.pid !== mate.pid && !below.includes(other))
    return { status: 1, member: shown(mate), change_downs: others.map(shown) }
  },
  post(ask) {
    const [one, other] = [ask.data.new_down, ask.data.old_down].map((id) => teammateWith(ask, id))
    // Kept aside because the next line overwrites it: pids 7 and 9 become 9 and 7. Whoever is
    // below either of them moves along, as their pid names the member and not the place.
    const { pid } = one
    one.pid = other.pid
    other.pid = pid
    return { status: 1, msg: '换位成功' }
  },
}

const listOf = (belongs: (mate: Teammate, ask: Ask) => boolean) => (ask: Ask) => {
  const found = teamOf(ask).filter((mate) => belongs(mate, ask) && matching(ask.data.keyword)(mate))
  return { status: 1, datalist: pageOf(found, ask).map(shown), userlevel: rights }
}
export const teamline = listOf(() => true)
export const sameline = listOf(({ member }) => levelOf.of(member).levelid === levels[0].id)

/** What each has sold, by amount and by pieces. */
export function teamyejitongji(ask: Ask): AnswerOf<'ApiAgent/teamyejitongji'> {
  const { mid, keyword } = ask.data
  const depths = depthsBelow(ask, mid ? teammateWith(ask, mid).member.id : memberOf(ask).id)
  const found = depths[0].filter(matching(keyword))
  return {
    status: 1,
    datalist: pageOf(found, ask).map((mate) => {
      // A teammate with nobody below gets the sum at once; for others the amount is left to
      // get_teamyejitongji. The pieces are counted in both cases.
      const below = depthsBelow(ask, mate.member.id).flat()
      const rows = bought([mate, ...below])
      const isBig = below.length > 0
      return { ...shown(mate), teamyeji: isBig ? '计算中' : sum(rows), goodsnum: pieces(rows) }
    }),
    userinfo: { set_tongji: { slje: 3, yeji_name: '业绩' } },
    userlevel: { ...rights, team_yeji: 1 },
  }
}

/**
 * Adds up num over all order lines: one order with 2 and another with 1 and 3 make 6.
 */
const pieces = (rows: Order[]) =>
  rows.flatMap(({ prolist }) => prolist).reduce((all, { num }) => all + num, 0)

export function get_teamyejitongji(ask: Ask) {
  const rows = bought(depthsBelow(ask, Number(ask.data.mid) || memberOf(ask).id).flat())
  return { status: 1, data: { team_yeji_total: sum(rows), team_num_total: pieces(rows) } }
}

export function goodsinfo(ask: Ask): AnswerOf<'ApiAgent/goodsinfo'> {
  const mate = teammateWith(ask, ask.data.mid)
  const lines = bought([mate, ...depthsBelow(ask, mate.member.id).flat()]).flatMap(({ prolist }) => prolist)
  // One row for each order line, so goods bought in two orders appear twice. A price of 12.50 and
  // 3 pieces give 37.50.
  const rows = lines.map(({ id, name, pic, num, sell_price }) => ({
    id,
    name,
    pic,
    num,
    money: (Number(sell_price) * num).toFixed(2),
  }))
  return { status: 1, datalist: pageOf(rows, ask) }
}
