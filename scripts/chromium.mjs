import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { chromium } from 'playwright-core'

/** Draws no window of its own, which makes it several times faster. */
export const headlessShell = 'chromium-headless-shell'

/** Where the first of these programs lies. */
export function findProgram(...names) {
  const folders = (process.env.PATH ?? '').split(delimiter)
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find((path) => existsSync(path))
}

/** The browser to test with: the setting CHROMIUM or one on the PATH; else the test library's own is taken. */
export function findChromium() {
  return process.env.CHROMIUM || findProgram(headlessShell, 'chromium', 'chromium-browser', 'google-chrome')
}

/** Starts it without the traffic of its own, so that only the app's is left. */
export function launchChromium() {
  return chromium.launch({
    executablePath: findChromium(),
    args: [
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-sync',
      '--disable-quic',
    ],
  })
}
