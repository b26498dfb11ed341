/*
 * Types the staff's edit form for a points good: a partial record plus the categories.
 */
import type { Loose } from '@/records/loose'
import type { Category } from '@/records/category'
import type { PointsGood } from '@/records/points-good'

export interface StaffCatalogueAnswers {
  'ApiAdminScoreshopProduct/edit': {
    data?: Partial<PointsGood> & { cid?: Loose; status?: Loose }
    clist?: Category[]
  }
}
