/*
 * Types the school class list as pairs of id and name.
 */
import type { Loose } from '@/records/loose'

export interface SchoolAnswers {
  'ApiProductThali/getSchoolClassList': {
    data: Choice[]
  }
}

export interface Choice {
  id: Loose
  name: string
}
