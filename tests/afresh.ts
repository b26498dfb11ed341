import { afterAll, vi } from 'vitest'

// A worker takes one file after the other. Each finds the app and the phone as after a start.
vi.resetModules()
vi.useRealTimers()
vi.unstubAllGlobals()
localStorage.clear()
document.body.replaceChildren()
await (await import('@/app/page-rows')).loadPageTable()

// Its own timers end with the phone. Those of Node would find no page any more.
const { setTimeout, clearTimeout, setInterval, clearInterval } = document.defaultView!
Object.assign(globalThis, { setTimeout, clearTimeout, setInterval, clearInterval })

// As long as `expect.poll` waits, for which Vitest has a setting.
const { waitFor } = vi
vi.waitFor = (step, options = 10_000) => waitFor(step, options)

// What a file still loads at its end would come into the next one, without the mocks of that.
afterAll(() => vi.dynamicImportSettled())
