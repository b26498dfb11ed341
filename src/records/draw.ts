import type { ProductRecord } from './product'
import type { Loose } from '@/records/loose'

/** One period of a draw that takes place once all its places are taken, as lists show it. */
export interface DrawPeriod {
  hid: Loose
  cycles: Loose
  product?: Pick<ProductRecord, 'pic' | 'name'>
  custom_text?: string
  /** How full it is, of a hundred. */
  percent?: Loose
  /** What friends are invited to order. */
  proid: Loose
  pic?: string
}

/** One period on its own page. */
export interface DrawPeriodAnswer {
  data?: {
    product?: ProductRecord[] | ''
    custom_text?: string
    cycles: Loose
    /** Places left. */
    surplus?: Loose
    guize?: string
    /** Who has won, and what. */
    member?: { headimg?: string; nickname: string } | ''
    award?: { pic?: string; name: string }[] | ''
  }
  /** Who has a place. */
  userlist?: { headimg?: string }[] | ''
  /** Who won earlier periods. */
  bobaolist?: { cycles: Loose; nickname: string; tourl?: string }[] | ''
}

/** A prize that a wheel or scratch card offers. */
export interface DrawPrize {
  id: Loose
  name: string
  pic?: string
}

/** What a member has drawn. */
export interface DrawnPrize {
  id: Loose
  /** The prize, and its name. */
  jxid: Loose
  jxmc: string
  pic?: string
  /** 0: nothing has been won. */
  iswin?: Loose
  createtime?: string
  /** 0: it waits for an address, 1: on its way, 2: the member has it. */
  status?: Loose
  /** Where it is sent. */
  linkman?: string
  tel?: string
  area?: string
  address?: string
}

/** A wheel or scratch card, and how the member stands with it. */
export interface DrawGame {
  info: {
    id: Loose
    name?: string
    /** The rules. */
    guize?: string
    /** What one draw costs in points. */
    score?: Loose
  }
  jxlist: DrawPrize[] | ''
  /** How often the member may still draw. */
  remain?: Loose
  /** What the member drew last. */
  record?: DrawnPrize | ''
}
