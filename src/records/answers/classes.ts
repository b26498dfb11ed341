/*
 * Types two ApiYueke replies: a coach with a list of classes, and a lesson of which any field may
 * be missing.
 */
import type { LessonRecord, CoachRecord, ClassRecord } from '@/records/class'

export interface ClassesAnswers {
  'ApiYueke/workerinfo': {
    data: CoachRecord
    prolist?: ClassRecord[] | ''
  }
  'ApiYueke/yueke': {
    data?: Partial<LessonRecord>
  }
}
