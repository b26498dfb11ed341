/*
 * Puts pages on the real stack with `openPage` and `goback`, and checks when they load and when
 * they hear that they are hidden. `drawPages` gives each open page a host that provides it under
 * `pageKey`, where `thisPage` looks for it. The loads are the tests' own functions, which count or
 * log their calls.
 */
import { createApp, h, nextTick, provide } from 'vue'
import { expect, it, onTestFinished, vi } from 'vitest'
import { drawForTest } from './draw-for-test'
import { goback, openPage } from './navigation'
import type { OpenPage } from './open-page'
import { stack } from './page-stack'
import { keepCurrent } from './stay-current'
import { onHide, pageKey, thisPage } from './this-page'
import { useLoad, usePage } from './use-page'

/** Draws all open pages, each with this content. */
function drawPages(content: object) {
  const host = (page: OpenPage) => ({
    setup() {
      provide(pageKey, page)
      return () => h(content)
    },
  })
  // One host per page for good: a new component object at each render would make Vue unmount the
  // content and set it up again.
  const hosts = new Map<OpenPage, object>()
  const hostOf = (page: OpenPage) => hosts.get(page) ?? hosts.set(page, host(page)).get(page)!

  openPage('/pages/index/index', 'reLaunch')
  const app = createApp(() => stack.map((page) => h(hostOf(page), { key: page.key })))
  app.mount(document.createElement('div'))
  onTestFinished(() => app.unmount())
}

it('tells a page that it is hidden, also when it closes', async () => {
  const heard: string[] = []
  drawPages({
    setup() {
      const { path } = thisPage()
      onHide(() => heard.push(path))
      return () => null
    },
  })
  openPage('/pages/shop/search')
  await nextTick()
  expect(heard).toEqual(['pages/index/index'])
  goback()
  await nextTick()
  expect(heard).toEqual(['pages/index/index', 'pages/shop/search'])
})

it('loads a page again whose answer led nowhere while another lay over it', async () => {
  const loads: string[] = []
  let answer = () => {}
  drawPages({
    setup() {
      const { path } = usePage(() => {
        loads.push(path)
        return new Promise<void>((resolve) => (answer = resolve))
      })
      return () => null
    },
  })
  // The next page's load overwrites `answer`, so the first page's is held here.
  const answerHome = answer
  openPage('/pages/shop/search')
  await nextTick()
  // Ends the covered load without setting `isload`, which `renewWhenOutdated` takes for an empty
  // page once it is in front again.
  answerHome()
  await vi.waitFor(() => expect(stack[0].loading).toBe(false))
  goback()
  await nextTick()
  expect(loads).toEqual(['pages/index/index', 'pages/shop/search', 'pages/index/index'])
})

it('loads a page with what its parts ask for', () => {
  const asked: string[] = []
  const part = {
    setup() {
      useLoad(() => asked.push('part'))
      return () => null
    },
  }
  const content = {
    setup() {
      usePage(() => asked.push('page'))
      return () => h(part)
    },
  }
  drawForTest(content, {})
  // A child's setup runs before its parent's mounted hook, so `getdata` finds both loads.
  expect(asked).toEqual(['page', 'part'])
})

it('loads what staff keep before them by itself, but not while they are about something', async () => {
  // Must come before drawing, as `keepCurrent` starts its interval during setup.
  vi.useFakeTimers()
  onTestFinished(() => void vi.useRealTimers())
  let loads = 0
  drawPages({
    setup() {
      const page = usePage(() => {
        loads++
        page.isload = true
      })
      keepCurrent()
      return () => null
    },
  })
  const [page] = stack
  const minute = () => vi.advanceTimersByTimeAsync(60_000)
  await minute()
  // One load on mounting, one from the timer.
  expect(loads).toBe(2)
  page.receiveMessage!({ type: 'notice' })
  // What guests somewhere choose isn't about this page.
  page.receiveMessage!({ type: 'restaurant_add_cart' })
  expect(loads).toBe(3)
  // With a layer open the timer still ticks, but `renew` does nothing; the missed minute isn't
  // made up for.
  const close = page.addLayer(() => {})
  await minute()
  expect(loads).toBe(3)
  close()
  await minute()
  expect(loads).toBe(4)
})
