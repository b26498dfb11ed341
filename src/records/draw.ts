import type { ProductRecord } from './product'

type Value = number | string

/** One period of a draw that takes place once all its places are taken, as lists show it. */
export interface DrawPeriod {
  hid: Value
  cycles: Value
  product: Pick<ProductRecord, 'pic' | 'name'>
  custom_text?: string
  /** How full it is, of a hundred. */
  percent?: Value
  /** What friends are invited to order. */
  proid: Value
  pic?: string
}

/** One period on its own page. */
export interface DrawPeriodAnswer {
  data?: {
    product?: ProductRecord[] | ''
    custom_text?: string
    cycles: Value
    /** Places left. */
    surplus?: Value
    guize?: string
    /** Who has won, and what. */
    member?: { headimg?: string; nickname: string } | ''
    award?: { pic?: string; name: string }[] | ''
  }
  /** Who has a place. */
  userlist?: { headimg?: string }[] | ''
  /** Who won earlier periods. */
  bobaolist?: { cycles: Value; nickname: string; tourl?: string }[] | ''
}
