/*
 * Types the answers for a tour's pictures and its poster; both picture lists may be missing or ''.
 */
import type { Loose } from '@/records/loose'
import type { TourPicture } from '@/records/tour'

export interface ToursAnswers {
  'ApiTour/lookalbum': {
    pics?: TourPicture[] | ''
  }
  'ApiTour/lookupimg': {
    pics?: TourPicture[] | ''
    can_add?: number | string | boolean
    can_del?: number | string | boolean
  }
  'ApiTour/tuiguang': {
    poster: string
    trid?: Loose
  }
}
