/*
 * Types the settings of the gift page, and the order that prodh answers.
 */
import type { Loose } from '@/records/loose'
import type { GiftOrder } from '@/records/gift-order'

export interface GiftsAnswers {
  'ApiLipin/index': {
    lipinset?: { needno?: Loose; desc?: string }
  }
  'ApiLipin/prodh': GiftOrder
}
