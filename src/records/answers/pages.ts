/*
 * Types the home page's reply, taken in whole from its record.
 */
import type { HomeAnswer } from '@/records/home'

export interface PagesAnswers {
  'ApiIndex/index': HomeAnswer
}
