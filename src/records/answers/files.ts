import type { FormRecord } from '@/records/form-record'
import type { ProjectRecord } from '@/records/project'

export interface FilesAnswers {
  'ApiProject/myrecord': { datalist: ProjectRecord[] | '' }
  'ApiArchives/index': { datalist: FormRecord[] | '' }
  'ApiArchives/detail': {
    detail: FormRecord
  }
  'ApiProject/detail': {
    detail: ProjectRecord
  }
}
