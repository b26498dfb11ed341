import { ref, watch, type Ref, type StyleValue } from 'vue'
import type { PagedList } from '@/app'
import { showBeginning } from './rows-above'
import { scrollerOf } from './use-near'

/**
 * Other rows are seen from their beginning. Those of before stand there until the new ones have come, under a veil at
 * the place that this answers. `mark` is the end of the list.
 */
export function useVeil(mark: Readonly<Ref<HTMLElement | null>>, list: () => PagedList<object>) {
  const veil = ref<StyleValue>()
  watch(
    () => list().outdated,
    (isOutdated) => {
      const pane = mark.value && scrollerOf(mark.value)
      if (!pane) return
      // Else the browser would follow a row to its new place.
      pane.style.overflowAnchor = 'none'
      const begin = showBeginning(pane, mark.value!, list().datalist.length)
      if (!isOutdated) pane.style.overflowAnchor = ''
      veil.value = isOutdated ? placeUnder(pane, begin) : undefined
    },
    { flush: 'post' },
  )
  return veil
}

/** What is seen of a pane from `begin` on. */
function placeUnder(pane: Element, begin: number): StyleValue {
  // Within a page, or in a sheet over it.
  const outer = pane.closest('.visible-area, #app')!.getBoundingClientRect()
  const { left, top, bottom, width } = pane.getBoundingClientRect()
  const y = Math.min(top + begin, bottom)
  const [x, dy, w, h] = [left - outer.left, y - outer.top, width, bottom - y].map((length) => `${length}px`)
  return { left: x, top: dy, width: w, height: h }
}
