/*
 * Types archive and project replies alike: a detail endpoint gives one record, a list endpoint
 * gives rows of that same type.
 */
import type { FormRecord } from '@/records/form-record'
import type { ProjectRecord } from '@/records/project'

export interface FilesAnswers {
  'ApiArchives/detail': {
    detail: FormRecord
  }
  'ApiArchives/index': { datalist: FormRecord[] | '' }
  'ApiProject/detail': {
    detail: ProjectRecord
  }
  'ApiProject/myrecord': { datalist: ProjectRecord[] | '' }
}
