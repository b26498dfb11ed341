/*
 * Checks which team tabs a member gets and how late figures are merged.
 */
import { expect, it } from 'vitest'
import { fillFigures, isPending, teamTabs } from './team'

// An empty level falls back to one depth, and tab 4 depends on `team_auth` alone.
it.each([
  [{ can_agent: '3' }, 1, '1 2 3 4'],
  [{ can_agent: 2 }, 0, '1 2'],
  [{ can_agent: 1 }, 0, '1'],
  ['' as const, '1', '1 4'],
])('a level of %j with the right %s to the team sees the tabs %s', (userlevel, team_auth, tabs) => {
  const found = teamTabs({ userlevel, team_auth, userinfo: { myteamCount1: 7 } })
  expect(found.map(([st]) => st).join(' ')).toBe(tabs)
  expect(found[0][1]).toBe('一级(7)')
})

// `teamyeji` stays 80 although 99 is found. Pending money renews both order figures: the count
// goes from 2 to 3, and the money, absent from `found`, becomes 0.
it('fills in only what was pending', () => {
  const member = { id: 1, teamyeji: 80, team_order_count: 2, team_order_money: '计算中' }
  expect(isPending(member)).toBe(true)
  fillFigures(member, { teamyeji: 99, team_order_count: 3 })
  expect(member).toEqual({ id: 1, teamyeji: 80, team_order_count: 3, team_order_money: 0 })
  expect(isPending(member)).toBe(false)
})
