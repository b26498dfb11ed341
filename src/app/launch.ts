import { watch, watchEffect } from 'vue'
import { listenToPhone, onOnline } from '@/phone/app-events'
import { platform, systemName } from '@/phone/device'
import { onScreenHeight } from '@/phone/keyboard'
import { readStored, writeStored } from '@/phone/storage'
import { siteConfig, type ExternalConfig } from '@/config'
import { followAddress, openedLink } from './address-bar'
import { error } from './dialogs'
import { foreground } from './foreground'
import { globalData } from './global-data'
import { getopts, getparams, type Options } from './links'
import { pressBack } from './navigation'
import { openPage, stack, topPage } from './page-stack'
import { lostWords } from './request'
import { openSocket } from './socket'
import { rgbText } from './text'

/**
 * Starts the app once: configuration, session, launch values, first page. It asks the server for nothing.
 * `loadPages` fetches what the next pages need.
 */
export function onLaunch(loadPages: () => Promise<unknown>) {
  configure(window.ExternalConfig)
  globalData.session_id = String(readStored('session_id'))
  globalData.platform2 = systemName()
  const link = openedLink()
  takeLaunchQuery(getopts(getparams(link)))
  colourTheApp()
  calmMissingPictures()
  answerFingersAndKeys()
  makeRoomForKeyboard()
  tellLostCode()
  if (platform() === 'ios') import('./back-swipe').then(({ followBackSwipe }) => followBackSwipe())

  openPage(link, 'reLaunch')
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
  takeLaunchQuery(getopts(getparams(link)))
  openPage(link)
}

/** A picture that didn't come leaves a quiet place, and is asked for again when the network is back. */
function calmMissingPictures() {
  const nothing = 'data:image/gif;base64,R0lGODlhAQABAAAAACwAAAAAAQABAAA='
  const calm = ({ target }: Event) => {
    if (!(target instanceof HTMLImageElement) || target.src === nothing) return
    target.dataset.missing = target.src
    target.src = nothing
  }
  const settle = ({ target }: Event) => {
    if (target instanceof HTMLImageElement && target.src !== nothing) delete target.dataset.missing
  }
  document.addEventListener('error', calm, true)
  document.addEventListener('load', settle, true)
  onOnline(() => {
    for (const picture of document.querySelectorAll<HTMLImageElement>('img[data-missing]'))
      if (picture.src === nothing) picture.src = picture.dataset.missing!
  })
}

function answerFingersAndKeys() {
  // iOS shows the press of a button only where somebody listens to touches.
  document.addEventListener('touchstart', () => {}, { passive: true })
  document.addEventListener('keydown', ({ key, target }) => {
    if (key === 'Enter' && target instanceof HTMLElement && target.matches('[role]:not(button, a, input)'))
      target.click()
  })
}

/** The app ends above the keyboard, and the field that one types in stays in sight. */
function makeRoomForKeyboard() {
  onScreenHeight((height) => {
    document.documentElement.style.setProperty('--screen-height', `${height}px`)
    // iOS has pushed the whole app up.
    window.scrollTo(0, 0)
    const field = document.activeElement
    if (field?.matches('input, textarea')) field.scrollIntoView({ block: 'nearest' })
  })
}

/** A tap may need code that hasn't come yet: without the network it says so instead of doing nothing. */
function tellLostCode() {
  const lost = new WeakSet<Error>()
  window.addEventListener('vite:preloadError', ({ payload }) => lost.add(payload))
  window.addEventListener('unhandledrejection', (event) => {
    if (!lost.has(event.reason)) return
    event.preventDefault()
    error(lostWords)
  })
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

/** What the next tap needs comes while nothing else does. */
function fetchAhead(loadPages: () => Promise<unknown>) {
  setTimeout(() => {
    Promise.all([loadPages(), import('./dialog-controls')]).catch(() => {})
  }, 1000)
}

/** On every return to the foreground: a sleeping phone loses its connection without a word. */
function onShow() {
  if (Number(globalData.mid) !== 0 && globalData.socket_token) openSocket()
}

/** A host's configuration counts when it names an operator, and then as a whole. */
export function configure(external?: ExternalConfig) {
  const siteRoot = siteConfig.siteroot || location.origin
  const { aid, root, bar } = external?.aid
    ? { aid: external.aid, root: external.baseurl || siteRoot, bar: external }
    : { aid: siteConfig.uniacid, root: siteRoot, bar: siteConfig }
  globalData.aid = aid
  globalData.pre_url = root.replace(/\/$/, '')
  globalData.baseurl = globalData.pre_url + '/?s=/'
  globalData.homeNavigationCustom = bar.homeNavigationCustom || 0
  globalData.usercenterNavigationCustom = bar.usercenterNavigationCustom || 0
  globalData.navigationBarBackgroundColor = bar.navigationBarBackgroundColor || '#ffffff'
  globalData.navigationBarTextStyle = bar.navigationBarTextStyle || 'black'
}

const launchKeys = [
  'pid',
  'uid',
  'priceRate',
  'trid',
  'seetype',
  'regbid',
  'wxregyqcode',
  'othermid',
] as const

function takeLaunchQuery(query: Options) {
  for (const key of launchKeys) {
    if (!query[key]) continue
    globalData[key] = query[key]
    if (key === 'pid' || key === 'othermid') writeStored(key, query[key])
  }
}

/** The operator's colours for styles and controls. */
function colourTheApp() {
  watchEffect(() => {
    const { color1, color2, color1rgb, color2rgb, name } = globalData.initdata
    const look = document.documentElement.style
    const set = (variable: string, value?: string) => value && look.setProperty(variable, value)
    set('--color1', color1)
    set('--color2', color2)
    set('--color1-rgb', rgbText(color1rgb))
    set('--color2-rgb', rgbText(color2rgb))
    if (name) document.title = name
  })
}
