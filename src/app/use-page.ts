import { inject, onMounted, onScopeDispose, watch, type InjectionKey } from 'vue'
import { onOnline } from '@/phone/app-events'
import { foreground } from './foreground'
import { alert } from './dialogs'
import type { OpenPage } from './open-page'
import { wasBrokenOff } from './load-requests'
import { topPage } from './page-stack'
import { countActions, lateActions, type ApiAnswer } from './request'
import { memberChanges } from './session'

export const pageKey: InjectionKey<OpenPage> = Symbol('page')

/** The page that a component stands on. */
export function thisPage(): OpenPage {
  const page = inject(pageKey)
  if (!page) throw new Error('Outside of a page')
  return page
}

/**
 * What every page begins with. It loads the page: with `load`, which asks the server, keeps what it needs and
 * calls `page.loaded()`, and with what `useAnswer` and `usePagedList` add. It also loads the page again when it comes
 * back to the front and may have become outdated.
 */
export function usePage(load?: () => unknown): OpenPage {
  const page = thisPage()
  if (load) useLoad(load)
  renewWhenOutdated(page)
  // The parts of the page have added their loads by then.
  onMounted(page.getdata)
  return page
}

/** Adds a load to the page; all its loads run together, when it opens and whenever it loads anew. */
export function useLoad(load: () => unknown) {
  onScopeDispose(thisPage().onLoad(load))
}

/** Runs `step` whenever the page comes to the front, the first time included. */
export function onShow(step: () => void) {
  const isShown = whetherShown()
  onMounted(() => isShown() && step())
  watch(isShown, (shown) => shown && step())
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

function whetherShown() {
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

const living = new WeakSet<OpenPage>()

/** For what changes without the member: the page loads again each time it comes back to the front. */
export function reloadOnShow() {
  living.add(thisPage())
}

const whileLooking = 60_000

/**
 * For what staff keep before them: it also loads while they look, once a minute and whenever the platform has news. It
 * waits while they are about something.
 */
export function keepCurrent() {
  reloadOnShow()
  const page = thisPage()
  const isShown = whetherShown()
  function renew() {
    if (isShown() && page.isload && !page.loading && !page.acting && !page.layers.length) page.renew()
  }
  page.receiveMessage = ({ type }) => {
    if (type !== 'connect') renew()
  }
  const timer = setInterval(renew, whileLooking)
  onScopeDispose(() => clearInterval(timer))
}

/**
 * An action on this page or one above, or a login, may have changed what was loaded before. What the member has typed
 * and chosen stays: see `useEntry` and `useChoice`.
 */
function renewWhenOutdated(page: OpenPage) {
  let actions = countActions()
  watch(
    () => page.loads,
    () => (actions = countActions()),
    { flush: 'sync' },
  )
  let covered: { member: number; loads: number; loading: boolean } | undefined
  onHide(() => (covered = { member: memberChanges(), loads: page.loads, loading: page.loading }))
  const isFree = whetherShown()
  watch(
    () => isFree() && !page.acting,
    (free) => {
      if (!free || !covered) return
      const { member, loads, loading } = covered
      covered = undefined
      // What came while another page lay over it, such as the way to a login, has led nowhere.
      const isEmpty = loading && !page.loading && !page.isload
      const isOutdated = isEmpty || living.has(page) || member !== memberChanges()
      if (wasBrokenOff(page) || actions !== countActions() || (isOutdated && loads === page.loads))
        page.getdata()
    },
  )
  watch(lateActions, () => isFree() && !page.acting && page.getdata())
  // What got lost with the network comes with it.
  const isLost = async () => !page.loading && !(await page.settled())
  onScopeDispose(onOnline(async () => isFree() && !page.acting && (await isLost()) && page.getdata()))
}

/**
 * Tells a refused load: its message, then its link. Without a link the page goes back or on when `then` says so;
 * with neither message nor link the member has no right to see it.
 */
export async function refuseLoad<T extends ApiAnswer>(
  page: OpenPage,
  answer: T,
  then?: 'back' | 'back unless loaded' | ((answer: T) => void),
  denial = '您无查看权限',
) {
  const { msg, url } = answer
  // The load is over, however long the member reads why.
  page.loading = page.refreshing = false
  if (msg || !url) await alert(msg || denial)
  if (url) {
    page.goto(url)
    if (!page.isload) leaveOnReturn(page)
  } else if (typeof then === 'function') then(answer)
  else if (then === 'back' || (then && !page.isload)) page.goback()
}

/** An empty page that has led elsewhere isn't stopped at on the way back, unless it loads then. */
async function leaveOnReturn(page: OpenPage) {
  await new Promise((end) => watch(() => topPage() === page, end, { once: true }))
  if ((await page.inFront()) && !page.loading && !page.isload) page.goback()
}
