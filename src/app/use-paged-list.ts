import { onScopeDispose, reactive } from 'vue'
import type { Answers, RowOf } from '@/records/answers'
import { decodeOption } from './links'
import { get, post, type Answer } from './request'
import { isRefused, isWhole, type Needs, type Success } from './refusal'
import { asSender } from './sender'
import { thisPage } from './this-page'
import { refuseLoad, useLoad } from './use-page'
import { toList } from './values'

interface PagedListOptions<Row, T> {
  method?: 'GET' | 'POST'
  /**
   * Keys sent beside `pagenum`, the tab and the keyword; `keyword: ''` sends one also while nothing is searched. False
   * asks for rows that follow those which stand there.
   */
  keys?: (isAnew: boolean) => object
  /** Where the rows stand in the answer: 'datalist' unless said, also 'data' or 'data.list'. */
  rows?: string
  /** The tab to begin with, and the key under which it is sent ('st' unless said). The query may name another. */
  st?: string
  stKey?: string
  /** The key under which the keyword is sent ('keyword' unless said). */
  wordKey?: string
  /** What the first answer of a load must hold beside its rows. Without it the member can load again. */
  needs?: Needs<T>
  /** A look at the first answer of a load, which `answer` keeps, or at each. It may say that the list has ended. */
  first?: (answer: Answer<T>) => void
  every?: (answer: Answer<T>) => void
  /** By default every status but 0 is a success. */
  success?: Success<Answer<T>>
  /** What follows a refused load once it is told. */
  refused?: (answer: Answer<T>) => void
  /** What tells one row from the others, unless its id. Without either each is another one. */
  keyOf?: (row: Row) => unknown
  /** Rows as the page shows them. */
  map?: (row: Row) => Row
  /** A list inside a page that has a load of its own; the page calls `getdata` itself. */
  inner?: boolean
  /** The server sends all rows at once. */
  whole?: boolean
}

export interface PagedList<Row, T = object> {
  /** The rows to draw. Of a very long answer the first ones, and more when the end comes near. */
  datalist: Row[]
  /** Those, and what has come and isn't drawn yet. */
  arrived(): Row[]
  /** The first page's answer, which may say more than its rows. */
  answer?: Answer<T>
  pagenum: number
  /** The first page came back empty. */
  nodata: boolean
  /** A later page came back empty. */
  nomore: boolean
  /** The server sends all rows at once. */
  whole?: boolean
  loading: boolean
  /** The rows are those of before; new ones are on their way. */
  outdated: boolean
  /** The last request got no answer. */
  lost: boolean
  keyword: string
  /** What stands in the search field; it counts from the next tab on, or once it is confirmed. */
  typed?: string
  st: string
  /** The tab that the rows belong to: the old ones stay until the new ones arrive. */
  shownSt: string
  /** Loads the list anew, as long as it is; with `append` its next page. */
  getdata(append?: boolean): Promise<void>
  /** What `keys` sends has changed: loads the list anew. The old rows stay until the new ones arrive. */
  restart(): Promise<void>
  changetab(st: string): void
  searchConfirm(keyword: string): void
}

/** How many rows of one answer are drawn at a time. */
const portion = 30

const lists = new Set<PagedList<object>>()

/** The server has deleted what a row shows: it goes at once, whatever becomes of the load that follows. */
export function dropRow(row: object) {
  for (const list of lists)
    if (list.datalist.includes(row)) list.datalist = list.datalist.filter((other) => other !== row)
}

/**
 * A list that the server sends page by page. Only the newest load counts: what comes late for an older tab,
 * search or load is dropped, and one next page is asked for at a time. `<list-end>` asks for the next pages.
 */
