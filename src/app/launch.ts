import { watch } from 'vue'
import { listenToPhone } from '@/phone/app-events'
import { platform } from '@/phone/device'
import { followAddress, openedKey } from './address-bar'
import { openedLink } from './read-launch-data'
import { obey } from './control-statuses'
import { foreground } from './foreground'
import { globalData } from './global-data'
import { takeLaunchQuery } from './launch-query'
import { openPage, plugIn, pressBack } from './navigation'
import { loadPageTable } from './page-rows'
import { stack, topPage } from './page-stack'
import { steerBy } from './request'
import { tendScreen } from './screen'
import { openSocket } from './socket'

/**
 * Starts the app once, in the visit that has begun: see `read-launch-data.ts`. It asks the server for nothing.
 * `loadPages` fetches what the next pages need.
 */
export async function onLaunch(loadPages: () => Promise<unknown>) {
  steerBy(obey)
  plugIn({ act: async (...link) => (await import('./action-links')).followAction(...link) })
  tendScreen()
  if (platform() === 'ios') import('./back-swipe').then(({ followBackSwipe }) => followBackSwipe())

  if (!openedLink().startsWith(globalData.indexurl)) await loadPageTable().catch(() => {})
  openPage(openedLink(), 'reLaunch', openedKey())
  if (!stack.length) openPage(globalData.indexurl, 'reLaunch')
  followAddress()
  endLaunchScreen(loadPages)

  listenToPhone({
    foreground() {
      foreground.value = true
      onShow()
    },
    background: () => (foreground.value = false),
    back: pressBack,
    link: followOutsideLink,
  })
}

/** A web share link that the phone opened with the app. */
function followOutsideLink(address: string) {
  if (!address.includes('#/')) return
  const link = address.slice(address.indexOf('#') + 1)
  takeLaunchQuery(link, globalData)
  openPage(link)
}

/** The launch screen stays until there is a page to see, or to try again. */
function endLaunchScreen(loadPages: () => Promise<unknown>) {
  const stop = watch(
    () => topPage()?.isload || topPage()?.lost || (topPage()?.loads && !topPage()?.loading),
    (ready) => {
      if (!ready) return
      document.getElementById('launch')?.remove()
      stop()
      fetchAhead(loadPages)
    },
    { flush: 'post' },
  )
}

/**
 * What the next tap needs comes while nothing else does. Who loses the network at once still has to be told, but the
 * first page is painted before.
 */
function fetchAhead(loadPages: () => Promise<unknown>) {
  setTimeout(() => {
    const taps = import('./near-misses').then(({ sortNearMisses }) => sortNearMisses())
    Promise.all([taps, import('./dialog-controls')]).catch(() => {})
  }, 300)
  setTimeout(() => {
    Promise.all([loadPageTable(), loadPages(), import('./action-links')]).catch(() => {})
  }, 1000)
}

/** On every return to the foreground: a sleeping phone loses its connection without a word. */
function onShow() {
  if (Number(globalData.mid) !== 0 && globalData.socket_token) openSocket()
}
