import type { Loose } from '@/records/loose'

/** What a fee depends on: the kinds of cases, and the provinces where they differ. */
export interface FeeAnswer {
  type_list: { id: Loose; name: string }[]
  province_list?: string[]
  type_id?: Loose
  province_name?: string
}
