import type { Flag, Loose } from '@/records/loose'
import type { Category } from '@/records/category'

export interface ParamFilter {
  key: string
  name?: string
  values: string[]
}

/** What the shop offers to narrow a list down by. */
export interface FilterOffer {
  clist?: Category[] | ''
  clist2?: Category[] | ''
  glist?: { id: Loose; name: string }[] | ''
  topshowcategory?: Loose
  set?: { group_multi_select?: Loose } | ''
  list_sort_show?: string[] | ''
  needlocation?: Flag
}
