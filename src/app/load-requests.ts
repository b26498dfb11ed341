import type { OpenPage } from './open-page'
import type { Sender } from './sender'

/** The requests of loads that are on their way, each with what ends it. */
const underWay = new Map<AbortController, Sender>()
const brokenOff = new WeakSet<OpenPage>()

/** Sends a request, which can be broken off when it belongs to a load. Actions never are. */
export function breakable<T>(sender: Sender, ask: (end?: AbortSignal) => Promise<T>): Promise<T> {
  if (sender.load === undefined || sender.outlives) return ask()
  const end = new AbortController()
  underWay.set(end, sender)
  return ask(end.signal).finally(() => underWay.delete(end))
}

/** The load of a page that has been covered or closed leaves the line to the next one. */
export function breakOffLoad(page: OpenPage) {
  if (!page.loading || page.acting) return
  const ends = [...underWay].filter(([, sender]) => sender.page === page).map(([end]) => end)
  if (!ends.length) return
  // What still comes is of an older load.
  page.loads++
  page.loading = page.refreshing = false
  brokenOff.add(page)
  ends.forEach((end) => end.abort())
}

/** Whether the page has to load again, now that it is back in front. */
export const wasBrokenOff = (page: OpenPage) => brokenOff.delete(page)
