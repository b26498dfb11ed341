import { inject, onMounted, onScopeDispose, watch, type InjectionKey } from 'vue'
import { foreground } from './foreground'
import type { OpenPage } from './open-page'
import { topPage } from './page-stack'

export const pageKey: InjectionKey<OpenPage> = Symbol('page')

/** The page that a component stands on. */
export function thisPage(): OpenPage {
  const page = inject(pageKey)
  if (!page) throw new Error('Outside of a page')
  return page
}

/** Runs `step` whenever the page comes to the front, the first time included. */
export function onShow(step: () => void) {
  const isShown = whetherShown()
  onMounted(() => isShown() && step())
  watch(isShown, (shown) => shown && step())
}

/**
 * Takes what a page above has handed back. Where the app was loaded anew meanwhile, that is newer than what has been
 * kept of this page, which comes back with its first load.
 */
export function onHanded<T>(step: (record: T) => void) {
  const page = thisPage()
  onShow(() => {
    const record = page.take<T>()
    if (record === undefined) return
    if (page.isload) step(record)
    else
      watch(
        () => page.isload,
        () => step(record),
        { once: true },
      )
  })
}

/** Runs `step` whenever the page is covered, closed or left for another app. */
export function onHide(step: () => void) {
  const isShown = whetherShown()
  let shown = isShown()
  watch(isShown, (now) => {
    shown = now
    if (!now) step()
  })
  // A page that closes ends before its watchers have looked.
  onScopeDispose(() => shown && step())
}

/** Whether somebody looks at the page. */
export function whetherShown() {
  const page = thisPage()
  return () => topPage() === page && foreground.value
}

/** Hears how far the page has been scrolled, in screen pixels. */
export function onPageScroll(step: (top: number) => void) {
  const page = thisPage()
  const hear = () => step(page.scroller!.scrollTop)
  onMounted(() => {
    const scroller = page.scroller
    scroller?.addEventListener('scroll', hear, { passive: true })
    onScopeDispose(() => scroller?.removeEventListener('scroll', hear))
  })
}
