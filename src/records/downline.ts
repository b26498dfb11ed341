import type { Loose } from '@/records/loose'

/** Somebody in the member's team. */
export interface TeamMember {
  id: Loose
  headimg?: string
  nickname?: string
  /** When they joined: Unix seconds or a text. */
  createtime?: Loose
  levelid?: Loose
  levelname?: string
  levelsort?: Loose
  tel?: string
  /** Who has brought them. */
  pid?: Loose

  /** Figures; what the server hasn't worked out yet is "计算中". */
  teamyeji?: Loose
  selfyeji?: Loose
  team_down_total?: Loose
  team_order_count?: Loose
  team_order_money?: Loose
  goodsnum?: Loose
}

export interface MemberLevel {
  id: Loose
  name: string
}

/** What the member's own level allows in the team. */
export interface TeamRights {
  /** How many depths of the team are listed. */
  can_agent?: Loose
  /** 1: balance, or points, can be given to others. */
  team_givemoney?: Loose
  team_givescore?: Loose
  /** 1: the team can be filtered by the time of joining. */
  team_month_data?: Loose
  /** 1: the sum of the team's performance is shown. */
  team_yeji?: Loose
  zt_member_limit?: Loose
}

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
