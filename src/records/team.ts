import type { ProductRecord } from './product'

type Value = number | string

/** A product that is bought in teams. */
export interface TeamProduct extends ProductRecord {
  /** Places of a team. */
  teamnum?: Value
  /** Set: its teams have no certain size. */
  collage_type?: Value
  /** 1: it can be bought alone too. */
  isopen_buy?: Value
  /** Lucky buying: so many of a team get the goods. */
  gua_num?: Value
  /** 1: the rules of the draw are shown. */
  show_teamnum?: Value
  /** 1: what the others get is of the kind `bzjl_type`: 1 money, 2 points, 3 commission, 4 a coupon. Else it is money. */
  linktype?: Value
  bzjl_type?: Value
  /** The money, as pages and as lists name it. */
  fy_money_val?: Value
  money?: Value
  bzj_score?: Value
  bzj_commission?: Value
}

export interface TeamRecord {
  id: Value
  /** The leader and their picture. */
  mid?: Value
  headimg?: string
  /** 1 open, 2 full and successful, 3 failed. */
  status?: Value
  teamnum: Value
  /** Members so far. */
  num: Value
  /** Unix seconds at which an open team ends. */
  endtime?: Value
  /** The time left in words, where the end isn't told. */
  djs?: string
}

export interface TeamMember {
  id: Value
  headimg?: string
  /** 1: drawn from a full team to get the goods. */
  iszj?: Value
}
