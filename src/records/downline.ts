type Value = number | string

/** Somebody in the member's team. */
export interface TeamMember {
  id: Value
  headimg?: string
  nickname?: string
  /** When they joined: Unix seconds or a text. */
  createtime?: Value
  levelid?: Value
  levelname?: string
  levelsort?: Value
  tel?: string
  /** Who has brought them. */
  pid?: Value

  /** Figures; what the server hasn't worked out yet is "计算中". */
  teamyeji?: Value
  selfyeji?: Value
  team_down_total?: Value
  team_order_count?: Value
  team_order_money?: Value
  goodsnum?: Value
}

/** What the member's own level allows in the team. */
export interface TeamRights {
  /** How many depths of the team are listed. */
  can_agent?: Value
  /** 1: balance, or points, can be given to others. */
  team_givemoney?: Value
  team_givescore?: Value
  /** 1: the team can be filtered by the time of joining. */
  team_month_data?: Value
  /** 1: the sum of the team's performance is shown. */
  team_yeji?: Value
  zt_member_limit?: Value
}
