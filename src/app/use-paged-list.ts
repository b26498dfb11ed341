import { reactive } from 'vue'
import { alert } from './dialogs'
import { decodeOption } from './links'
import { get, post, type Answer } from './request'
import { isRefused, isWhole, type Needs } from './refusal'
import { asSender } from './sender'
import { thisPage, useLoad } from './use-page'
import { toList } from './values'

interface PagedListOptions<Row, T> {
  method?: 'GET' | 'POST'
  /** Keys sent beside `pagenum`, the tab and the keyword. */
  keys?: () => object
  /** Where the rows stand in the answer: 'datalist' unless said, also 'data' or 'data.list'. */
  rows?: string
  /** The tab to begin with, and the key under which it is sent ('st' unless said). The query may name another. */
  st?: string
  stKey?: string
  /** What the first answer of a load must hold beside its rows. Without it the member can load again. */
  needs?: Needs<T>
  /** What else the page takes from the first answer of a load, or from each. */
  first?: (answer: Answer<T>) => void
  every?: (answer: Answer<T>) => void
  /** Rows as the page shows them. */
  map?: (row: Row) => Row
  /** A list inside a page that has a load of its own; the page calls `getdata` itself. */
  inner?: boolean
  /** The server sends all rows at once. */
  whole?: boolean
}

export interface PagedList<Row> {
  /** The rows to draw. Of a very long answer the first ones, and more when the end comes near. */
  datalist: Row[]
  pagenum: number
  /** The first page came back empty. */
  nodata: boolean
  /** A later page came back empty. */
  nomore: boolean
  loading: boolean
  /** The rows are those of before; new ones are on their way. */
  outdated: boolean
  /** The last request got no answer. */
  lost: boolean
  keyword: string
  st: string
  /** The tab that the rows belong to: the old ones stay until the new ones arrive. */
  shownSt: string
  /** Loads the list anew; with `append` its next page. */
  getdata(append?: boolean): Promise<void>
  /** What `keys` sends has changed: loads the list anew. The old rows stay until the new ones arrive. */
  restart(): Promise<void>
  changetab(st: string): void
  searchConfirm(keyword: string): void
}

/** How many rows of one answer are drawn at a time. */
const portion = 30

/**
 * A list that the server sends page by page. Only the newest load counts: what comes late for an older tab,
 * search or load is dropped, and one next page is asked for at a time. `<list-end>` asks for the next pages.
 */
export function usePagedList<Row extends object, T extends object = object>(
  endpoint: string,
  options: PagedListOptions<Row, T> = {},
): PagedList<Row> {
  const page = thisPage()
  const { method = 'POST', rows = 'datalist', stKey = 'st' } = options
  const tab = options.st === undefined ? '' : page.opt[stKey] || options.st
  let newest = 0
  /** What has arrived and isn't drawn yet. */
  let rest: Row[] = []
  let drawn = portion

  const list = reactive({
    datalist: [] as Row[],
    pagenum: 1,
    nodata: false,
    nomore: false,
    loading: false,
    outdated: false,
    lost: false,
    keyword: decodeOption(page.opt.keyword),
    st: tab,
    shownSt: tab,

    async getdata(append = false) {
      if (append && list.loading) return
      if (append && rest.length) return drawMore()
      if (append && (list.nodata || list.nomore || options.whole)) return
      const load = ++newest
      const pagenum = append ? list.pagenum + 1 : 1
      list.loading = true
      if (!append) list.nodata = list.nomore = false
      const sent = {
        ...options.keys?.(),
        ...(options.st === undefined ? {} : { [stKey]: list.st }),
        ...(list.keyword || page.row.titleNView ? { keyword: list.keyword } : {}),
        ...(options.whole ? {} : { pagenum }),
      }
      const sender = options.inner ? { page } : { page, load: page.loads }
      const answer = await asSender(sender, () => (method === 'GET' ? get : post)<T>(endpoint, sent))
      if (load !== newest) return
      list.loading = list.outdated = false
      const isNo = !!answer && isRefused(answer)
      if (isNo) alert(answer.msg)
      // A further page that didn't come can be asked for again.
      list.lost = !answer || (append ? isNo : !isWhole(answer, options.needs))
      if (list.lost && !append) list.datalist = rest = []
      if (!answer || list.lost) return
      take(answer, pagenum)
      if (!append && !options.inner) await page.loaded()
    },

    async restart() {
      drawn = portion
      list.outdated = true
      if (!options.inner) page.scroller?.scrollTo(0, 0)
      await list.getdata()
    },

    changetab(st: string) {
      list.st = st
      list.restart()
    },

    searchConfirm(keyword: string) {
      list.keyword = keyword.trim()
      list.restart()
    },
  }) as PagedList<Row>

  function take(answer: Answer<T>, pagenum: number) {
    const found = toList(valueAt(answer, rows) as Row[])
    const shown = options.map ? found.map(options.map) : found
    if (pagenum === 1) options.first?.(answer)
    options.every?.(answer)
    if (pagenum === 1) {
      list.datalist = shown.slice(0, drawn)
      rest = shown.slice(drawn)
      list.nodata = !shown.length
      list.shownSt = list.st
    } else if (shown.length) {
      rest = shown
      drawMore()
    } else {
      list.nomore = true
    }
    list.pagenum = pagenum
  }

  function drawMore() {
    list.datalist.push(...rest.splice(0, portion))
    // Loaded anew, the list is as long as it was.
    if (options.whole) drawn = list.datalist.length
  }

  if (!options.inner) {
    useLoad(() => list.getdata())
    page.searchConfirm = list.searchConfirm
  }
  return list
}

/** The part of a record that a path such as "data.list" names. */
function valueAt(record: object, path: string): unknown {
  return path.split('.').reduce<unknown>((part, key) => (part as Record<string, unknown>)?.[key], record)
}
