import { onMounted, onScopeDispose, type ShallowRef } from 'vue'

/**
 * Runs `step` when the mark comes within a screen of what is seen, so that a quick finger finds the next rows
 * there. Ask `again()` after more rows: a mark that stays in reach runs it once.
 */
export function useNear(mark: Readonly<ShallowRef<HTMLElement | null>>, step: () => void) {
  let watcher: IntersectionObserver | undefined

  function again() {
    if (!mark.value) return
    watcher?.unobserve(mark.value)
    watcher?.observe(mark.value)
  }

  onMounted(() => {
    // Of several notes at once the last one tells how it is now.
    watcher = new IntersectionObserver((notes) => notes.at(-1)!.isIntersecting && step(), {
      root: scrollerOf(mark.value!),
      rootMargin: '100%',
    })
    again()
  })
  onScopeDispose(() => watcher?.disconnect())
  return again
}

/** The pane that an element scrolls in. */
export function scrollerOf({ parentElement }: HTMLElement): HTMLElement | null {
  const scrolls = !parentElement || /auto|scroll/.test(getComputedStyle(parentElement).overflowY)
  return scrolls ? parentElement : scrollerOf(parentElement)
}
