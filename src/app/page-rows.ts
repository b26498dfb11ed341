import type { PageEntry } from './page-table'

/** Nearly every visit begins at the home page; the table of all the others comes when that one has drawn. */
const home: Record<string, PageEntry | undefined> = {
  'pages/index/index': { navigationBarTitleText: '', enablePullDownRefresh: true, isQuit: true },
}

let table: typeof home | undefined

export const hasPageTable = () => !!table

let coming: Promise<{ pageTable: typeof home }> | undefined
/** Links that wait for it are opened in the order in which they came. */
export async function loadPageTable() {
  try {
    table = (await (coming ??= import('./page-table'))).pageTable
  } catch (fault) {
    coming = undefined
    throw fault
  }
}

/** Nothing for a path that no page has; false while nobody can tell yet. */
export const rowOf = (path: string): PageEntry | undefined | false =>
  home[path] ?? (table ? table[path] : false)

/** Until the table is there, what the app itself leads to counts as a page. */
export const isPage = (path: string) => rowOf(path) !== undefined
