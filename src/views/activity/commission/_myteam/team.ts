import { isOn, t, toNumber } from '@/app'
import { pending } from '@/components/downline/team-figures'
import type { TeamMember, TeamAnswer } from '@/records/downline'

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
