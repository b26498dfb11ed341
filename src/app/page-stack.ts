import { shallowReactive } from 'vue'
import { isBlocking } from './dialogs'
import { livePath, resolvePath } from './links'
import { createPage, type OpenPage } from './open-page'
import { pageTable } from './page-table'

/** The open pages, the visible one last. The ones below stay alive; the same path can stand here twice. */
export const stack = shallowReactive<OpenPage[]>([])

/** How the last change came about, for the animation. */
export const lastMove = shallowReactive({ kind: 'none' as 'push' | 'pop' | 'none' })

const mostPages = 10

export function topPage(): OpenPage | undefined {
  return stack.at(-1)
}

type OpenMode = 'navigate' | 'redirect' | 'reLaunch'

/** The mode as links and servers name it; any other name opens the page on top. */
export function openMode(name = ''): OpenMode {
  if (name === 'reLaunch') return name
  return name === 'redirect' || name === 'redirectTo' ? 'redirect' : 'navigate'
}

export function hasPage(link: string): boolean {
  return resolvePath(livePath(link)) in pageTable
}

/** Opens a page; a path that isn't in the page table opens nothing. */
export function openPage(link: string, mode: OpenMode = 'navigate') {
  const live = livePath(link)
  const path = resolvePath(live, topPage()?.path)
  const row = pageTable[path]
  if (!row) return
  const page = createPage(path, live.includes('?') ? live.slice(live.indexOf('?')) : '', row)
  if (mode === 'reLaunch') {
    change('none', 0, page)
  } else if (mode === 'redirect' || stack.length >= mostPages) {
    change('none', stack.length - 1, page)
  } else {
    change('push', stack.length, page)
  }
}

/**
 * Closes the topmost question or pop-up of the page on top; false when none is open. Nobody leaves while an
 * order or a payment is under way: its page has to tell how that went.
 */
export function closeLayer(): boolean {
  if (isBlocking()) return true
  const close = topPage()?.layers.at(-1)
  close?.()
  return !!close
}

/** Closes the pages above the place `index`. */
export function closeAbove(index: number) {
  change('pop', index + 1)
}

function change(kind: typeof lastMove.kind, keep: number, ...opened: OpenPage[]) {
  lastMove.kind = kind
  stack.splice(Math.max(keep, 0), Infinity, ...opened).forEach((page) => page.close())
}
