import { nextTick, watch } from 'vue'
import { openedLink } from './read-launch-data'
import { globalData } from './global-data'
import { takeLaunchQuery } from './launch-query'
import { closeLayer, homeOf, openPage, plugIn } from './navigation'
import { hasPageTable, loadPageTable } from './page-rows'
import { closeAbove, stack } from './page-stack'

/**
 * The browser's history follows the page stack, so that reload, deep links and the back button work. One step
 * of history is one open page; its state keeps the link raw, since the address bar encodes it.
 */
interface Step {
  key: string
  link: string
  /** The place in this tab's history. */
  at: number
}

/** Below a first page that isn't the home page lies a step that leads home. */
const wayHome = 'home'
/** An open pop-up of the home page: nothing lies below that page, and back would leave the app. */
const popUp = 'pop-up'

const longestMove = 500

let base = 0
/** The steps that lie in the history from `base` to where the browser stands. */
let written = ['']
/** Where the browser stands in the tab's history. */
let stood = 0
let moving = false
let arrived: (() => void) | undefined

/** The page that stood there when the app was loaded anew. */
export function openedKey(): string | undefined {
  const key = (history.state as Step | null)?.key || undefined
  return key === wayHome || key === popUp ? undefined : key
}

export function followAddress() {
  stood = base = (history.state as Step | null)?.at ?? 0
  plugIn({ hasStepOut: () => base > 0, stepOut: () => history.back() })
  window.addEventListener('popstate', ({ state }: { state: Step | null }) => {
    // A link that was opened in this tab lies above the last page, and has to be found there again.
    const step = state ?? { key: '', link: openedLink(), at: stood + 1 }
    if (!state) history.replaceState(step, '')
    stood = step.at
    if (state && arrived) arrived()
    else moved(step, !state)
  })
  watch(() => JSON.stringify(steps()), follow, { immediate: true })
}

/** The member moved through the history, or opened a link. */
async function moved({ key, link, at }: Step, isOpened: boolean) {
  const isBack = at < base + written.length - 1
  // One who jumps forward passes steps whose pages have closed.
  written = Array.from({ length: Math.max(at - base, 0) }, (_, place) => written[place] ?? '')
  written.push(key)
  base = Math.min(base, at)

  // Back closes a pop-up first; the step that it took is written again.
  if (isBack && closeLayer()) return void nextTick(follow)
  if (key === popUp) return follow()
  const place = stack.findIndex((page) => page.key === key)
  if (place >= 0) return closeAbove(place)
  if (key === wayHome) return openPage(homeOf(stack[0]), 'reLaunch')
  // A step of an earlier run, one gone forward to, or an address typed by hand: its page takes its place.
  if (!hasPageTable()) await loadPageTable()
  if (isOpened) takeLaunchQuery(link, globalData)
  openPage(link, at > base ? 'navigate' : 'reLaunch', key || undefined)
  follow()
}

/** Brings the history in line with the open pages, and with what changes meanwhile. */
async function follow() {
  if (moving) return
  moving = true
  try {
    for (;;) {
      const wanted = steps()
      const same = wanted.findIndex(({ key }, place) => key !== written[place])
      if (same < 0 && wanted.length === written.length) return
      const place = same < 0 ? wanted.length - 1 : same
      if (place < written.length - 1) {
        await goTo(base + place)
        written.length = place + 1
      } else {
        const { key, link } = wanted[place]
        const step: Step = { key, link, at: base + place }
        if (place < written.length) history.replaceState(step, '', '#' + link)
        else history.pushState(step, '', '#' + link)
        stood = step.at
        written[place] = key
      }
    }
  } finally {
    moving = false
  }
}

/**
 * Pages of others write the steps within them into the same history. Undoing one of those is told to nobody,
 * so what counts is where the browser stands.
 */
async function goTo(at: number) {
  for (;;) {
    const { at: here } = history.state as Step
    if (here === at) return
    await go(at - here)
  }
}

function go(distance: number): Promise<void> {
  return new Promise((resolve) => {
    const timer = setTimeout(() => arrived?.(), longestMove)
    arrived = () => {
      clearTimeout(timer)
      arrived = undefined
      resolve()
    }
    history.go(distance)
  })
}

function steps(): { key: string; link: string }[] {
  const pages = stack.map(({ key, path, query }) => ({ key, link: `/${path}${query}` }))
  if (base > 0) return pages
  if ('/' + stack[0]?.path !== globalData.indexurl) {
    return [{ key: wayHome, link: globalData.indexurl }, ...pages]
  }
  return pages.length === 1 && stack[0].layers.length ? [...pages, { ...pages[0], key: popUp }] : pages
}
