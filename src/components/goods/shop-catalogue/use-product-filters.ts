import { computed, shallowRef } from 'vue'
import { App, isRefused, isSet, same, thisPage, toList } from '@/app'
import type { Filters, Id } from './filters'
import type { ParamFilter } from '@/records/product-filter'

/** The filters in force, and the ones marked in the drawer that don't apply yet. */
export function useProductFilters() {
  const { cid = '', cid2 = '', gid = '', bid = '' } = thisPage().opt
  const opened: Filters = { cid, cid2, gid, proparams: {} }
  const applied = shallowRef(opened)
  const marked = shallowRef(opened)
  /** The parameters that goods of the marked category have. */
  const params = shallowRef<ParamFilter[]>([])

  async function loadParams() {
    const category = () => (isSet(marked.value.cid) ? marked.value.cid : cid)
    const wanted = category()
    const answer = await App.get('ApiShop/getparamlist', { cid: wanted, bid })
    if (wanted === category()) params.value = answer && !isRefused(answer, '1') ? toList(answer.data) : []
  }

  /** Parameters belong to a category and go with it. */
  function changed(filters: Filters, change: Partial<Filters>): Filters {
    const leaves = change.cid !== undefined && !same(change.cid || 0, filters.cid || 0)
    return { ...filters, ...(leaves && { proparams: {} }), ...change }
  }

  function mark(change: Partial<Filters>) {
    const before = marked.value.cid
    marked.value = changed(marked.value, change)
    if (marked.value.cid !== before) loadParams()
  }

  const plain = (ids: Id | Id[]) => [ids].flat().filter(isSet).map(String).sort()
  const choices = ({ cid, cid2, gid, proparams }: Filters) =>
    JSON.stringify([plain(cid), plain(cid2), plain(gid), proparams])

  return {
    applied,
    /** The list shows less than the page was opened for. */
    isNarrowed: computed(() => choices(applied.value) !== choices(opened)),
    marked,
    params,
    loadParams,
    mark,
    /** A choice outside the drawer counts at once. */
    choose(change: Partial<Filters>) {
      applied.value = changed(applied.value, change)
      mark(change)
    },
    /** Always a new record: the list is searched anew even when nothing was marked. */
    apply: () => (applied.value = { ...marked.value }),
    /** Back to the categories that the page was opened with, without a group; parameters stay marked. */
    reset: () => mark({ cid, cid2, gid: '' }),
  }
}
