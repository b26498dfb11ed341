import { onMounted, onScopeDispose, shallowRef, useTemplateRef, watch } from 'vue'
import { placeCards } from './waterfall'

/** So long the cards wait for their pictures; one that never comes doesn't hold back the list. */
const patience = 1000

interface Waterfall {
  /** The ids of the cards, in order. */
  ids: () => unknown[]
  cols: () => number
  offset: () => number
  /** New cards have got their place. */
  placed: () => void
}

/** Lays the children of the element "box" into columns, all new ones at once when their pictures are there. */
export function useWaterfall({ ids, cols, offset, placed }: Waterfall) {
  const box = useTemplateRef<HTMLElement>('box')
  const layout = shallowRef(placeCards([], cols(), offset()))
  const arrived = new Set<unknown>()
  let shown: unknown[] = []
  let timer = 0
  let watcher: ResizeObserver | undefined

  onMounted(() => {
    watcher = new ResizeObserver(() => place(shown.length))
    watch(ids, takeList, { immediate: true, flush: 'post' })
  })
  onScopeDispose(() => {
    watcher?.disconnect()
    clearTimeout(timer)
  })

  /** Rows that were appended wait for their place; a list that begins otherwise is laid out anew. */
  function takeList(list: unknown[]) {
    const news = list.findIndex((id, index) => id !== shown[index])
    const kept = news < 0 ? list.length : news
    shown = list.slice(0, kept)
    place(kept)
    if (kept === list.length) return
    for (const card of Array.from(box.value!.children).slice(kept)) watcher!.observe(card)
    clearTimeout(timer)
    timer = window.setTimeout(showAll, patience)
    showWhenComplete()
  }

  function pictureArrived(id: unknown) {
    arrived.add(id)
    if (shown.length < ids().length) showWhenComplete()
  }

  function showWhenComplete() {
    if (ids().every((id) => arrived.has(id))) showAll()
  }

  function showAll() {
    clearTimeout(timer)
    shown = ids()
    place(shown.length)
    placed()
  }

  function place(count: number) {
    // Asking for sizes makes the browser lay out the whole page at once: only when there is something to place.
    if (!count) return void (layout.value = placeCards([], cols(), offset()))
    // A covered page has no sizes; it comes back as it was.
    if (!box.value?.offsetWidth) return
    const heights = Array.from(box.value.children)
      .slice(0, count)
      .map((card) => (card as HTMLElement).offsetHeight)
    layout.value = placeCards(heights, cols(), offset(), layout.value.places.slice(0, count))
  }

  return { layout, pictureArrived }
}
