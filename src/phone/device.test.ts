/*
 * Checks that the shell's word on the system goes before the user agent, which decides only in a
 * browser.
 */
import { afterEach, expect, it, vi } from 'vitest'
import { systemName } from './device'

const tablet = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15 (KHTML, like Gecko)'
const phone = 'Mozilla/5.0 (Linux; Android 14; Pixel 8) AppleWebKit/537.36 Chrome/130.0 Mobile'
// `window` outlives a case, so a shell left behind would answer for the next one.
afterEach(() => delete window.Capacitor)

it.each([
  ['android', undefined, phone],
  ['', undefined, tablet],
  // A tablet's shell calls itself a desktop browser.
  ['ios', 'ios', tablet],
])('is "%s" in the shell of %s for %s', (name, shell, agent) => {
  vi.spyOn(navigator, 'userAgent', 'get').mockReturnValue(agent)
  if (shell) window.Capacitor = { getPlatform: () => shell }
  expect(systemName()).toBe(name)
})
