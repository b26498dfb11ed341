/**
 * Shows the beginning of the `count` rows that stand above a list's end, right below the bars that stay. Answers how far
 * under the upper edge of their pane they begin then.
 */
export function showBeginning(pane: Element, end: Element, count: number): number {
  const first = firstRow(end, count)
  const bars = barsOver(first, pane)
  const place = () => first.getBoundingClientRect().top - pane.getBoundingClientRect().top
  if (place() < bars) {
    const top = pane.scrollTop + place()
    // What stands above the rows is seen too, unless it is long.
    pane.scrollTo(0, top < pane.clientHeight / 2 ? 0 : top - bars)
  }
  return Math.max(place(), bars)
}

/** The rows stand in an element of their own, or are elements of one kind. */
function firstRow(end: Element, count: number): Element {
  const [last, ...others] = elementsBefore(end).filter((element) => element.clientHeight)
  if (!last) return end
  const kind = ({ tagName, classList }: Element) => `${tagName} ${classList[0]}`
  const rows = others.slice(0, count - 1).filter((element) => kind(element) === kind(last))
  return rows.length === count - 1 ? (rows.at(-1) ?? last) : last
}

/** How far the bars above a row reach into its pane while that scrolls. */
function barsOver(row: Element, pane: Element): number {
  const ends = elementsBefore(row).map((element) => {
    const { position, top } = getComputedStyle(element)
    return position === 'sticky' ? parseFloat(top) + element.clientHeight : 0
  })
  const outer = row.parentElement
  return Math.max(0, ...ends, outer && outer !== pane ? barsOver(outer, pane) : 0)
}

/** What stands before an element within the same one, the nearest first. */
function elementsBefore(element: Element): Element[] {
  const all = [...element.parentElement!.children]
  return all.slice(0, all.indexOf(element)).reverse()
}
