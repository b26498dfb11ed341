import type { ProductRecord } from './product'
import type { Loose } from '@/records/loose'

/** What one piece costs in the points shop: points, money beside them, or money alone. */
export interface PointsPrice {
  score_price?: Loose
  money_price?: Loose
}

/** A product of the points shop; its `sell_price` is what it is worth. */
export interface PointsGood extends ProductRecord, PointsPrice {
  show_lvprice?: Loose
  /** What members of each level pay. */
  new_lvprice_data?: { name: string; score: Loose; money: Loose; is_select?: Loose }[] | ''
  /** What sharing it may earn, in money and in points, each with the words after it. */
  commission?: Loose
  commission_desc?: string
  commission_score?: Loose
  commission_score_desc?: string
}
