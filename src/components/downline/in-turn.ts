import { reactive, watch } from 'vue'
import type { OpenPage, PagedList } from '@/app'
import { asSender } from '@/app/sender'

/**
 * Figures that the server works out only when it is asked: for one thing after the other, in a page that shows the
 * rest meanwhile. `begin` drops what was asked before, and nothing is asked once the page has closed. Where no answer
 * comes the rest waits for `goOn`.
 */
export function askInTurn<T, Found>(
  page: OpenPage,
  ask: (item: T) => Promise<Found | undefined>,
  take: (item: T, found: Found) => void,
) {
  let waiting: T[] = []
  let round = 0

  const turn = reactive({
    running: false,
    stopped: false,
    /** Stopped before the end. A page that loads anew may begin again by itself. */
    get failed(): boolean {
      return turn.stopped && !page.loading
    },

    begin(items: T[]) {
      waiting = [...items]
      return turn.goOn()
    },

    /** More of the same, behind what is still waiting. */
    add(items: T[]) {
      waiting.push(...items)
      return turn.running || turn.stopped ? undefined : turn.goOn()
    },

    async goOn() {
      const own = ++round
      const load = page.loads
      turn.stopped = false
      turn.running = waiting.length > 0
      while (waiting.length) {
        const found = await asSender({ page, load }, () => ask(waiting[0]))
        if (own !== round || page.closed) return
        if (found === undefined) {
          turn.running = false
          turn.stopped = true
          return
        }
        take(waiting.shift()!, found)
      }
      turn.running = false
    },
  })
  return turn
}

/** Asks for the rows of a list that still lack figures, the further pages behind the first. */
export function askForRows<Row extends object, Found>(
  page: OpenPage,
  list: PagedList<Row>,
  lacksFigures: (row: Row) => boolean,
  ask: (row: Row) => Promise<Found | undefined>,
  take: (row: Row, found: Found) => void,
) {
  const turn = askInTurn(page, ask, take)
  watch([() => list.datalist, () => list.datalist.length], ([rows, count], [before, known]) => {
    if (rows !== before) turn.begin(rows.filter(lacksFigures))
    else if (count > known) turn.add(rows.slice(known).filter(lacksFigures))
  })
  return turn
}
