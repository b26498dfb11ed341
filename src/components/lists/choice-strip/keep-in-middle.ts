import { nextTick, watch, type ShallowRef } from 'vue'

/** Scrolls a row or column so that its marked entry stands in the middle, whenever `marked` changes. */
export function keepInMiddle(
  scroller: Readonly<ShallowRef<HTMLElement | null>>,
  entry: string,
  marked: () => unknown,
) {
  let behavior: ScrollBehavior = 'instant'
  watch(
    marked,
    async () => {
      await nextTick()
      const mark = scroller.value?.querySelector<HTMLElement>(entry)
      if (!mark) return
      const { clientWidth, clientHeight } = scroller.value!
      const left = mark.offsetLeft - (clientWidth - mark.offsetWidth) / 2
      const top = mark.offsetTop - (clientHeight - mark.offsetHeight) / 2
      scroller.value!.scrollTo({ left, top, behavior })
      behavior = 'smooth'
    },
    { immediate: true },
  )
}
