import { onScopeDispose, watch } from 'vue'
import { onOnline } from '@/phone/app-events'
import { wasBrokenOff } from './load-requests'
import type { OpenPage } from './open-page'
import { countActions, lateActions } from './request'
import { countHandovers, memberChanges } from './session'
import { onHide, thisPage, whetherShown } from './this-page'

const living = new WeakSet<OpenPage>()

/** For what changes without the member: the page loads again each time it comes back to the front. */
export function reloadOnShow() {
  living.add(thisPage())
}

const whileLooking = 60_000

/**
 * For what staff keep before them: it also loads while they look, once a minute and whenever the platform has news. It
 * waits while they are about something. What guests tell each other at a table is heard by everybody: it is news only
 * for pages about `tables`.
 */
export function keepCurrent({ tables = false } = {}) {
  reloadOnShow()
  const page = thisPage()
  const isShown = whetherShown()
  function renew() {
    if (isShown() && page.isload && !page.loading && !page.acting && !page.layers.length) page.renew()
  }
  page.receiveMessage = ({ type }) => {
    if (type !== 'connect' && (tables || !type.startsWith('restaurant_'))) renew()
  }
  const timer = setInterval(renew, whileLooking)
  onScopeDispose(() => clearInterval(timer))
}

/**
 * An action on this page or one above, or a login, may have changed what was loaded before. What the member has typed
 * and chosen stays: see `useEntry` and `useChoice`.
 */
export function renewWhenOutdated(page: OpenPage) {
  let actions = countActions()
  watch(
    () => page.loads,
    () => (actions = countActions()),
    { flush: 'sync' },
  )
  let covered: { member: number; handovers: number; loads: number; loading: boolean } | undefined
  onHide(() => {
    covered = {
      member: memberChanges(),
      handovers: countHandovers(),
      loads: page.loads,
      loading: page.loading,
    }
  })
  const isFree = whetherShown()
  watch(
    () => isFree() && !page.acting,
    (free) => {
      if (!free || !covered) return
      const { member, handovers, loads, loading } = covered
      covered = undefined
      // Whoever comes next finds nothing that somebody else has typed.
      if (handovers !== countHandovers()) return page.goto(`/${page.path}${page.query}`, 'redirect')
      // What came while another page lay over it, such as the way to a login, has led nowhere.
      const isEmpty = loading && !page.loading && !page.isload
      const isOutdated = isEmpty || living.has(page) || member !== memberChanges()
      if (wasBrokenOff(page) || actions !== countActions() || (isOutdated && loads === page.loads))
        page.getdata()
    },
    // What another page hands back is asked for with it.
    { flush: 'post' },
  )
  watch(lateActions, () => isFree() && !page.acting && page.getdata())
  // What got lost with the network comes with it.
  const isLost = async () => !page.loading && !(await page.settled())
  onScopeDispose(onOnline(async () => isFree() && !page.acting && (await isLost()) && page.getdata()))
}