export function usePagedList<E extends keyof Answers>(
  endpoint: E,
  options?: PagedListOptions<RowOf<Answers[E]>, Answers[E]>,
): PagedList<RowOf<Answers[E]>, Answers[E]>
export function usePagedList<Row extends object, T extends object = object>(
  endpoint: string,
  options?: PagedListOptions<Row, T>,
): PagedList<Row, T>
export function usePagedList<Row extends object, T extends object = object>(
  endpoint: string,
  options: PagedListOptions<Row, T> = {},
): PagedList<Row, T> {
  const page = thisPage()
  const { method = 'POST', rows = 'datalist', stKey = 'st', wordKey = 'keyword' } = options
  const tab = options.st === undefined ? '' : page.opt[stKey] || options.st
  let newest = 0
  /** What has arrived and isn't drawn yet. */
  let rest: Row[] = []

  const list = reactive({
    datalist: [] as Row[],
    answer: undefined,
    pagenum: 1,
    nodata: false,
    nomore: false,
    whole: options.whole,
    loading: false,
    outdated: false,
    lost: false,
    keyword: decodeOption(page.opt.keyword),
    typed: undefined,
    st: tab,
    shownSt: tab,

    async getdata(append = false) {
      if (append && list.loading) return
      if (append && rest.length) return drawMore()
      if (append && (list.nodata || list.nomore || options.whole)) return
      const load = ++newest
      const isSame = !append && !list.outdated && (!!list.datalist.length || (list.nodata && page.renewing))
      const first = append ? list.pagenum + 1 : 1
      // Loaded anew, the list is as long as it was, and the member keeps their place in it.
      const last = isSame && !page.refreshing ? list.pagenum : first
      list.loading = true
      if (!append && !isSame) list.nodata = list.nomore = false
      const sender = options.inner ? { page } : { page, load: page.loads }
      const [answer, ...further] = await asSender(sender, () => Promise.all(ask(first, last)))
      if (load !== newest) return
      list.loading = list.outdated = false
      const isNo = !!answer && isRefused(answer, options.success)
      if (isNo) refuseLoad(page, answer, options.refused)
      const isLost = !answer || isNo || (!append && !isWhole(answer, options.needs))
      // What didn't come or was refused can be asked for again; rows that only have grown older stay.
      list.lost = isLost && !isSame
      if (list.lost && !append) list.datalist = rest = []
      if (isLost) return
      const end = further.findIndex((answer) => !answer || isRefused(answer, options.success))
      const found = further.slice(0, end < 0 ? undefined : end) as Answer<T>[]
      take([answer, ...found], first, isSame ? list.datalist.length : 0)
      if (!append && !options.inner) await page.loaded()
    },

    arrived: () => [...(list.datalist as Row[]), ...rest],

    async restart() {
      list.outdated = true
      // A page that still waits for its first answer goes on loading.
      await (options.inner || page.isload ? list.getdata() : page.getdata())
    },

    changetab(st: string) {
      list.st = st
      list.searchConfirm(list.typed ?? list.keyword)
    },

    searchConfirm(keyword: string) {
      list.keyword = keyword.trim()
      list.typed = undefined
      list.restart()
    },
  }) as PagedList<Row, T>

  /** The answers of pages that follow each other, from `first` on. */
  function ask(first: number, last: number) {
    const sent = {
      ...options.keys?.(first === 1),
      ...(options.st === undefined ? {} : { [stKey]: list.st }),
      ...(list.keyword || page.row.titleNView ? { [wordKey]: list.keyword } : {}),
    }
    return Array.from({ length: last - first + 1 }, (_, place) => {
      const numbered = options.whole ? sent : { ...sent, pagenum: first + place }
      return (method === 'GET' ? get : post)<T>(endpoint, numbered)
    })
  }

  const keyOf = options.keyOf ?? ((row: Row) => (row as { id?: unknown }).id ?? row)
  const rowsOf = (answer: Answer<T>) => toList(valueAt(answer, rows) as Row[])

  /** `drawn` rows stand there already. */
  function take(answers: Answer<T>[], first: number, drawn: number) {
    // What was added meanwhile has pushed rows that stand there already to the next page.
    const known = new Set(first === 1 ? [] : list.datalist.map(keyOf))
    const shown = answers.flatMap((answer) => {
      const rows = options.map ? rowsOf(answer).map(options.map) : rowsOf(answer)
      const fresh = rows.filter((row) => !known.has(keyOf(row)))
      fresh.forEach((row) => known.add(keyOf(row)))
      return fresh
    })
    if (first === 1) {
      list.answer = answers[0]
      const length = Math.max(drawn, portion)
      list.datalist = shown.slice(0, length)
      rest = shown.slice(length)
      list.nodata = !shown.length
      list.nomore = answers.length > 1 && !rowsOf(answers.at(-1)!).length
      list.shownSt = list.st
    } else {
      rest = shown
      list.nomore = !rest.length
      drawMore()
    }
    list.pagenum = first + answers.length - 1
    if (first === 1) options.first?.(answers[0])
    answers.forEach((answer) => options.every?.(answer))
  }

  function drawMore() {
    list.datalist.push(...rest.splice(0, portion))
  }

  lists.add(list)
  onScopeDispose(() => lists.delete(list))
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
