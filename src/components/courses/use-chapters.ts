import { usePagedList } from '@/app'
import type { CourseEntry } from '@/records/course'

/** The chapters of a course, page by page. Where they are `inner`, the page calls `list.getdata` itself. */
export function useChapters(kcid: () => number | string, inner = false) {
  const list = usePagedList('ApiKecheng/getmululist', {
    // Its status says nothing.
    success: () => true,
    inner,
    rows: 'data',
    keys: () => ({ id: kcid() }),
  })
  return {
    list,
    /** Loads on until a chapter is there that fits, or there are no more. */
    async loadTo(fits: (entries: CourseEntry[]) => boolean) {
      while (!fits(list.datalist) && !list.nomore && !list.nodata && !list.lost && !list.loading)
        await list.getdata(true)
    },
  }
}
