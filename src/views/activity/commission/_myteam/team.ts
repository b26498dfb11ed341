import { isOn, t, toNumber } from '@/app'
import { pending } from '@/components/downline/team-figures'
import type { MemberLevel, TeamMember, TeamRights } from '@/records/downline'
import type { Loose } from '@/records/loose'

/** The first page of a team. */
export interface TeamAnswer {
  userinfo?: Partial<Record<`myteamCount${1 | 2 | 3 | 4}`, Loose>>
  userlevel?: TeamRights | ''
  /** What others can be raised to; all that there are. */
  levelList?: MemberLevel[] | ''
  all_level?: MemberLevel[] | ''
  month_item?: string[] | ''
  /** 1: the whole team can be seen, and the team of each member. */
  team_auth?: Loose | boolean
}

/** The sums of a team, which come later. */
export interface TeamTotals {
  team_yeji_total?: Loose
  team_miniyeji_total?: Loose
  next_up_ordermoney?: Loose
  now_month_yeji?: Loose
  team_yeji_pronum?: Loose
  yeji_pronum?: Loose
}

/** One tab for every depth that the member's level shows, and one for all of them together. */
export function teamTabs({ userinfo = {}, userlevel, team_auth }: TeamAnswer): [st: string, label: string][] {
  const depths = [2, 3].find((depth) => depth === toNumber(userlevel && userlevel.can_agent)) ?? 1
  const words = [t('一级'), t('二级'), t('三级')].slice(0, depths)
  const tabs = words.map((word, place): [string, string] => [String(place + 1), word])
  if (isOn(team_auth)) tabs.push(['4', t('团队')])
  return tabs.map(([st, word]) => [st, `${word}(${userinfo[`myteamCount${st}` as 'myteamCount1'] ?? 0})`])
}

/** The server hasn't worked out all figures of this member. */
export const isPending = ({ teamyeji, team_order_count, team_order_money }: TeamMember) =>
  [teamyeji, team_order_count, team_order_money].includes(pending)

/** Fills in what was pending, and nothing else. */
export function fillFigures(member: TeamMember, found: Partial<TeamMember>) {
  const {
    teamyeji = 0,
    selfyeji = 0,
    team_down_total = 0,
    team_order_count = 0,
    team_order_money = 0,
  } = found
  const isOrderPending = member.team_order_count === pending || member.team_order_money === pending
  if (member.teamyeji === pending) Object.assign(member, { teamyeji, selfyeji, team_down_total })
  if (isOrderPending) Object.assign(member, { team_order_count, team_order_money })
}
