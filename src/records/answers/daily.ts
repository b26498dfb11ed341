/*
 * Types one daily reading with its thoughts, and the list of readings, whose rows have the type of
 * that detail.
 */
import type { Thought, DailyReading } from '@/records/reading'

export interface DailyAnswers {
  'ApiDaily/daily': {
    datalist: Thought[] | ''
    sysset?: { name?: string; logo?: string }
    detail: DailyReading
  }
  'ApiDaily/wqlist': { datalist: DailyReading[] | '' }
}
