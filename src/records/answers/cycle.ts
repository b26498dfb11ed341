import type { Loose } from '@/records/loose'
import type { ProductDetail } from '@/records/product'
import type { StageAnswer } from '@/records/cycle'

export interface CycleAnswers {
  'ApiCycle/planDetail': StageAnswer
  'ApiCycle/planWrite': PlanOffer
}

interface PlanOffer extends ProductDetail {
  /** How often it can come. */
  pspls: { pspl: Loose; name: string }[]
  min_qsnum?: Loose
  max_qsnum?: Loose
  /** Between which days the first delivery can take place. */
  start_date: string
  last_date?: string
}
