import type { ProductRecord } from './product'
import type { Loose } from '@/records/loose'

/** A product that is bought in teams. */
export interface TeamProduct extends ProductRecord {
  /** Places of a team. */
  teamnum?: Loose
  /** Set: its teams have no certain size. */
  collage_type?: Loose
  /** 1: it can be bought alone too. */
  isopen_buy?: Loose
  /** Lucky buying: so many of a team get the goods. */
  gua_num?: Loose
  /** 1: the rules of the draw are shown. */
  show_teamnum?: Loose
  /** 1: what the others get is of the kind `bzjl_type`: 1 money, 2 points, 3 commission, 4 a coupon. Else it is money. */
  linktype?: Loose
  bzjl_type?: Loose
  /** The money, as pages and as lists name it. */
  fy_money_val?: Loose
  money?: Loose
  bzj_score?: Loose
  bzj_commission?: Loose
}

export interface TeamRecord {
  id: Loose
  /** The leader and their picture. */
  mid?: Loose
  headimg?: string
  /** 1 open, 2 full and successful, 3 failed. */
  status?: Loose
  teamnum: Loose
  /** Members so far. */
  num: Loose
  /** Unix seconds at which an open team ends. */
  endtime?: Loose
  /** The time left in words, where `endtime` doesn't come. */
  djs?: string
}

export interface Teammate {
  id: Loose
  headimg?: string
  /** 1: drawn from a full team to get the goods. */
  iszj?: Loose
}
